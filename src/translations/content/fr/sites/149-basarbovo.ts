import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Le monastère de Bassarbovo est le seul monastère rupestre de Bulgarie où vivent encore des moines. Saint Dimitri, simple berger du village, y priait, et ses reliques partirent plus tard pour Bucarest. Quarante-huit marches mènent à l’église dans le rocher. La cour est pleine de fleurs, et les cellules sont creusées dans la roche même : fraîches en août et sèches en janvier.',
    admission: 'Gratuit',
    tips: 'Prends de l’eau au puits que le saint aurait creusé lui-même. De Roussé au monastère, il y a environ un quart d’heure en voiture.',
  },
  content: {
    heroSubtitle: 'Un monastère où quelqu’un ouvre encore',
    fullDescription:
      'Les autres monastères rupestres du Lom sont vides depuis longtemps, mais à Bassarbovo quelqu’un arrose les fleurs. La cour est soignée, le puits est froid, et d’étroites marches mènent à une église dans le rocher. Avant d’être saint, Dimitri gardait le bétail et aimait prier en silence.',
  },
};
