import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Près de Popovo, les Romains ont construit une forteresse aux hautes tours, et le musée de la ville commence par là. La forteresse, connue sous le nom de Kovatchevsko Kalé, a livré des monnaies, des armes, des bijoux et des outils de plusieurs siècles. Suivent les costumes des Kapantsi, le groupe traditionnel du pays, et des nouveaux venus, les métiers et des pièces du début du XXe siècle, quand le chemin de fer change la ville.',
    workingHours: 'Lun–ven 09:00–18:00, Sam–dim 10:00–18:00',
    admission: '5,87 leva / 3,91 leva réduit / gratuit pour les moins de 7 ans',
    tips: 'Combine le musée avec Kovatchevsko Kalé, à environ 6 km de la ville : une partie des murs et des tours est reconstruite. Viens en semaine, il y a alors quelqu’un pour te raconter.',
  },
  content: {
    heroSubtitle: 'Une forteresse, un train et un tablier brodé',
    fullDescription:
      'Popovo doit beaucoup à une gare, mais son histoire ne commence pas sur le quai. Aux environs, les Romains ont élevé une forteresse aux grosses tours, et les femmes des Kapantsi portaient des tabliers où presque aucun motif ne se répète. Le musée réunit les deux. En sortant, tu comprends pourquoi certaines villes ne sont pas dans le manuel : elles sont trop occupées à vivre.',
  },
};
