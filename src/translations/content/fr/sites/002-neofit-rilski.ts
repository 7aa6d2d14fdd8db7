import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Néophyte de Rila, le maître qui a écrit la première grammaire du bulgare parlé, grandit entre ces épais murs de pierre. La maison ressemble à une petite forteresse, comme on construisait à Bansko au XVIIIe siècle : cachette, enceinte et fenêtres étroites. À l’intérieur, on raconte l’école mutuelle de Gabrovo, la traduction du Nouveau Testament et le dictionnaire auquel il travaille pendant des décennies.',
    admission: '3 leva (1,50 €)',
    tips: 'Demande au musée comment un enfant pouvait en instruire un autre : c’est exactement ainsi que marchait l’école mutuelle.',
  },
  content: {
    heroSubtitle: 'Ici grandit le maître des maîtres',
    fullDescription:
      'Dans cette maison de Bansko naît le moine qui apprend aux enfants à lire dans leur propre langue. Néophyte de Rila écrit une grammaire, traduit le Nouveau Testament et organise une école où les grands élèves aident les petits. Le musée réunit en quelques pièces une vie passée entre la cellule du monastère et la salle de classe.',
  },
};
