import type { NamesOf } from '../names';

export const rewards: NamesOf<'rewards'> = {
  digital: {
    'ar-golden-particles': {
      nameBg: 'Χρυσά Σωματίδια',
      descriptionBg: 'Χρυσά λαμπερά σωματίδια στην προβολή AR.',
    },
    'ar-ancient-glow': {
      nameBg: 'Αρχαία Λάμψη',
      descriptionBg: 'Μυστική λάμψη γύρω από τα τεχνουργήματα στο AR.',
    },
    'ar-fire-aura': { nameBg: 'Πύρινη Αύρα', descriptionBg: 'Φλόγες τυλίγουν το τεχνούργημα στο AR.' },
    'frame-bronze-laurel': {
      nameBg: 'Χάλκινο Δαφνοστέφανο',
      descriptionBg: 'Κλασική χάλκινη κορνίζα με φύλλα δάφνης.',
    },
    'frame-silver-shield': { nameBg: 'Ασημένια Ασπίδα', descriptionBg: 'Ασημένια κορνίζα σε σχήμα ασπίδας.' },
    'frame-gold-crown': { nameBg: 'Χρυσό Στέμμα', descriptionBg: 'Βασιλική χρυσή κορνίζα με στέμμα.' },
    'cardback-thracian': { nameBg: 'Θρακικό Μοτίβο', descriptionBg: 'Πλάτη κάρτας με θρακικά κοσμήματα.' },
    'cardback-medieval': {
      nameBg: 'Μεσαιωνικό Οικόσημο',
      descriptionBg: 'Πλάτη κάρτας με το μεσαιωνικό βουλγαρικό οικόσημο.',
    },
    'cardback-revolutionary': {
      nameBg: 'Επαναστατικό',
      descriptionBg: 'Πλάτη κάρτας με μοτίβα της Εξέγερσης του Απριλίου.',
    },
    'theme-dark-gold': { nameBg: 'Σκούρος Χρυσός', descriptionBg: 'Κομψό σκούρο θέμα με χρυσές πινελιές.' },
    'theme-ancient-parchment': {
      nameBg: 'Αρχαία Περγαμηνή',
      descriptionBg: 'Θέμα εμπνευσμένο από παλιά χειρόγραφα και περγαμηνές.',
    },
    'theme-stone-fortress': {
      nameBg: 'Πέτρινο Φρούριο',
      descriptionBg: 'Θέμα με υφή αρχαίου φρουρίου. Μεγαλοπρεπές.',
    },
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
  boosters: {
    xp_boost_x2: {
      nameBg: 'Ενισχυτής x2',
      descriptionBg: 'Οι πόντοι από επισκέψεις διπλασιάζονται για 24 ώρες',
    },
  },
  chests: {
    small: { nameBg: 'Μικρό σεντούκι' },
    large: { nameBg: 'Μεγάλο σεντούκι' },
    epic: { nameBg: 'Επικό σεντούκι' },
  },
  shop: {
    card: { nameBg: 'Κάρτες' },
    stamp: { nameBg: 'Ψηφιακές σφραγίδες' },
    chest: { nameBg: 'Σεντούκια' },
  },
};
