import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'L’église de la Forteresse d’Assen semble s’être posée au bord même du rocher, au-dessus de l’Assenitsa. Elle a deux niveaux, date des XIIe–XIIIe siècles et garde un étroit clocher et des restes de peintures. La forteresse est renforcée sur ordre d’Ivan Assen II, comme le dit une inscription gravée en 1231. Il en reste des fondations et des citernes, mais la vue sur les Rhodopes et la plaine explique pourquoi on a bâti ici.',
    admission: '4 leva (2 €)',
    tips: 'D’Assenovgrad, il y a environ 3 km, et la route monte presque jusqu’en haut. Continue jusqu’au monastère de Batchkovo, plus loin dans la même vallée.',
  },
  content: {
    heroSubtitle: 'Une église à un bras du ciel',
    fullDescription:
      'De la vallée, la Forteresse d’Assen a l’air dessinée : un rocher nu et, dessus, une petite église qui semble être montée voir qui arrive. La route d’en bas reliait la Thrace à la mer Égée, et pour ce rocher se sont disputés des tsars, des empereurs et des chevaliers. Des murs, il reste des fondations basses. Mais l’église est là, avec son clocher, ses deux niveaux et le vent dans ses fenêtres.',
  },
};
