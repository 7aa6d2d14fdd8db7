import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Yordan Yovkov vient en Dobroudja comme instituteur et porte la plaine en lui jusqu’à sa dernière nouvelle. Sa maison-mémorial de Dobritch garde des manuscrits, des lettres, des objets aimés et des photos de ceux dont sont partis ses personnages. Aux murs, des extraits qu’il fait bon lire à voix haute. Après la visite, on croirait que la charrette de Sali Yachar passe sous la fenêtre et que ses roues chantent.',
    admission: '3 leva (1,50 €)',
  },
  content: {
    heroSubtitle: 'La plaine qui a appris à raconter',
    fullDescription:
      'Yordan Yovkov est né à la montagne, mais la Dobroudja l’ensorcelle. C’est ici qu’il devient instituteur, ici qu’il rencontre aubergistes, meuniers, charretiers et chevaux de caractère. On entre dans sa maison-mémorial comme dans une nouvelle paisible : des lettres, un encrier, quelques photos et beaucoup de lumière. Lis un extrait à voix haute. N’aie pas honte, c’est ce qu’on fait.',
  },
};
