import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Au pied du Kojouh, un volcan éteint, jaillit une eau à quelque 75 degrés dont la vapeur se voit depuis la route. C’est ici que Vanga passe ses dernières années, et c’est à sa demande qu’est bâtie l’église Sainte-Petka-de-Bulgarie. Svetline Roussev la peint de visages dont on discute encore. Sa modeste maison et le jardin se visitent toute l’année.',
    workingHours: 'Toute l’année (église 08:00–19:00)',
    admission: 'Gratuit',
    tips: 'Les sources chaudes sont faites pour être regardées ; pour se baigner, il y a des bassins à côté. La ville antique d’Héraclée Sintique est de l’autre côté de la colline.',
  },
  content: {
    heroSubtitle: 'Terre chaude sous un volcan endormi',
    fullDescription:
      'En hiver, Roupité a l’air enchanté : vapeur sur l’herbe, rives vertes au milieu du givre, et une colline qui a un jour craché de la lave. Les gens y viennent avec des questions différentes. Les uns cherchent l’histoire de Vanga, d’autres observent les oiseaux, d’autres s’assoient simplement au bord de l’eau. Il y a de la place pour tous, à condition de parler bas.',
  },
};
