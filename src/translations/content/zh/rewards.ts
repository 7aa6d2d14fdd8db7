import type { NamesOf } from '../names';

export const rewards: NamesOf<'rewards'> = {
  digital: {
    'ar-golden-particles': { nameBg: '金色粒子' },
    'ar-ancient-glow': { nameBg: '远古光芒' },
    'ar-fire-aura': { nameBg: '火焰光环' },
    'frame-bronze-laurel': { nameBg: '青铜月桂花环' },
    'frame-silver-shield': { nameBg: '银盾' },
    'frame-gold-crown': { nameBg: '金冠' },
    'cardback-thracian': { nameBg: '色雷斯图案' },
    'cardback-medieval': { nameBg: '中世纪纹章' },
    'cardback-revolutionary': { nameBg: '革命者' },
    'theme-dark-gold': { nameBg: '暗金' },
    'theme-ancient-parchment': { nameBg: '远古羊皮纸' },
    'theme-stone-fortress': { nameBg: '石头堡垒' },
  },
  categories: {
    ar_effect: { nameBg: 'AR效果' },
    badge_frame: { nameBg: '徽章框架' },
    card_back: { nameBg: '卡牌背面' },
    theme: { nameBg: '主题' },
  },
  rarities: {
    common: { labelBg: '普通' },
    uncommon: { labelBg: '不常见' },
    rare: { labelBg: '稀有' },
    epic: { labelBg: '史诗' },
    legendary: { labelBg: '传奇' },
  },
  boosters: {},
  chests: {},
  shop: {},
};
