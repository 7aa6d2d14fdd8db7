import { Image } from 'react-native';

import { GuestPreview, roundPreviewStyle } from '@/components/account/GuestPreview';
import { useLanguageStore } from '@/translations/useLanguageStore';

/** Shown to guests in place of the leaderboard. */
export function LeaderboardPreview() {
  const t = useLanguageStore((state) => state.t.leaderboard);
  return (
    <GuestPreview name={t.title} subtitle={t.rewardsTitle}>
      <Image source={require('../../../assets/images/summits.webp')} style={roundPreviewStyle} />
    </GuestPreview>
  );
}
