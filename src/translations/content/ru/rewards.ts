import type { NamesOf } from '../names';

export const rewards: NamesOf<'rewards'> = {
  digital: {
    'ar-golden-particles': { descriptionBg: 'Золотые сверкающие частицы в виде AR.' },
    'ar-ancient-glow': { descriptionBg: 'Мистическое сияние вокруг артефактов в AR.' },
    'ar-fire-aura': { descriptionBg: 'Пламя окутывает предмет в AR.' },
    'frame-bronze-laurel': { descriptionBg: 'Классическая бронзовая рамка с лавром.' },
    'frame-silver-shield': { descriptionBg: 'Серебряная рамка в форме щита.' },
    'frame-gold-crown': { descriptionBg: 'Царская золотая рамка с короной.' },
    'cardback-thracian': { descriptionBg: 'Рубашка карты с фракийским орнаментом.' },
    'cardback-medieval': { descriptionBg: 'Рубашка карты со средневековым гербом Болгарии.' },
    'cardback-revolutionary': { descriptionBg: 'Рубашка карты с мотивами Апрельского восстания.' },
    'theme-dark-gold': { descriptionBg: 'Элегантная тёмная тема с золотом.' },
    'theme-ancient-parchment': { descriptionBg: 'Тема в духе старых рукописей и пергаментов.' },
    'theme-stone-fortress': { descriptionBg: 'Тема с фактурой древней крепости. Величественная.' },
  },
  boosters: {
    xp_boost_x2: { nameBg: 'Бустер x2', descriptionBg: 'Все очки удваиваются на 24 часа' },
  },
  chests: {
    small: { nameBg: 'Малый сундук' },
    large: { nameBg: 'Большой сундук' },
    epic: { nameBg: 'Эпический сундук' },
  },
  shop: {
    card: { nameBg: 'Карты' },
    stamp: { nameBg: 'Цифровые печати' },
    chest: { nameBg: 'Сундуки' },
  },
};
