import { StyleSheet, View } from 'react-native';

import { GuestPreview } from '@/components/account/GuestPreview';
import { Picture } from '@/components/ui/Picture';
import { MEDAL_IMAGES } from '@/data/badges/images';
import { ROUTE_SUMMARIES } from '@/data/routes/summaries';
import { MEDAL_TIERS } from '@/rules/medals';
import { cdnImage } from '@/services/media';
import { useLanguageStore } from '@/translations/useLanguageStore';

/** What guests see instead of the missions: the three medals of every route. */
export function MissionsGuestPreview() {
  const t = useLanguageStore((state) => state.t.missions);
  return (
    <GuestPreview name={`${ROUTE_SUMMARIES.length} ${t.routeCount}`} subtitle={t.subtitle}>
      <View style={styles.medals}>
        {MEDAL_TIERS.map((tier) => (
          <Picture
            key={tier}
            source={cdnImage(MEDAL_IMAGES[tier], 160)}
            fit="contain"
            style={[styles.medal, tier === 'gold' && styles.best]}
          />
        ))}
      </View>
    </GuestPreview>
  );
}

const styles = StyleSheet.create({
  medals: { flexDirection: 'row', alignItems: 'flex-end' },
  medal: { width: 88, height: 88 },
  best: { width: 124, height: 124 },
});
