/** Bundled with the app, because check-ins often happen without a network. */
export const REWARD_PICTURES = {
  artifact: require('../../../assets/images/rewards/artifact.webp') as number,
  hero: require('../../../assets/images/rewards/hero.webp') as number,
  card: require('../../../assets/images/rewards/card.webp') as number,
  badge: require('../../../assets/images/rewards/badge.webp') as number,
  poem: require('../../../assets/images/rewards/poem.webp') as number,
  song: require('../../../assets/images/rewards/song.webp') as number,
  mission: require('../../../assets/images/rewards/mission.webp') as number,
};
