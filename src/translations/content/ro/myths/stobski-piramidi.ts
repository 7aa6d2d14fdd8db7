import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'Nașul trebuia să păzească mireasa până la biserică. Vântul a dat vălul la o parte și el a uitat de tot restul. A sărutat-o sub ochii nunții. Tunet n-a fost. S-a făcut doar foarte liniște. Zurnele au amuțit, caii s-au oprit, o lacrimă s-a oprit la jumătatea obrazului mirelui. Doar ploaia, se povestește, a îndrăznit să se miște. De atunci îi spală, iar ei stau cu căciulile pe cap, fiindcă nimeni nu s-a gândit să le scoată.',
  historyBg:
    'Piramidele de deasupra satului Stob sunt din lut roșcat și pietriș. Unde e deasupra o piatră, ea apără de ploaie pământul de sub ea și rămâne o coloană înaltă cu căciulă de piatră.',
  funFactBg: 'Dacă îi cade căciula, ploaia topește curând și coloana. Aici căciula chiar apără capul.',
  folkTaleBg:
    'O zmeoaică a auzit nunta de departe și a venit, dar toți erau deja de piatră. A suflat doar peste muzicant. El s-a trezit și a început să cânte de frică. „Altceva”, a zis ea. A cântat tot ce știa. La urmă i-a rămas doar cântecul de leagăn al mamei. La a treia strofă zmeoaica a adormit. Muzicantul a învelit-o cu cojocul lui și s-a strecurat în vârful picioarelor. Ea, se spune, încă doarme sub piramide. De aceea, la Stob se vorbește mai încet când plouă.',
  beliefsBg:
    'La o nuntă din Stob, nașul se uită la drum, nu la mireasă, măcar până la prima cotitură. O piatră căzută dintr-o piramidă nu se lovește cu piciorul: e căciula cuiva și într-o zi stăpânul ei va vrea să salute.',
};
