import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'O lamie sură intra din mare în râu și pândea bărcile. De pe stâncă se uita la ea un leu, venit cine știe de unde. Trei nopți doar s-au privit. În a patra, ea s-a întins spre un copil adormit într-o barcă și leul a sărit. Apa s-a închis peste amândoi. Dimineața, de pe stâncă privea un cap de piatră, iar pe râu pluteau flori albe. Nuferii, se povestește, se închid seara ca să nu vadă dacă ea se întoarce.',
  historyBg:
    'Rezervația păzește cursul de jos al râului, cu o pădure inundabilă, dune și o mlaștină cu nuferi albi. Corăbierii din vechime știau vărsarea și se ascundeau în ea de furtuni.',
  funFactBg:
    'În numele Ropotamo se aude cuvântul grecesc „potamos”, râu. Dacă zici „râul Ropotamo”, îl strigi de două ori, iar el tot nu se grăbește.',
  folkTaleBg:
    'O luntrașă trecea pe oricine peste râu și nu întreba cine e. Într-o noapte, pe mal stătea o bătrână cu fusta udă, atât de grea, că luntrea lua apă. „Cât îți datorez?”, a întrebat dincolo. „O vorbă bună.” Bătrâna s-a gândit îndelung și n-a găsit niciuna. „Ți-o aduc”, a zis și a alunecat în râu. Dimineața, luntrea era înconjurată de nuferi albi. Lamia, spun luntrașii, nu știa vorbe, așa că a adus ce a găsit.',
  beliefsBg:
    'Nufărul din Ropotamo nu se rupe, fiindcă păzește visul cuiva. Sub leul de piatră se bagă mâna în apă și se scoate repede. Așa înțelege că nu ești cea pe care o așteaptă.',
};
