import type { NamesOf } from '../names';

export const myths: NamesOf<'myths'> = {
  places: {
    'nos-kaliakra': { region: '多布罗加' },
    begliktash: { region: '斯特兰贾山' },
  },
  creatures: {
    zmey: { nameBg: '龙' },
    lamya: { nameBg: '拉弥亚' },
    samodiva: { nameBg: '林中仙女' },
    karakondjul: { nameBg: '卡拉孔朱尔' },
    talasam: { nameBg: '幽灵' },
    vampir: { nameBg: '吸血鬼（奥布尔）' },
    yuda: { nameBg: '尤达女妖' },
    'sura-lamia': { nameBg: '苍灰拉弥亚' },
    zmeyitsa: { nameBg: '龙女' },
    hala: { nameBg: '哈拉' },
    bolyarin: { nameBg: '波雅尔之魂' },
    hades: { nameBg: '哈得斯' },
    'cherniq-starec': { nameBg: '黑衣老者' },
    nav: { nameBg: '纳夫' },
  },
  items: {
    'lirata-na-orfey': { nameBg: '俄耳甫斯的七弦琴' },
    'mechut-na-krali-marko': { nameBg: '克拉利·马尔科的钉头锤' },
    'amulet-madarski-konnik': { nameBg: '马达拉骑士护身符' },
    'chesankov-nozhche': { nameBg: '大蒜小刀' },
    'oganyat-na-perperikon': { nameBg: '佩尔佩里孔之火' },
    'samodivska-riza': { nameBg: '林中仙女的衣衫' },
    'zhiva-voda': { nameBg: '生命之水' },
    'martva-voda': { nameBg: '死亡之水' },
    'vampirski-kol': { nameBg: '吸血鬼木桩' },
    'yudino-ogledalo': { nameBg: '尤达女妖之镜' },
    'zduhachov-poyas': { nameBg: '兹杜哈奇腰带' },
    'navyashka-lyulka': { nameBg: '纳夫的摇篮' },
  },
  cards: {
    'myth-evridika': { name: '欧律狄刻' },
    'myth-dionysus': { name: '狄俄尼索斯' },
    'myth-krali-marko': { name: '克拉利·马尔科' },
    'myth-hitar-petar': { name: '聪明的彼得' },
    'myth-nastardin': { name: '纳斯尔丁·霍加' },
  },
  figures: {
    'narodni-prikazki': '民间故事',
  },
};
