import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'La forteresse brûlait, et il restait tout au bout du cap quarante jeunes filles. Derrière elles venaient des torches, devant il n’y avait que la mer. L’aînée défit ses cheveux et les tressa avec ceux de la suivante, pour qu’aucune ne prenne peur et qu’aucune ne reste seule. Puis elles se prirent la main et firent un pas. Les pêcheurs disent que par vent du nord on entend encore leur chanson. Et que si l’on compte les voix, il y en a quarante et une.',
  historyBg:
    'Le cap s’avance de deux kilomètres dans la mer et c’est une forteresse dès l’époque thrace. Au XIVe siècle, Dobrotitsa, le maître de la Dobroudja, gouverne d’ici, et ses navires inquiètent jusqu’à Gênes.',
  funFactBg:
    'Kaliakra est un mot grec qui veut dire « beau cap ». Avant cela, les Thraces Tirizes appelaient le lieu Tirizis.',
  folkTaleBg:
    'Dans une grotte sous le cap, un dragon à sept têtes retenait deux filles de roi. Sari Saltik, un derviche à l’épée de bois, descendit chez lui et coupa les têtes une à une. Mais un malin ramassa les langues et réclama la récompense. Le roi mit les deux hommes dans un chaudron d’eau bouillante. Le menteur cuisit, le derviche ne fit que transpirer. Les chrétiens l’écoutaient, hochaient la tête et disaient : « C’était saint Nicolas. »',
  beliefsBg:
    'Si tu viens pour la première fois, laisse au vent un fil de ton habit, pour qu’il ne prenne pas quelque chose de plus grand. Les jeunes filles ne se tressent pas les cheveux au bout du cap : là, les tresses sont déjà promises à la mer.',
};
