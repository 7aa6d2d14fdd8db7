import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Ici, l’ancienne Tarnovgrad se raconte par les objets des gens qui y ont vécu. Des bols d’argile aux oiseaux peints, des bagues à sceau, des monnaies des Assen et des morceaux de fresques d’églises disparues rendent le bruit de la capitale mieux que n’importe quelle date. L’histoire part de la préhistoire, passe par la romaine Nicopolis ad Istrum et arrive aux tsars, aux moines et aux artisans des deux collines de la Yantra.',
    workingHours: '10:00–18:00 (mar–dim)',
    admission: '6 leva (3 €), 2 leva (1 €) élèves',
    tips: 'Vois le musée avant Tsarevets, et la forteresse te semblera habitée. Juste à côté se trouve aussi le bâtiment de l’Assemblée constituante.',
  },
  content: {
    heroSubtitle: 'La capitale rangée dans des vitrines',
    fullDescription:
      'Les forteresses montrent où vivaient les tsars ; le musée, ce qu’ils avaient dans les poches. Parmi les trouvailles, des clés, des dés, des peignes, des cuillères et un bol avec un oiseau peint qui a l’air vexé depuis sept cents ans. Après une heure ici, le nom de Tarnovgrad cesse d’être une leçon et devient une adresse.',
  },
};
