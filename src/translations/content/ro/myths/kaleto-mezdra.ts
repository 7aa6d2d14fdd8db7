import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Fiecare oaste care pleca din Kaleto lăsa câte o strajă și îi spunea: „Ne întoarcem.” Tracul a așteptat. Romanul a așteptat. Bulgarul a așteptat. Se povestește că noaptea cei trei fac un singur foc și se înțeleg fără vorbe. Un băiat din Mezdra a adormit pe zid și s-a trezit învelit cu trei mantii. La răsărit s-au făcut iarbă. A rămas doar o cataramă și nimeni nu poate spune din care oaste e.',
  historyBg:
    'Pe dealul de deasupra Iskărului trăiau oameni încă acum vreo șapte mii de ani. Apoi îl întăresc tracii, romanii și bulgarii, iar zidurile lor se văd azi unul peste altul.',
  funFactBg:
    'La Kaleto timpul se măsoară de sus în jos: cu cât sapi mai adânc, cu atât găsești vecini mai vechi.',
  folkTaleBg:
    'La Mezdra se povestește despre un tată și o fiică ce se jucau de-a v-ați ascunselea printre ziduri. A găsit-o imediat, fiindcă chicotea. „Și cine e celălalt care numără?”, a întrebat. „Care celălalt?” După zid cineva număra încet, într-o limbă pe care n-o știau, și se vedea că are grijă să nu tragă cu ochiul. Cei doi s-au uitat unul la altul și s-au ascuns. Nu i-a găsit. A doua zi, în același loc aștepta o cunună de păpădii, împletită cam stângaci. Era pentru învingător.',
  beliefsBg:
    'Cine urcă primul dimineața pe deal spune „schimbul”. Atunci bătrânul paznic poate sta puțin jos până la prânz. Oala spartă se lasă unde e: el lipește oale de veacuri și aproape a terminat.',
};
