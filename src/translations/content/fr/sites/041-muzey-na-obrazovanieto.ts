import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'À Gabrovo ouvre en 1835 la première école laïque bulgare, où les enfants s’instruisent les uns les autres. Le musée est dans le bâtiment de son héritier, le lycée Aprilov, et va du bac à sable et de la baguette au pupitre à encrier et aux premiers ordinateurs. Les adultes y retrouvent leur propre salle de classe, et les enfants la preuve qu’il y a toujours eu des devoirs.',
    admission: '4 leva (2 €)',
  },
  content: {
    heroSubtitle: 'La plus longue récréation du pays',
    fullDescription:
      'Au lycée Aprilov, la cloche sonne désormais pour les visiteurs. Tu commences par une petite caisse de sable où les débutants écrivaient du doigt, et tu arrives à des pupitres à encrier et à des ordinateurs gros comme des réfrigérateurs. Ici, ta grand-mère peut t’interroger. Prépare une excuse pour les devoirs.',
  },
};
