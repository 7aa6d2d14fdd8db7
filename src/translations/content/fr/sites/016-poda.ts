import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'À quelques minutes du port de Bourgas, entre lac et mer, les oiseaux ont leur propre gare. Le site protégé de Poda est petit, mais on y a observé plus de 260 espèces : spatules, hérons, cormorans, pélicans frisés. Le centre a une terrasse avec télescope d’où l’on voit les nids comme sur la main, et un sentier avec des affûts fait le tour des roselières.',
    admission: '3 leva (1,50 €)',
    tips: 'Prends des jumelles et viens tôt le matin. En avril, mai et septembre, la migration bat son plein ; pour l’été, prévois un produit contre les moustiques.',
  },
  content: {
    heroSubtitle: 'Un aéroport sans billets et plein de becs',
    fullDescription:
      'Les camions du port passent tout près et, derrière les roseaux, une spatule filtre son petit-déjeuner. À Poda, deux Bulgaries très différentes se supportent à merveille. De la terrasse, tu vois des hérons, des cormorans et des pélicans qui ne se doutent pas un instant qu’ils ont vue sur une grande ville.',
  },
};
