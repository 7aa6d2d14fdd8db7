import type { NamesOf } from '../names';

export const gallery: NamesOf<'gallery'> = {
  artifacts: {
    'trakijski-jrec': { nameBg: '色雷斯战士' },
    'mech-kubrat': { nameBg: '库布拉特之剑' },
    'krumova-chasha': { nameBg: '克鲁姆的酒杯' },
    'tsar-samuil-korona': { nameBg: '萨穆伊尔的王冠' },
    'prasten-kaloyan': { nameBg: '卡洛扬的戒指' },
    'skiptar-simeon': { nameBg: '西美昂的权杖' },
    'preslav-zlatna-tsarkva': { nameBg: '普雷斯拉夫金教堂' },
    'krast-boris-i': { nameBg: '鲍里斯一世的十字架' },
    'istoriq-slawqnobylgarska': { nameBg: '帕伊西的历史书' },
    'rafailov-krast': { nameBg: '拉法伊尔十字架' },
    'radetzky-korab': { nameBg: '拉德茨基号汽船' },
  },
  scenes: {
    'oborishte-scene': { hintBg: '📍 前往帕纳久里什特附近的奥博里什特历史遗址' },
    'botev-kozloduy': { nameBg: '科兹洛杜伊登陆', hintBg: '📍 前往科兹洛杜伊的拉德茨基号汽船博物馆' },
    'zalavyaneto-levski': { nameBg: '列夫斯基被捕', hintBg: '📍 前往洛维奇附近的克克里纳客栈' },
    'batak-scene': { hintBg: '📍 前往巴塔克的圣内代利亚历史教堂' },
  },
  creatures: {
    vampir: { nameBg: '吸血鬼' },
  },
  uniqueRewards: {
    'oganqt-na-shipka': {
      nameBg: '希普卡之火',
      hintBg: '🏆 前往俄土战争遗址（普列文 + 希普卡）并完成“四月起义”任务',
    },
    'tarnovska-korona': {
      nameBg: '特尔诺沃王冠',
      hintBg: '🏆 前往查雷维茨、普利斯卡、普雷斯拉夫，并完成保加利亚沙皇任务',
    },
    'salzata-na-rila': {
      nameBg: '里拉之泪',
      hintBg: '🏆 前往里拉修道院、斯托布金字塔、里拉七湖，并完成圣地任务',
    },
    'zlatoto-na-trakite': {
      nameBg: '色雷斯人的黄金',
      hintBg: '🏆 前往马达拉的两处景点和克尔贾利的博物馆，并完成任务“色雷斯人的神秘世界”',
    },
    'pazitel-na-balgariq': { nameBg: '保加利亚守护者', hintBg: '🏆 前往 200 个地点并解锁全部 4 个唯一奖品' },
  },
  routeRewards: {
    monasteries: { nameBg: '圣地' },
    'ilinden-preobrazhenie': { nameBg: '伊林登起义' },
    'liberation-war': { nameBg: '希普卡纪念碑' },
  },
  camera: {
    'rafailov-krast': '拉法伊尔十字架',
    'coin-tsar-ivan-asen': '伊凡·阿森二世钱币',
    'rev-orajia': '革命武器',
    'bust-sevt-iii': '塞夫特三世半身像',
    'paisiy-istoriya': '斯拉夫-保加利亚历史',
    'pechat-BRCK': '革命委员会印章',
    'znameto-na-shipka': '俄土战争',
  },
};
