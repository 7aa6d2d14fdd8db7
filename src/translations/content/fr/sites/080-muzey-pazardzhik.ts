import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Pazardjik est depuis des siècles une ville de foires, et son musée est rangé comme un beau marché : un peu de tout, et toujours avec une histoire. Les figurines préhistoriques des tertres voisins ont des milliers d’années et, à côté, il y a des mors thraces, des cottes de mailles et des marchandises de boutiques. Le musée est fondé dès 1911 et compte parmi les plus anciens du pays. Sa collection ethnographique est dans une maison voisine à la façade peinte.',
    admission: '4 leva (2 €)',
    tips: 'Ne manque pas l’exposition ethnographique dans la maison de Nikolaki Hristovitch, l’une des plus belles de la ville.',
  },
  content: {
    heroSubtitle: 'Un marché ouvert depuis huit mille ans',
    fullDescription:
      'Le nom de la ville veut dire « petit marché », et le musée se conduit exactement ainsi. Près d’une déesse d’argile, un mors, une balance, un tablier tissé et une cotte de mailles. Chaque rangée est un étal différent, sauf que personne ne crie et qu’on ne peut pas marchander. Choisis un objet et reste avec lui. Il racontera le reste.',
  },
};
