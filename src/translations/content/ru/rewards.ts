import type { NamesOf } from '../names';

export const rewards: NamesOf<'rewards'> = {
  digital: {
    'ar-golden-particles': {
      nameBg: 'Золотые частицы',
      descriptionBg: 'Золотые сверкающие частицы в режиме AR.',
    },
    'ar-ancient-glow': {
      nameBg: 'Древнее сияние',
      descriptionBg: 'Мистическое сияние вокруг артефактов в AR.',
    },
    'ar-fire-aura': { nameBg: 'Огненная аура', descriptionBg: 'Пламя окутывает предмет в AR.' },
    'frame-bronze-laurel': {
      nameBg: 'Бронзовый лавровый венок',
      descriptionBg: 'Классическая бронзовая рамка с лавром.',
    },
    'frame-silver-shield': { nameBg: 'Серебряный щит', descriptionBg: 'Серебряная рамка в форме щита.' },
    'frame-gold-crown': { nameBg: 'Золотая корона', descriptionBg: 'Царская золотая рамка с короной.' },
    'cardback-thracian': {
      nameBg: 'Фракийский мотив',
      descriptionBg: 'Рубашка карты с фракийским орнаментом.',
    },
    'cardback-medieval': {
      nameBg: 'Средневековый герб',
      descriptionBg: 'Рубашка карты со средневековым гербом Болгарии.',
    },
    'cardback-revolutionary': {
      nameBg: 'Революционный',
      descriptionBg: 'Рубашка карты с мотивами Апрельского восстания.',
    },
    'theme-dark-gold': { nameBg: 'Тёмное золото', descriptionBg: 'Элегантная тёмная тема с золотом.' },
    'theme-ancient-parchment': {
      nameBg: 'Древний пергамент',
      descriptionBg: 'Тема в духе старых рукописей и пергаментов.',
    },
    'theme-stone-fortress': {
      nameBg: 'Каменная крепость',
      descriptionBg: 'Тема с фактурой древней крепости. Величественная.',
    },
  },
  categories: {
    ar_effect: { nameBg: 'AR-эффекты' },
    badge_frame: { nameBg: 'Рамки для значков' },
    card_back: { nameBg: 'Рубашки карт' },
    theme: { nameBg: 'Темы' },
  },
  rarities: {
    uncommon: { labelBg: 'Необычный' },
  },
  boosters: {
    xp_boost_x2: { nameBg: 'Бустер x2', descriptionBg: 'Очки за посещения удваиваются на 24 часа' },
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
