import type { NamesOf } from '../names';

export const routes: NamesOf<'routes'> = {
  routes: {
    'levski-path': { name: '列夫斯基之路', badge: { name: '自由使徒' } },
    'heroes-revolution': { name: '海杜克与革命者', badge: { name: '反叛者' } },
    'medieval-bulgaria': { name: '保加利亚的要塞', badge: { name: '守卫者之盾' } },
    monasteries: { name: '保加利亚的圣地', badge: { name: '朝圣者' } },
    revival: { period: '18–19 世纪', badge: { name: '复兴者' } },
    'liberation-war': { name: '1877–1878 年俄土战争', badge: { name: '解放者' } },
    'thracian-heritage': { name: '色雷斯人的神秘世界', period: '公元前 15 世纪–公元 1 世纪' },
    'nature-wonders': { name: '保加利亚的奇观', badge: { name: '自然探险家' } },
    'ilinden-preobrazhenie': { name: '伊林登-普列奥布拉任斯基起义', badge: { name: '斯特兰贾战士' } },
    'bulgarian-tsars': { name: '保加利亚沙皇', badge: { name: '皇家头衔' } },
    'black-sea-odyssey': { name: '黑海奥德赛', badge: { name: '海狼' } },
  },
};
