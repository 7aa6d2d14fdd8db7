import type { NamesOf } from '../names';

export const rewards: NamesOf<'rewards'> = {
  digital: {
    'ar-golden-particles': { nameBg: '金色粒子', descriptionBg: 'AR 视图中的金色闪光粒子。' },
    'ar-ancient-glow': { nameBg: '远古光芒', descriptionBg: 'AR 中文物周围的神秘光辉。' },
    'ar-fire-aura': { nameBg: '火焰光环', descriptionBg: 'AR 观看时火焰环绕物体。' },
    'frame-bronze-laurel': { nameBg: '青铜月桂花环', descriptionBg: '带月桂叶的经典青铜边框。' },
    'frame-silver-shield': { nameBg: '银盾', descriptionBg: '盾牌形银边框。' },
    'frame-gold-crown': { nameBg: '金冠', descriptionBg: '顶部带王冠的皇家金边框。' },
    'cardback-thracian': { nameBg: '色雷斯图案', descriptionBg: '带色雷斯纹饰的卡背。' },
    'cardback-medieval': { nameBg: '中世纪纹章', descriptionBg: '带保加利亚中世纪徽章的卡背。' },
    'cardback-revolutionary': { nameBg: '革命者', descriptionBg: '带四月起义图案的卡背。' },
    'theme-dark-gold': { nameBg: '暗金', descriptionBg: '带金色点缀的雅致深色主题。' },
    'theme-ancient-parchment': { nameBg: '远古羊皮纸', descriptionBg: '灵感来自古手稿与羊皮纸的主题。' },
    'theme-stone-fortress': { nameBg: '石头堡垒', descriptionBg: '古要塞质感的主题。气势恢宏。' },
  },
  categories: {
    ar_effect: { nameBg: 'AR 效果' },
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
  boosters: {
    xp_boost_x2: { nameBg: 'x2 加速器', descriptionBg: '24 小时内打卡积分翻倍' },
  },
  chests: {
    small: { nameBg: '小宝箱' },
    large: { nameBg: '大宝箱' },
    epic: { nameBg: '史诗宝箱' },
  },
  shop: {
    card: { nameBg: '卡牌' },
    stamp: { nameBg: '数字印章' },
    chest: { nameBg: '宝箱' },
  },
};
