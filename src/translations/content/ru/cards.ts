import type { NamesOf } from '../names';

export const cards: NamesOf<'cards'> = {
  cards: {
    kubrat: { nameBg: 'Хан Кубрат' },
    tervel: { nameBg: 'Хан Тервел' },
    omurtag: { nameBg: 'Хан Омуртаг' },
    'boris-pokrastitel': { nameBg: 'Князь Борис I' },
    'patriarch-evtimiy': { nameBg: 'Патриарх Евфимий' },
    'bonus-kaloyan': { nameBg: 'Битва при Адрианополе' },
    'bonus-rayna': { nameBg: 'Самарское знамя' },
    sofroniy: { nameBg: 'Софроний Врачанский' },
    'hadji-dimitar': { nameBg: 'Хаджи Димитр' },
    'stefan-karadja': { nameBg: 'Стефан Караджа' },
    karavelov: { nameBg: 'Любен Каравелов' },
    benkovski: { titleBg: 'Летучий отряд' },
    'bonus-april': { nameBg: 'Апрельское восстание' },
    smirnenski: { nameBg: 'Христо Смирненский' },
    debelyanov: { nameBg: 'Димчо Дебелянов' },
    yavorov: { nameBg: 'Пейо Яворов' },
    saedinenie: { nameBg: 'Объединение Болгарии' },
  },
  series: {},
  rarities: {},
  types: {},
  eras: {},
};
