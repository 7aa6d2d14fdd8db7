import type { NamesOf } from '../names';

export const rewards: NamesOf<'rewards'> = {
  digital: {
    'ar-golden-particles': { nameBg: 'Partículas Doradas' },
    'ar-ancient-glow': { nameBg: 'Resplandor Antiguo' },
    'ar-fire-aura': { nameBg: 'Aura de Fuego' },
    'frame-bronze-laurel': { nameBg: 'Corona de Laurel de Bronce' },
    'frame-silver-shield': { nameBg: 'Escudo de Plata' },
    'frame-gold-crown': { nameBg: 'Corona Dorada' },
    'cardback-thracian': { nameBg: 'Patrón Tracio' },
    'cardback-medieval': { nameBg: 'Escudo de Armas Medieval' },
    'cardback-revolutionary': { nameBg: 'Revolucionario' },
    'theme-dark-gold': { nameBg: 'Oro Oscuro' },
    'theme-ancient-parchment': { nameBg: 'Pergamino Antiguo' },
    'theme-stone-fortress': { nameBg: 'Fortaleza de Piedra' },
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
  boosters: {},
  chests: {},
  shop: {},
};
