import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Le monastère de Tchiprovtsi, dédié à saint Jean de Rila, a brûlé et ressuscité tant de fois qu’il est devenu le symbole de sa ville. Il paie le plus cher après l’insurrection de 1688, quand les orfèvres et les mineurs de Tchiprovtsi se dressent contre l’empire. Dans la cour, une tour-ossuaire de trois étages, une église à l’iconostase sculptée et de l’eau qu’on entend de partout. La montagne ferme la vallée, et le silence y est un vrai silence.',
    admission: 'Gratuit',
    tips: 'Le monastère est à quelques kilomètres de Tchiprovtsi. En ville, va voir tisser les kilims, un art inscrit sur la liste de l’UNESCO.',
  },
  content: {
    heroSubtitle: 'Le monastère qui a refusé de rester en cendres',
    fullDescription:
      'Le monastère de Tchiprovtsi a brûlé tant de fois que les gens ont cessé de compter et se sont mis à porter des poutres. Il est maintenant blanc, calme et entouré de forêts. Dans la cour, la rivière parle tout le temps, et dans la tour reposent les défenseurs de 1688. Tout près, une ville d’orfèvres tisse des tapis qui vivent plus longtemps que leurs maîtres.',
  },
};
