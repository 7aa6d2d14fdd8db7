import type { NamesOf } from '../names';

export const rewards: NamesOf<'rewards'> = {
  digital: {
    'ar-golden-particles': {
      nameBg: 'Particules Dorées',
      descriptionBg: 'Des particules dorées et brillantes dans la vue AR.',
    },
    'ar-ancient-glow': {
      nameBg: 'Éclat Antique',
      descriptionBg: 'Une lueur mystique autour des artefacts en AR.',
    },
    'ar-fire-aura': { nameBg: 'Aura de Feu', descriptionBg: 'Des flammes enveloppent l’objet en AR.' },
    'frame-bronze-laurel': {
      nameBg: 'Couronne de Laurier en Bronze',
      descriptionBg: 'Un cadre classique en bronze orné de laurier.',
    },
    'frame-silver-shield': {
      nameBg: 'Bouclier d’Argent',
      descriptionBg: 'Un cadre d’argent en forme de bouclier.',
    },
    'frame-gold-crown': {
      nameBg: 'Couronne d’Or',
      descriptionBg: 'Un cadre royal en or surmonté d’une couronne.',
    },
    'cardback-thracian': { nameBg: 'Motif Thrace', descriptionBg: 'Un dos de carte aux ornements thraces.' },
    'cardback-medieval': {
      nameBg: 'Blason Médiéval',
      descriptionBg: 'Un dos de carte aux armes médiévales bulgares.',
    },
    'cardback-revolutionary': {
      nameBg: 'Révolutionnaire',
      descriptionBg: 'Un dos de carte aux motifs de l’Insurrection d’Avril.',
    },
    'theme-dark-gold': { nameBg: 'Or Sombre', descriptionBg: 'Un élégant thème sombre aux accents dorés.' },
    'theme-ancient-parchment': {
      nameBg: 'Parchemin Ancien',
      descriptionBg: 'Un thème inspiré de vieux manuscrits et parchemins.',
    },
    'theme-stone-fortress': {
      nameBg: 'Forteresse de Pierre',
      descriptionBg: 'Un thème à la texture de forteresse antique. Majestueux.',
    },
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
  boosters: {
    xp_boost_x2: {
      nameBg: 'Booster x2',
      descriptionBg: 'Les points des visites sont doublés pendant 24 heures',
    },
  },
  chests: {
    small: { nameBg: 'Petit coffre' },
    large: { nameBg: 'Grand coffre' },
    epic: { nameBg: 'Coffre épique' },
  },
  shop: {
    card: { nameBg: 'Cartes' },
    stamp: { nameBg: 'Tampons numériques' },
    chest: { nameBg: 'Coffres' },
  },
};
