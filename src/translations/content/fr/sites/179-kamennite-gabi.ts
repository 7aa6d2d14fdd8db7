import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  content: {
    heroSubtitle: 'Des champignons sans panier',
    fullDescription:
      'Dans un champ près du village de Beli Plast ont poussé des champignons plus hauts qu’un homme. Leur pied est rose, leur chapeau verdâtre, et ils ont goût de volcan. Le vent et la pluie ont taillé la roche tendre du bas et laissé la dure en haut. Le plus beau, c’est après la pluie, quand la pierre a l’air toute fraîche.',
  },
};
