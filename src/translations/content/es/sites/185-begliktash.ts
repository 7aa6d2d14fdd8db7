import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: 'Un reloj de piedras y sombras',
    fullDescription:
      'El sendero va entre robles, y justo cuando decides que has perdido el camino el bosque se abre. En el claro hay piedras como mesas, camas, puertas y un animal enorme que cada uno ve distinto. El agua corre por ellas en pequeños canales. Hasta después de una lluvia de lo más corriente parece que se prepara algo importante.',
  },
};
