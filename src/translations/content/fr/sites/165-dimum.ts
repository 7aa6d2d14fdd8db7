import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Près de Béléné, au bord du Danube, les Romains tenaient un petit fort et une douane nommés Dimum. On y payait des taxes sur tout ce qui passait la frontière, et les fonctionnaires notaient les marchandises avec autant de zèle que ceux d’aujourd’hui. Les fouilles montrent des murs, des sceaux et des monnaies de gens venus de tout l’empire. L’herbe pousse sur les murs, et en face commence l’île de Persine avec ses oiseaux.',
    workingHours: 'Toute l’année',
    admission: 'Gratuit',
    tips: 'La partie fouillée se parcourt en un quart d’heure. Combine-la avec le parc naturel Persina, où nichent au printemps les pélicans frisés.',
  },
  content: {
    heroSubtitle: 'Une douane où l’on s’arrête encore',
    fullDescription:
      'Sur la rive du Danube, à Béléné, le fonctionnaire de Rome comptait les amphores, les esclaves, le miel et le blé. Chaque barque payait. Le droit de douane n’est plus qu’un peu d’attention : un mur bas, un sol de pierre, une vue sur une île à pélicans. En un quart d’heure, tu as fait le tour. Ensuite, tu auras encore envie de regarder l’eau.',
  },
};
