import type { NamesOf } from '../names';

export const rewards: NamesOf<'rewards'> = {
  digital: {
    'ar-golden-particles': {
      nameBg: 'Partículas Doradas',
      descriptionBg: 'Partículas doradas y brillantes en la vista AR.',
    },
    'ar-ancient-glow': {
      nameBg: 'Resplandor Antiguo',
      descriptionBg: 'Un resplandor místico en torno a los artefactos en AR.',
    },
    'ar-fire-aura': { nameBg: 'Aura de Fuego', descriptionBg: 'Las llamas envuelven el objeto en AR.' },
    'frame-bronze-laurel': {
      nameBg: 'Corona de Laurel de Bronce',
      descriptionBg: 'Un marco clásico de bronce con laurel.',
    },
    'frame-silver-shield': {
      nameBg: 'Escudo de Plata',
      descriptionBg: 'Un marco de plata con forma de escudo.',
    },
    'frame-gold-crown': { nameBg: 'Corona Dorada', descriptionBg: 'Un marco real de oro con corona.' },
    'cardback-thracian': {
      nameBg: 'Patrón Tracio',
      descriptionBg: 'Un reverso de carta con adornos tracios.',
    },
    'cardback-medieval': {
      nameBg: 'Escudo de Armas Medieval',
      descriptionBg: 'Un reverso de carta con el escudo medieval búlgaro.',
    },
    'cardback-revolutionary': {
      nameBg: 'Revolucionario',
      descriptionBg: 'Un reverso de carta con motivos del Levantamiento de Abril.',
    },
    'theme-dark-gold': {
      nameBg: 'Oro Oscuro',
      descriptionBg: 'Un elegante tema oscuro con detalles dorados.',
    },
    'theme-ancient-parchment': {
      nameBg: 'Pergamino Antiguo',
      descriptionBg: 'Un tema inspirado en viejos manuscritos y pergaminos.',
    },
    'theme-stone-fortress': {
      nameBg: 'Fortaleza de Piedra',
      descriptionBg: 'Un tema con textura de fortaleza antigua. Majestuoso.',
    },
  },
  categories: {
    ar_effect: { nameBg: 'Efectos AR' },
    badge_frame: { nameBg: 'Marcos de Insignias' },
    card_back: { nameBg: 'Reversos de Cartas' },
    theme: { nameBg: 'Temas' },
  },
  rarities: {
    common: { labelBg: 'Común' },
    uncommon: { labelBg: 'Poco común' },
    rare: { labelBg: 'Raro' },
    epic: { labelBg: 'Épico' },
    legendary: { labelBg: 'Legendario' },
  },
  boosters: {
    xp_boost_x2: {
      nameBg: 'Potenciador x2',
      descriptionBg: 'Los puntos de las visitas se duplican durante 24 horas',
    },
  },
  chests: {
    small: { nameBg: 'Cofre pequeño' },
    large: { nameBg: 'Cofre grande' },
    epic: { nameBg: 'Cofre épico' },
  },
  shop: {
    card: { nameBg: 'Cartas' },
    stamp: { nameBg: 'Sellos digitales' },
    chest: { nameBg: 'Cofres' },
  },
};
