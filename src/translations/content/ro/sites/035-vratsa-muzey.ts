import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      "O sută șaizeci și cinci de vase de argint ies dintr-o grădină din satul Rogozen, pe la mijlocul anilor '80. Azi tezaurul e mândria muzeului din Vrața: fiale și cănițe cu zeițe, lei și nume de regi traci. Lângă el e descoperirea din Tumulul Moghilan: o cunună de aur și o apărătoare de picior din argint, cu un chip tatuat în dungi. Săli aparte sunt închinate lui Botev și cetei lui.",
    admission: '6 leve (3 €)',
    tips: 'Privește apărătoarea și din profil, și din față: chipul se schimbă. Muzeul e în centru, iar Vratțata, la vreo zece minute cu mașina.',
  },
  content: {
    heroSubtitle: 'O sută șaizeci și cinci de surprize de argint',
    fullDescription:
      'Vasele de argint de la Rogozen sunt ale unor regi, dar le-a găsit un om care voia să sape în curte un șanț pentru o țeavă. Privește-le pe îndelete: pe ele aleargă lei, zeițe mână cai înaripați, iar dintr-o inscripție știm și numele stăpânitorului. În sala vecină te așteaptă un chip care nu seamănă cu niciun altul.',
  },
};
