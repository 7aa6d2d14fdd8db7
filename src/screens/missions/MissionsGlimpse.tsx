import { StyleSheet, View } from 'react-native';

import { Glimpse } from '@/components/account/Glimpse';
import { Picture } from '@/components/ui/Picture';
import { MEDAL_IMAGES } from '@/data/badges/images';
import { ROUTE_HEADS } from '@/data/routes/heads';
import { MEDAL_TIERS } from '@/rules/medals';
import { cdnImage } from '@/services/media';
import { useLanguageStore } from '@/translations/useLanguageStore';

/** What guests see instead of the missions: the three medals of every route. */
export function MissionsGlimpse() {
  const t = useLanguageStore((state) => state.t.missions);
  return (
    <Glimpse name={`${ROUTE_HEADS.length} ${t.routeCount}`} line={t.subtitle}>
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
    </Glimpse>
  );
}

const styles = StyleSheet.create({
  medals: { flexDirection: 'row', alignItems: 'flex-end' },
  medal: { width: 88, height: 88 },
  best: { width: 124, height: 124 },
});
