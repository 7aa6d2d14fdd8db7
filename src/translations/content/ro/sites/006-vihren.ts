import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Vihrenul de marmură se ridică la 2.914 metri: cel mai înalt vârf din Pirin și al treilea din Balcani. Coastele lui albe lucesc de departe, iar în crăpăturile stâncilor crește floarea-de-colț. Numele vechi, Eltepe, înseamnă „vârful vântului” și oricine a stat sus știe de ce.',
    workingHours: 'Tot anul (vara pentru urcare)',
    admission: 'Gratuit',
    tips: 'De la cabana Vihren urci 3–4 ore. Pornește devreme, ia apă și o geacă de vânt, iar spre Koncheto mergi mai departe doar cu experiență și pe vreme senină.',
  },
  content: {
    heroSubtitle: 'Marmură albă la 2.914 metri',
    fullDescription:
      'De departe, Vihrenul pare nins și în august. Nu e zăpadă, ci marmură: din piatra asta alții fac statui, iar natura a făcut aici un vârf. Sus nu sunt copaci, zgomot sau semnal, doar vânt și capre care se cațără mai bine decât toți campionii. Dacă vine vreun nor spre vârf, coboară; muntele te așteaptă.',
  },
};
