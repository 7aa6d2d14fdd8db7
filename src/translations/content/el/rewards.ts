import type { NamesOf } from '../names';

export const rewards: NamesOf<'rewards'> = {
  digital: {
    'ar-golden-particles': { nameBg: 'Χρυσά Σωματίδια' },
    'ar-ancient-glow': { nameBg: 'Αρχαία Λάμψη' },
    'ar-fire-aura': { nameBg: 'Πύρινη Αύρα' },
    'frame-bronze-laurel': { nameBg: 'Χάλκινο Δαφνοστέφανο' },
    'frame-silver-shield': { nameBg: 'Ασημένια Ασπίδα' },
    'frame-gold-crown': { nameBg: 'Χρυσό Στέμμα' },
    'cardback-thracian': { nameBg: 'Θρακικό Μοτίβο' },
    'cardback-medieval': { nameBg: 'Μεσαιωνικό Οικόσημο' },
    'cardback-revolutionary': { nameBg: 'Επαναστατικό' },
    'theme-dark-gold': { nameBg: 'Σκούρος Χρυσός' },
    'theme-ancient-parchment': { nameBg: 'Αρχαία Περγαμηνή' },
    'theme-stone-fortress': { nameBg: 'Πέτρινο Φρούριο' },
  },
  categories: {
    ar_effect: { nameBg: 'Εφέ AR' },
    badge_frame: { nameBg: 'Πλαίσια Σημάτων' },
    card_back: { nameBg: 'Πίσω Πλευρές Καρτών' },
    theme: { nameBg: 'Θέματα' },
  },
  rarities: {
    common: { labelBg: 'Κοινό' },
    uncommon: { labelBg: 'Ασυνήθιστο' },
    rare: { labelBg: 'Σπάνιο' },
    epic: { labelBg: 'Επικό' },
    legendary: { labelBg: 'Θρυλικό' },
  },
  boosters: {},
  chests: {},
  shop: {},
};
