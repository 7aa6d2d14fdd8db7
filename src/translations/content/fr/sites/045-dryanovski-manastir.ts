import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Entre des parois à pic, là où se rejoignent deux rivières, on ne voit le monastère de Drianovo qu’une fois arrivé. Au printemps 1876, la troupe du pope Hariton et de Batcho Kiro tient neuf jours derrière ses murs contre une armée régulière et ses canons. Le monastère est brûlé jusqu’aux fondations puis rebâti, et les os des morts reposent dans la cour. Aujourd’hui, on entend surtout la rivière.',
    admission: 'Gratuit',
    tips: 'La grotte de Batcho Kiro est à quelques minutes à pied par l’allée qui longe la rivière. Les jours de repos, viens tôt : le parking se remplit vite.',
  },
  content: {
    heroSubtitle: 'Neuf jours derrière le mur du monastère',
    fullDescription:
      'Les rochers sont ici si proches que la journée commence tard et finit tôt. Dans ce défilé, le monastère a servi de refuge à des moines, à des lettrés et, pour finir, à environ deux cents insurgés. Viens pour l’ombre et la rivière, mais garde du temps pour le musée : les noms au mur sont ceux de maîtres d’école, d’artisans et d’élèves.',
  },
};
