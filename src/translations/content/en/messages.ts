import type { NamesOf } from '../names';

export const messages: NamesOf<'messages'> = {
  shop: {
    tooPoor: "You don't have enough points.",
    noCard: "The card wasn't found.",
    notForSale: "This card isn't for sale.",
    cardOwned: 'You already own this card.',
    allOwned: 'You already own every card of this rarity.',
    onlyOnTheSpot: 'This site has to be visited in person.',
    stampOwned: 'You already own this digital stamp.',
    visited: 'You have already visited this site in person.',
    noStampsLeft: 'You have reached the limit of 2 digital stamps for this month.',
    noBooster: "The booster wasn't found",
    boosterActive: 'You already have an active booster',
    tooPoorForBooster: "You don't have enough points",
    noReward: "The reward wasn't found.",
    rewardOwned: 'You already own this reward.',
  },
  transfer: {
    signIn: 'You need to be signed in.',
    least: 'You can send 50 points or more.',
    most: 'You can send up to 5,000 points at a time.',
    toOneself: "You can't send points to yourself.",
    nobody: "This player wasn't found.",
    limit: "You have sent points 10 times today. That's the limit.",
    failed: "The points couldn't be sent.",
  },
  gains: {
    bonus: 'Bonus',
    group: 'Group',
    dailyChallenge: 'Daily challenge',
    visit: 'Site visited',
  },
  onboarding: [
    {
      title: 'Visit a site',
      subtitle:
        'Discover 219 national, natural and tourist sites all over Bulgaria. Go there and check in by GPS.',
      bullets: [
        { text: 'GPS check-in: proof that you were there' },
        { text: 'A stamp of its own for every site' },
        { text: 'Earn experience points and rise in level' },
      ],
    },
    {
      title: 'Unlock heroes and stories',
      subtitle: 'Visits unlock heroes of history, cards, artifacts and legends.',
      bullets: [
        { text: '24 figures of history with their lives' },
        { text: 'Narration and videos' },
        { text: 'Music and poetry of the time' },
      ],
    },
    {
      title: 'Complete missions',
      subtitle: 'Follow 12 themed routes such as "The April Uprising" or "The Path of Levski."',
      bullets: [
        { text: 'Bronze, silver and gold medals' },
        { text: 'Unique rewards at the end' },
        { text: 'See scenes of history and artifacts through your camera' },
      ],
    },
    {
      title: 'Myths and collections',
      subtitle: 'Collect cards, 3D artifacts and badges, and discover Bulgarian myths and legends.',
      bullets: [
        { text: 'Hero cards from every age' },
        { text: 'Badges for achievements' },
        { text: 'Monsters, magic items and mystical places' },
      ],
    },
    {
      title: 'Be the first!',
      subtitle:
        'Compete with other travelers, rise in level and show everybody how much you know about Bulgaria.',
      bullets: [
        { text: 'A monthly leaderboard with prizes' },
        { text: 'AI Guide: ask about any place' },
        { text: 'Share your achievements' },
      ],
    },
  ],
};
