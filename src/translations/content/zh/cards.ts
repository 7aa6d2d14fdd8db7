import type { NamesOf } from '../names';

export const cards: NamesOf<'cards'> = {
  cards: {
    kubrat: { nameBg: '库布拉特汗' },
    tervel: { nameBg: '特尔维尔汗' },
    omurtag: { nameBg: '奥穆尔塔格汗' },
    'boris-pokrastitel': { nameBg: '大公鲍里斯一世' },
    'patriarch-evtimiy': { nameBg: '牧首叶夫蒂米' },
    'bonus-kaloyan': { nameBg: '阿德里安堡战役' },
    'bonus-rayna': { nameBg: '萨马拉军旗' },
    sofroniy: { nameBg: '弗拉察的索夫罗尼' },
    'hadji-dimitar': { nameBg: '哈吉·迪米特尔' },
    'stefan-karadja': { nameBg: '斯特凡·卡拉贾' },
    karavelov: { nameBg: '柳本·卡拉韦洛夫' },
    benkovski: { titleBg: '飞骑队' },
    rayna: { titleBg: '女旗手' },
    'bonus-april': { nameBg: '四月起义' },
    smirnenski: { nameBg: '赫里斯托·斯米尔宁斯基', titleBg: '反抗的诗人' },
    debelyanov: { nameBg: '迪姆乔·德贝利亚诺夫', titleBg: '沉静的挽歌诗人' },
    yavorov: { nameBg: '佩约·亚沃罗夫', titleBg: '被诅咒的诗人' },
    saedinenie: { nameBg: '保加利亚统一' },
  },
  series: {},
  rarities: {
    common: { labelBg: '普通' },
    uncommon: { labelBg: '少见' },
    rare: { labelBg: '稀有' },
    epic: { labelBg: '史诗' },
    legendary: { labelBg: '传奇' },
  },
  types: {},
  eras: {},
};
