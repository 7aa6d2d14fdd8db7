import type { NamesOf } from '../names';

export const rewards: NamesOf<'rewards'> = {
  digital: {
    'ar-golden-particles': { nameBg: 'Golden Particles' },
    'ar-ancient-glow': { nameBg: 'Ancient Glow' },
    'ar-fire-aura': { nameBg: 'Fire Aura' },
    'frame-bronze-laurel': { nameBg: 'Bronze Laurel Wreath' },
    'frame-silver-shield': { nameBg: 'Silver Shield' },
    'frame-gold-crown': { nameBg: 'Golden Crown' },
    'cardback-thracian': { nameBg: 'Thracian Pattern' },
    'cardback-medieval': { nameBg: 'Medieval Coat of Arms' },
    'cardback-revolutionary': { nameBg: 'Revolutionary' },
    'theme-dark-gold': { nameBg: 'Dark Gold' },
    'theme-ancient-parchment': { nameBg: 'Ancient Parchment' },
    'theme-stone-fortress': { nameBg: 'Stone Fortress' },
  },
  categories: {
    ar_effect: { nameBg: 'AR Effects' },
    badge_frame: { nameBg: 'Badge Frames' },
    card_back: { nameBg: 'Card Backs' },
    theme: { nameBg: 'Themes' },
  },
  rarities: {
    common: { labelBg: 'Common' },
    uncommon: { labelBg: 'Uncommon' },
    rare: { labelBg: 'Rare' },
    epic: { labelBg: 'Epic' },
    legendary: { labelBg: 'Legendary' },
  },
  boosters: {},
  chests: {},
  shop: {},
};
