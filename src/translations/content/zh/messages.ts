import type { NamesOf } from '../names';

export const messages: NamesOf<'messages'> = {
  shop: {
    tooPoor: '你的积分不够。',
    noCard: '未找到这张卡牌。',
    notForSale: '这张卡牌无法购买。',
    cardOwned: '你已经拥有这张卡牌。',
    allOwned: '你已拥有该稀有度的所有卡牌。',
    onlyOnTheSpot: '这个景点需要亲自到访。',
    stampOwned: '你已经拥有这枚数字印章。',
    visited: '你已经亲自到访过这个景点。',
    noStampsLeft: '你已达到本月 2 枚数字印章的上限。',
    noBooster: '未找到加成道具',
    boosterActive: '你已有正在生效的加成',
    tooPoorForBooster: '你的积分不够',
    noReward: '未找到这个奖励。',
    rewardOwned: '你已经拥有这个奖励。',
  },
  transfer: {
    signIn: '请先登录。',
    least: '每次至少赠送 50 积分。',
    most: '每次最多赠送 5000 积分。',
    toOneself: '不能给自己赠送积分。',
    nobody: '没有找到这位玩家。',
    limit: '今天已赠送 10 次，达到上限。',
    failed: '赠送失败。',
  },
  gains: {
    bonus: '奖励',
    group: '景点组',
    dailyChallenge: '每日挑战',
    visit: '已到访景点',
  },
  onboarding: [
    {
      title: '到访景点',
      subtitle: '探索遍布保加利亚的 219 个国家级、自然和旅游景点。亲自前往，用 GPS 打卡。',
      bullets: [
        { text: 'GPS 打卡：证明你到过那里' },
        { text: '每个景点都有独一无二的印章' },
        { text: '赢得经验值，提升等级' },
      ],
    },
    {
      title: '解锁英雄和故事',
      subtitle: '到访景点可解锁历史英雄、卡牌、文物和传说。',
      bullets: [
        { text: '24 位历史人物及其生平' },
        { text: '语音讲述和视频' },
        { text: '那个时代的音乐与诗歌' },
      ],
    },
    {
      title: '完成任务',
      subtitle: '沿着 12 条主题路线前行，例如“四月起义”或“列夫斯基之路”。',
      bullets: [
        { text: '铜牌、银牌和金牌' },
        { text: '完成后获得独特奖励' },
        { text: '透过相机观看历史场景和文物' },
      ],
    },
    {
      title: '神话与收藏',
      subtitle: '收集卡牌、3D 文物和徽章，发现保加利亚的神话与传说。',
      bullets: [{ text: '各个时代的英雄卡牌' }, { text: '成就徽章' }, { text: '怪物、魔法物品和神秘之地' }],
    },
    {
      title: '争当第一！',
      subtitle: '与其他旅行者较量，提升等级，让所有人看看你有多了解保加利亚。',
      bullets: [
        { text: '有奖励的月度排行榜' },
        { text: 'AI 向导：任何地方都可以问' },
        { text: '分享你的成就' },
      ],
    },
  ],
};
