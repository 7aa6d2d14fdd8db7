import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'O zmeoaică și-a construit din nisip un oraș pentru nunta ei cu un om: turnuri, porți, un tron. „Numai să nu plouă până vine”, se ruga. Flăcăul s-a speriat și n-a venit. A început să plouă. Ea repara turnurile în fiecare noapte, iar el le privea de la fereastră și îmbătrânea. La urmă a pornit, cu toiagul. Se povestește că nimeni n-a văzut cine i-a deschis. Dar dimineața, turnul cel mai înalt avea două vârfuri, unul lângă altul.',
  historyBg:
    'Ploile taie piramidele din nisip, lut și pietriș, iar cele mai înalte ajung la vreo sută de metri. Printre ele s-au cuibărit Melnik, cel mai mic oraș bulgăresc, și Mănăstirea Rojen.',
  funFactBg:
    'În același nisip sunt săpate pivnițele din Melnik. Vinul din ele trăia adesea mai mult decât omul care l-a turnat.',
  folkTaleBg:
    'Un vier săpa o pivniță și a ajuns la o ușiță de nisip. A bătut și ea s-a surpat. Dinăuntru s-a uitat la el o zmeoaică: „Acum cine mi-o mai face?” El i-a făgăduit să-i lase în fiecare toamnă câte un butoi. S-a ținut de cuvânt. Fiul lui a lăsat o jumătate de butoi, iar nepotul, doar o cană. Dimineața, cana stătea pe pragul lui, spălată și plină cu nisip. A răsturnat-o și nisipul a curs trei zile. De atunci, se spune la Melnik, în neamul acela se lasă butoaie pline.',
  beliefsBg:
    'Dacă se surpă ceva noaptea, cei din Melnik spun: „Își mută zmeii mobila.” Prima cană de vin nou se varsă pe nisip. Dacă o soarbe repede, iarna va fi ușoară. Dacă o soarbe încet, mai trebuie o cană.',
};
