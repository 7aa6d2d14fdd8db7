import type { NamesOf } from '../names';

export const heroes: NamesOf<'heroes'> = {
  heroes: {
    orpheus: { nameBg: '俄耳甫斯', titleBg: '色雷斯的歌者' },
    asparuh: { nameBg: '阿斯巴鲁赫汗', titleBg: '保加利亚的缔造者', epochBg: '保加利亚第一王国' },
    krum: { nameBg: '克鲁姆汗', titleBg: '立法者' },
    simeon: { nameBg: '西美昂大帝' },
    samuil: { nameBg: '沙皇萨穆伊尔', titleBg: '为独立而战的斗士' },
    'asen-petar': { nameBg: '阿森与彼得', titleBg: '保加利亚的复兴者', epochBg: '保加利亚第二王国' },
    kaloyan: { nameBg: '沙皇卡洛扬', titleBg: '战胜十字军的人' },
    'ivan-asen': { nameBg: '沙皇伊凡·阿森二世', titleBg: '最强大的君主' },
    'ivan-shishman': {
      nameBg: '沙皇伊凡·希什曼',
      titleBg: '特尔诺沃最后的守卫者',
      places: [{}, { cityBg: '尼科波尔' }],
    },
    paisiy: { nameBg: '希伦达尔的帕伊西', titleBg: '唤醒民族的人', epochBg: '保加利亚民族复兴' },
    rakovski: { nameBg: '格奥尔基·拉科夫斯基', titleBg: '第一位战略家', places: [{ cityBg: '科特尔' }] },
    levski: { nameBg: '瓦西尔·列夫斯基', titleBg: '自由的使徒' },
    botev: { nameBg: '赫里斯托·波特夫', titleBg: '革命诗人' },
    vazov: { nameBg: '伊万·瓦佐夫', titleBg: '文学泰斗', epochBg: '解放之后' },
    stambolov: { nameBg: '斯特凡·斯坦博洛夫', titleBg: '铁血宰相' },
    kableshkov: { nameBg: '托多尔·卡布列什科夫', titleBg: '《血书》的作者' },
    rayna: { nameBg: '莱娜公主', titleBg: '女旗手' },
    kliment: {
      nameBg: '奥赫里德的圣克莱门特',
      titleBg: '启蒙者',
      places: [{}, {}, { cityBg: '奥赫里德' }, { cityBg: '德沃尔' }],
    },
    neofit: { nameBg: '里拉的内奥菲特', titleBg: '保加利亚的导师' },
    konstantinov: { nameBg: '阿列科·康斯坦丁诺夫', titleBg: '幸运儿' },
    jovkov: { nameBg: '约尔丹·约夫科夫', titleBg: '多布罗加的说书人', epochBg: '20 世纪保加利亚文学' },
    benkovski: { nameBg: '格奥尔基·本科夫斯基', titleBg: '飞骑队队长' },
    volov: { nameBg: '帕纳约特·沃洛夫', titleBg: '起义的使徒' },
    'zahari-stoyanov': {
      nameBg: '扎哈里·斯托亚诺夫',
      titleBg: '起义的编年史家',
      places: [{ cityBg: '梅德文' }],
    },
  },
  epochs: {
    orpheus: { period: '公元前 12 世纪' },
    paisiy: { period: '18–19 世纪' },
    vazov: { period: '1878–20 世纪' },
    jovkov: { period: '20 世纪' },
  },
};
