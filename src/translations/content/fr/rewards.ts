import type { NamesOf } from '../names';

export const rewards: NamesOf<'rewards'> = {
  digital: {
    'ar-golden-particles': { nameBg: 'Particules Dorées' },
    'ar-ancient-glow': { nameBg: 'Éclat Antique' },
    'ar-fire-aura': { nameBg: 'Aura de Feu' },
    'frame-bronze-laurel': { nameBg: 'Couronne de Laurier en Bronze' },
    'frame-silver-shield': { nameBg: "Bouclier d'Argent" },
    'frame-gold-crown': { nameBg: "Couronne d'Or" },
    'cardback-thracian': { nameBg: 'Motif Thrace' },
    'cardback-medieval': { nameBg: 'Blason Médiéval' },
    'cardback-revolutionary': { nameBg: 'Révolutionnaire' },
    'theme-dark-gold': { nameBg: 'Or Sombre' },
    'theme-ancient-parchment': { nameBg: 'Parchemin Ancien' },
    'theme-stone-fortress': { nameBg: 'Forteresse de Pierre' },
  },
  categories: {
    ar_effect: { nameBg: 'Effets AR' },
    badge_frame: { nameBg: 'Cadres de Badges' },
    card_back: { nameBg: 'Dos de Cartes' },
    theme: { nameBg: 'Thèmes' },
  },
  rarities: {
    common: { labelBg: 'Commun' },
    uncommon: { labelBg: 'Peu commun' },
    rare: { labelBg: 'Rare' },
    epic: { labelBg: 'Épique' },
    legendary: { labelBg: 'Légendaire' },
  },
  boosters: {},
  chests: {},
  shop: {},
};
