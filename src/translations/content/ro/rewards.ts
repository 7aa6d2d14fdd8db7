import type { NamesOf } from '../names';

export const rewards: NamesOf<'rewards'> = {
  digital: {
    'ar-golden-particles': {
      nameBg: 'Particule Aurii',
      descriptionBg: 'Particule aurii strălucitoare în vederea AR.',
    },
    'ar-ancient-glow': {
      nameBg: 'Strălucire Antică',
      descriptionBg: 'O strălucire mistică în jurul artefactelor în AR.',
    },
    'ar-fire-aura': { nameBg: 'Aură de Foc', descriptionBg: 'Flăcări învăluie obiectul în AR.' },
    'frame-bronze-laurel': {
      nameBg: 'Cunună de Lauri din Bronz',
      descriptionBg: 'O ramă clasică de bronz cu frunze de laur.',
    },
    'frame-silver-shield': { nameBg: 'Scut de Argint', descriptionBg: 'O ramă de argint în formă de scut.' },
    'frame-gold-crown': { nameBg: 'Coroană de Aur', descriptionBg: 'O ramă regală de aur cu coroană.' },
    'cardback-thracian': {
      nameBg: 'Motiv Tracic',
      descriptionBg: 'Un verso de cartonaș cu ornamente trace.',
    },
    'cardback-medieval': {
      nameBg: 'Stemă Medievală',
      descriptionBg: 'Un verso de cartonaș cu stema medievală a Bulgariei.',
    },
    'cardback-revolutionary': {
      nameBg: 'Revoluționar',
      descriptionBg: 'Un verso de cartonaș cu motive din Răscoala din Aprilie.',
    },
    'theme-dark-gold': {
      nameBg: 'Auriu Închis',
      descriptionBg: 'O temă întunecată elegantă cu accente aurii.',
    },
    'theme-ancient-parchment': {
      nameBg: 'Pergament Antic',
      descriptionBg: 'O temă inspirată de vechi manuscrise și pergamente.',
    },
    'theme-stone-fortress': {
      nameBg: 'Cetate de Piatră',
      descriptionBg: 'O temă cu textura unei cetăți vechi. Măreață.',
    },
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
  boosters: {
    xp_boost_x2: { nameBg: 'Booster x2', descriptionBg: 'Punctele din vizite se dublează timp de 24 de ore' },
  },
  chests: {
    small: { nameBg: 'Cufăr mic' },
    large: { nameBg: 'Cufăr mare' },
    epic: { nameBg: 'Cufăr epic' },
  },
  shop: {
    card: { nameBg: 'Cartonașe' },
    stamp: { nameBg: 'Ștampile digitale' },
    chest: { nameBg: 'Cufere' },
  },
};
