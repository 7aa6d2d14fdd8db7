import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Un șarpe a mușcat-o pe Euridice în iarbă și cântecul lui Orfeu s-a curmat. El a luat lira și a pornit după ea în jos, acolo unde râul urlă și nimic viu nu se întoarce. A cântat în așa fel, că umbrele au uitat să plângă. „Ia-o”, a zis Hades, „dar nu privi înapoi.” Sus se lumina deja. Mai erau trei trepte. Iar în spate Orfeu nu auzea nimic. S-a întors. Ea era acolo.',
  historyBg:
    'Râul Trigradska se aruncă sub pământ de la patruzeci și doi de metri și dispare în întuneric. Tracii socoteau asemenea locuri porți spre lumea de jos. Azi se ajunge la cascadă printr-un tunel săpat în stâncă.',
  funFactBg:
    'Crengile și copacii pe care râul îi duce în peșteră n-au ieșit niciodată de partea cealaltă. Vopseaua turnată în apă iese, dar abia după mai bine de o oră.',
  folkTaleBg:
    'Trei ani la rând, râul seca la seceriș. Bătrânii știau de ce: lamia din Gâtlej se făcea ghem și îl astupa până îi aruncau un miel. În al patrulea an, un căprar a îndesat var nestins într-o piele de miel. Lamia a înghițit-o dintr-odată, a luat foc pe dinăuntru și a băut jumătate de râu ca să se stingă. Apoi a bubuit. Se povestește că de atunci jos se urlă, dar nu de foame.',
  beliefsBg:
    'Cine aruncă o crenguță în râu n-o așteaptă dincolo: ce ia Gâtlejul nu mai dă înapoi. Ciobanii nu cântă cu spatele la intrare, iar îndrăgostiții urcă treptele unul lângă altul, niciodată unul după altul.',
};
