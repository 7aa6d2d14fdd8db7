import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Pe 6 septembrie 1885, Principatul Bulgariei și Rumelia Orientală se unesc aproape fără un foc de armă, iar Plovdivul e în miezul întâmplării. Muzeul de istorie vorbește despre Unirea din 1885 în clădirea în care se întrunea Adunarea Regională. Telegrame, steaguri și portrete arată cât de curajoasă și cât de riscantă a fost hotărârea. Printre eroi, aproape fiecare bulgar recunoaște numele propriei străzi.',
    workingHours: '10:00–17:00 (mar–dum)',
    admission: '5 leve (2,50 €)',
  },
  content: {
    heroSubtitle: 'Ziua în care două se fac una',
    fullDescription:
      'Între 1878 și 1885, mergi de la Sofia la Plovdiv și pe la mijloc treci o graniță, deși de ambele părți bunicile coc aceeași banitsa (plăcintă cu brânză). Muzeul de istorie povestește cum se termină treaba asta: cu telegrame, câțiva călăreți, un guvernator trezit din somn și multe pălării aruncate în aer. Clădirea e făcută pentru parlamentul Rumeliei Orientale. Ultimul lucru important pe care l-a auzit e că un asemenea stat nu mai există.',
  },
};
