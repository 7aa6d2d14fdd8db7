import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Varoșa e vechiul cartier bulgăresc din Blagoevgrad, cu caldarâm, cerdacuri de lemn și curți tăcute lângă râul Bistrița. În mijlocul lui stă Biserica Intrarea Maicii Domnului în Templu, din 1844, cu fațadă pestriță și catapeteasmă sculptată. Casele din epoca Renașterii naționale stau în jur una lângă alta, ca într-o fotografie de familie, și adăpostesc azi colecții de muzeu și ateliere.',
    workingHours: 'Tot anul',
    admission: 'Gratuit',
  },
  content: {
    heroSubtitle: 'Orașul vechi din spatele celui nou',
    fullDescription:
      'Treci un pod, cotești și zgomotul din Blagoevgrad se face dintr-odată susur de cișmea. Varoșa e fosta mahala bulgărească: pereți albi, etaje ieșite în afară și uși după care cineva poate ascute, pictează sau pur și simplu bea o cafea.',
  },
};
