import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: 'Une racine géorgienne dans les Rhodopes',
    fullDescription:
      'Deux frères du Caucase, un tsar bulgare sur le mur et une icône vers laquelle on vient à pied : le monastère de Batchkovo réunit des histoires qui, sinon, ne se seraient jamais rencontrées. La cour est calme, les pavés sont polis, et sur le mur du réfectoire est peint le monastère lui-même, avec une procession de pèlerins. Dehors, la rivière et les étals font du bruit. Dès que tu passes le seuil, il ne reste que les gouttes de la fontaine.',
  },
};
