import type { NamesOf } from '../names';

export const rewards: NamesOf<'rewards'> = {
  digital: {
    'ar-golden-particles': {
      nameBg: 'Golden Particles',
      descriptionBg: 'Golden sparkling particles in the AR view.',
    },
    'ar-ancient-glow': { nameBg: 'Ancient Glow', descriptionBg: 'A mystic glow around artifacts in AR.' },
    'ar-fire-aura': { nameBg: 'Fire Aura', descriptionBg: 'Flames wrap the object in AR.' },
    'frame-bronze-laurel': {
      nameBg: 'Bronze Laurel Wreath',
      descriptionBg: 'A classic bronze frame with laurel leaves.',
    },
    'frame-silver-shield': {
      nameBg: 'Silver Shield',
      descriptionBg: 'A silver frame in the shape of a shield.',
    },
    'frame-gold-crown': { nameBg: 'Golden Crown', descriptionBg: 'A royal gold frame topped with a crown.' },
    'cardback-thracian': {
      nameBg: 'Thracian Pattern',
      descriptionBg: 'A card back with Thracian ornaments.',
    },
    'cardback-medieval': {
      nameBg: 'Medieval Coat of Arms',
      descriptionBg: 'A card back with the medieval arms of Bulgaria.',
    },
    'cardback-revolutionary': {
      nameBg: 'Revolutionary',
      descriptionBg: 'A card back with motifs of the April Uprising.',
    },
    'theme-dark-gold': { nameBg: 'Dark Gold', descriptionBg: 'An elegant dark theme with gold accents.' },
    'theme-ancient-parchment': {
      nameBg: 'Ancient Parchment',
      descriptionBg: 'A theme inspired by old manuscripts and parchment.',
    },
    'theme-stone-fortress': {
      nameBg: 'Stone Fortress',
      descriptionBg: 'A theme with the texture of an ancient fortress. Majestic.',
    },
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
  boosters: {
    xp_boost_x2: { nameBg: 'x2 Booster', descriptionBg: 'Points from visits are doubled for 24 hours' },
  },
  chests: {
    small: { nameBg: 'Small Chest' },
    large: { nameBg: 'Large Chest' },
    epic: { nameBg: 'Epic Chest' },
  },
  shop: {
    card: { nameBg: 'Cards' },
    stamp: { nameBg: 'Digital Stamps' },
    chest: { nameBg: 'Chests' },
  },
};
