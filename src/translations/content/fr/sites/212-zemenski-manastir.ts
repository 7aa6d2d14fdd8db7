import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'À l’écart, près du défilé de la Strouma, le monastère de Zemen cache quelques-unes des peintures les plus humaines des Balkans. La petite église cubique est des XIe–XIIe siècles, les images du XIVe, et leur maître n’aimait manifestement pas les règles des autres. Sur un mur, un forgeron forge les clous de la crucifixion comme s’il était dans l’atelier du quartier, une scène qu’on ne rencontre presque nulle part ailleurs. Près de la porte se tiennent les donateurs, Deyan et Doya, avec leurs enfants, richement vêtus et l’air un peu gêné.',
    workingHours: 'Avril–octobre : 09:00–18:00. Novembre–mars : 09:00–17:00.',
    admission: '3 leva (1,50 €)',
    tips: 'Cherche le forgeron aux clous. L’église est petite et l’on y entre à quelques-uns, attends sur le banc de la cour. Ici commence aussi le défilé de Zemen, que l’on voit le mieux du train.',
  },
  content: {
    heroSubtitle: 'Le forgeron qui travaille sur le mur',
    fullDescription:
      'L’église de Zemen est presque un cube : une douzaine de pas par ici, une douzaine par là et une coupole au-dessus. Du dehors, on s’attend à deux cierges et un banc. Mais dedans attendent des dizaines de visages aux grands yeux et aux contours sombres, peints il y a plus de six cents ans. Ils ne sourient pas, mais ne font pas semblant non plus. C’est ainsi que regardent les gens qu’on connaît du village.',
  },
};
