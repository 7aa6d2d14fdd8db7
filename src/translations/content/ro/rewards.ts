import type { NamesOf } from '../names';

export const rewards: NamesOf<'rewards'> = {
  digital: {
    'ar-golden-particles': { nameBg: 'Particule Aurii' },
    'ar-ancient-glow': { nameBg: 'Strălucire Antică' },
    'ar-fire-aura': { nameBg: 'Aură de Foc' },
    'frame-bronze-laurel': { nameBg: 'Cunună de Lauri din Bronz' },
    'frame-silver-shield': { nameBg: 'Scut de Argint' },
    'frame-gold-crown': { nameBg: 'Coroană de Aur' },
    'cardback-thracian': { nameBg: 'Motiv Tracic' },
    'cardback-medieval': { nameBg: 'Stemă Medievală' },
    'cardback-revolutionary': { nameBg: 'Revoluționar' },
    'theme-dark-gold': { nameBg: 'Auriu Închis' },
    'theme-ancient-parchment': { nameBg: 'Pergament Antic' },
    'theme-stone-fortress': { nameBg: 'Cetate de Piatră' },
  },
  categories: {
    ar_effect: { nameBg: 'Efecte AR' },
    badge_frame: { nameBg: 'Rame pentru Insigne' },
    card_back: { nameBg: 'Spatele Cărților' },
    theme: { nameBg: 'Teme' },
  },
  rarities: {
    common: { labelBg: 'Comun' },
    uncommon: { labelBg: 'Neobișnuit' },
    rare: { labelBg: 'Rar' },
    epic: { labelBg: 'Epic' },
    legendary: { labelBg: 'Legendar' },
  },
  boosters: {},
  chests: {},
  shop: {},
};
