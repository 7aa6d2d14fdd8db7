import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Sous la Sandanski d’aujourd’hui, il y a une ville antique avec un évêque, des colonnades et des sols de mosaïque. La basilique épiscopale est construite et transformée entre le IVe et le VIe siècle : une cour avec fontaine, des colonnes de marbre et, sous les pieds, des tapis de pierre faits d’oiseaux, d’entrelacs et de croix. Tout cela en plein centre, entre les immeubles, et c’est justement ce qui surprend.',
    admission: '4 leva (2 €)',
  },
  content: {
    heroSubtitle: 'Des mosaïques entre les immeubles d’aujourd’hui',
    fullDescription:
      'Les colonnes sont au centre de Sandanski, et des serviettes sèchent aux balcons voisins. Voilà à quoi ressemble une ville qui n’est jamais partie. La basilique épiscopale date du temps où le christianisme bâtit déjà sans crainte : une large cour, du marbre, de l’eau et un sol qu’on traverse comme un jardin.',
  },
};
