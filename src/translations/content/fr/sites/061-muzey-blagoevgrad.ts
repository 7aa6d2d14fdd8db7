import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La vallée de la Strouma est un vieux chemin entre la mer et l’intérieur, et le musée de Blagoevgrad réunit ce qu’on y a laissé. Voici des trouvailles thraces et romaines, des icônes, des costumes des villages du Pirin et des armes de combattants. La section de la nature est la préférée des enfants : oiseaux et bêtes de Rila et du Pirin, vus de plus près que la montagne ne le permet.',
    admission: '4 leva (2 €)',
  },
  content: {
    heroSubtitle: 'La vallée de la Strouma racontée de près',
    fullDescription:
      'Un musée où c’est d’abord un ours qui te regarde, puis un soldat romain. À Blagoevgrad, la nature et l’histoire partagent un toit, si bien que tu passes d’un aigle à une icône en une demi-minute. Entre les deux coule la Strouma : chemin des troupeaux, des armées, des marchands et de tous ceux qui ont laissé quelque chose sur ces étagères.',
  },
};
