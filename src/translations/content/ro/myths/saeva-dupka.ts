import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Doi frați s-au ascuns de poteră în peșteră și au stins lumânarea. Afară au aprins paie și fumul a pornit după ei. Mergeau pe pipăite. Undeva în față bătea un toiag: o dată pentru drept înainte, de două ori pentru cotitură. Au ieșit vii a doua zi, după ce plecase potera. „Bine că te-ai gândit la toiag”, a zis cel mic. „Care toiag?”, a întrebat cel mare. „Păi nu băteai tu înaintea mea?”',
  historyBg:
    'Peștera de lângă Brestnița are doar vreo două sute de metri, dar în cele cinci săli ale ei sunt mai multe stalactite decât în unele mult mai lungi. Monedele găsite arată că oamenii s-au ascuns aici încă de pe vremea romanilor.',
  funFactBg:
    'Sunetul din săli e atât de frumos, că sub pământ s-au ținut și concerte. Publicul stă în paltoane, iar câte o picătură aplaudă mereu când nu trebuie.',
  folkTaleBg:
    'Într-una dintre săli, piatra de sus și cea de jos aproape se ating. Acolo, se povestește, stă un bătrân în negru și întreabă fiecare picătură: „Te grăbești?” Picătura se rușinează și cade alături. Hitar Petar s-a hotărât să fie mai isteț. Și-a umplut căciula cu picături și le-a vărsat dintr-odată: „Uite, ți-am terminat-o!” „Frumos”, a zis bătrânul. „Acum stai doar puțin, până se întărește.” Petar a stat puțin. Apoi a plecat și nu s-a lăudat niciodată cu asta.',
  beliefsBg:
    'În peșteră nu te grăbești și nu rupi piatră: cât iei cu tine, atâta timp îți lipsește apoi. O picătură pe frunte e pentru sănătate, pe ceafă e pentru noroc, iar în ochi e fiindcă te holbai.',
};
