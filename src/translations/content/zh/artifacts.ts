import type { NamesOf } from '../names';

export const artifacts: NamesOf<'artifacts'> = {
  artifacts: {
    'levski-pistolet': { nameBg: '列夫斯基的手枪' },
    'levski-apostol': { nameBg: '瓦西尔·列夫斯基——自由的使徒' },
    'istoriq-slawqnobylgarska': { nameBg: '斯拉夫-保加利亚历史' },
    'preslav-zlatna-tsarkva': { nameBg: '普雷斯拉夫金质奖章' },
    'trakijski-jrec': { nameBg: '色雷斯祭司' },
    'tsar-samuil-korona': { nameBg: '萨穆伊尔沙皇的王冠' },
    'coin-tsar-ivan-asen': { nameBg: '查雷维茨古币' },
    'krumova-chasha': { nameBg: '克鲁姆的颅骨酒杯' },
    'rodopski-kristal': { nameBg: '罗多彼水晶' },
    'dionisii-fire': { nameBg: '狄俄尼索斯之火' },
    'zlaten-riton': { nameBg: '黄金来通杯' },
    'narodna-nosiya': { nameBg: '保加利亚民族服装' },
    'uniforma-opalchenec': { nameBg: '保加利亚志愿军军服' },
    'baba-vida-kluch': { nameBg: '巴巴维达之钥' },
    'oborishte-scene': { nameBg: '奥博里什特会议' },
  },
  collections: {
    'levski-relics': '列夫斯基的遗物',
    'vazrazhdane-docs': '民族复兴文献',
    'april-uprising': '四月起义的象征',
    'medieval-treasures': '中世纪宝藏',
    'thracian-treasures': '色雷斯宝藏',
  },
};
