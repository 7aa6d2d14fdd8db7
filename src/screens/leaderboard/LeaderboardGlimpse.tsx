import { Image } from 'react-native';

import { Glimpse, spyglass } from '@/components/account/Glimpse';
import { useLanguageStore } from '@/translations/useLanguageStore';

/** Shown to guests in place of the leaderboard. */
export function LeaderboardGlimpse() {
  const t = useLanguageStore((state) => state.t.leaderboard);
  return (
    <Glimpse name={t.title} line={t.rewardsTitle}>
      <Image source={require('../../../assets/images/summits.webp')} style={spyglass} />
    </Glimpse>
  );
}
