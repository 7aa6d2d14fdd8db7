import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: 'Un ceas din pietre și umbre',
    fullDescription:
      'Poteca merge printre stejari și, exact când hotărăști că te-ai rătăcit, pădurea se deschide. În poiană sunt pietre ca mese, paturi, porți și un animal uriaș pe care fiecare îl vede altfel. Apa curge pe ele în jgheaburi mici. Chiar și după o ploaie oarecare pare că se pregătește ceva important.',
  },
};
