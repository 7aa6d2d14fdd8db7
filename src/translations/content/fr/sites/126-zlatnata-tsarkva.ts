import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'On appelle « dorée » l’Église ronde de Preslav, à cause de l’éclat de la coupole et des mosaïques qui émerveillait ses contemporains. Elle est construite au début du Xe siècle, avec douze niches et douze colonnes blanches rangées en cercle. La coupole n’est plus là depuis longtemps, mais le cercle des murs et des colonnes se sent nettement, et le ciel ne fait que terminer le reste.',
    admission: 'Comprise dans le billet de la réserve',
    tips: 'Du musée à l’église, il y a environ 15 minutes à pied à travers la vieille cité. Le plus beau, c’est le soir, quand le soleil entre entre les colonnes.',
  },
  content: {
    heroSubtitle: 'Douze colonnes et un morceau de ciel',
    fullDescription:
      'L’Église ronde de Preslav n’a plus de coupole, elle est donc ouverte à tout : soleil, neige, papillons. Ses colonnes blanches forment un cercle, comme des gens qui se tiennent par la main. Il y avait jadis sur les murs des mosaïques, de la céramique peinte et du marbre, et tout en haut brillait l’or. Assieds-toi à l’ombre et essaie de les remettre en pensée, morceau par morceau.',
  },
};
