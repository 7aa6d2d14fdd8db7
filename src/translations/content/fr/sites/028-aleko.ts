import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Baï Ganio est né sur le papier, et son auteur dans cette riche maison de Svichtov, en janvier 1863. Aléko Konstantinov est juriste, voyageur et capable de rire de lui-même, c’est pourquoi il s’appelle le Chanceux. La maison garde des meubles, des manuscrits et des vêtements et, dans une vitrine à part, son cœur transpercé. La balle de mai 1897 était destinée à son compagnon de route.',
    workingHours: 'Été : 08:30–17:00 (lun–ven), 09:00–16:00 (sam–dim); Hiver : 08:30–17:00 (lun–ven)',
    admission: '3 leva (1,50 €)',
    tips: 'Lis une chronique d’Aléko avant d’entrer. La rive du Danube est à dix minutes à pied et finit bien la promenade.',
  },
  content: {
    heroSubtitle: 'Le Chanceux qui rit de lui-même',
    fullDescription:
      'Que dirait Aléko de son propre musée ? Il demanderait sans doute d’abord où l’on peut boire un café. Dans sa maison natale, il y a des miroirs coûteux, des livres, des photos de voyage et beaucoup de sourires entre les lignes. Puis vient la vitrine devant laquelle les gens se taisent. Les deux sont à lui : le rire et son prix.',
  },
};
