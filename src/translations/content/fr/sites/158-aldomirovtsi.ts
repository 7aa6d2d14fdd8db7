import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Près de Slivnitsa, à Aldomirovtsi, se dresse le petit monument de pierre avec lequel commence la tradition bulgare de se souvenir des soldats par leur nom. Il est dédié aux morts de la guerre serbo-bulgare de 1885, quand une jeune armée sans officiers supérieurs gagne en deux semaines. Autour s’étendent les collines où la guerre se décide dans le brouillard et le froid.',
    workingHours: 'Toute l’année',
    admission: 'Gratuit',
    tips: 'Vois-le avec le mémorial de Slivnitsa, à quelques kilomètres. Raconte aux enfants pourquoi cette guerre reste celle des capitaines contre les généraux.',
  },
  content: {
    heroSubtitle: 'La pierre par où commence un usage',
    fullDescription:
      'Le monument d’Aldomirovtsi n’est pas haut et ne cherche pas à t’impressionner. Il a été élevé pour des soldats tombés en novembre 1885 sur les collines de Slivnitsa. Plus tard, presque chaque village bulgare aura sa dalle de pierre avec des noms. La tradition commence ici, à un endroit que beaucoup ne voient que par la fenêtre du train. Descends et lis.',
  },
};
