import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La vieille ville de Plovdiv se parcourt sur des pavés, sur trois collines, et chaque pas est d’un autre siècle : une porte romaine, un avant-toit de la Renaissance nationale, une vieille fontaine. Les maisons sont à des marchands qui ont vu Vienne et Constantinople et en sont revenus avec l’envie de façades courbes, de niches peintes et de salons symétriques. Par la porte du rempart, Hissar Kapia, on arrive aux maisons de Balabanov, Hindlian et Kouyoumdjioglou. Des peintres y vivent aussi, c’est pourquoi cela sent souvent la peinture et le café. Tout en haut, à Nébet Tépé, la ville commence il y a plus de six mille ans.',
    workingHours: 'Toute l’année',
    admission: 'Gratuit. Les maisons-musées sont payantes.',
    tips: 'Pars tôt et avec des semelles souples : les pierres glissent même après la rosée. Un billet commun donne droit à plusieurs maisons au choix, demande-le à la première caisse.',
  },
  content: {
    heroSubtitle: 'Trois collines couvertes de pavés',
    fullDescription:
      'Dans la vieille ville de Plovdiv, les rues sont plus vieilles que les maisons, et les maisons plus larges en haut qu’en bas. Les étages se penchent au-dessus des pavés et se donnent presque la main à travers la rue. Derrière les murs épais, des cours avec des figuiers et des fontaines ; derrière les portes, des musées, des ateliers et des gens ordinaires qui étendent leur linge. Pars sans plan. Ici, se perdre fait partie de la promenade.',
  },
};
