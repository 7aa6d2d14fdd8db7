import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import { MEDAL_IMAGES } from '@/data/badges/images';
import { ROUTE_HEADS } from '@/data/routes/heads';
import { MEDAL_TIERS } from '@/rules/medals';
import { cdnImage } from '@/services/media';
import { colors, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

/** What waits for a guest: three medals on each of the routes. */
export function MissionsGlimpse() {
  const t = useLanguageStore((state) => state.t.missions);
  return (
    <View style={styles.glimpse}>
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
      <Text kind="name" color={colors.goldLight} center>
        {`${ROUTE_HEADS.length} ${t.routeCount}`}
      </Text>
      <Text kind="sub" color={colors.cream2} center>
        {t.subtitle}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  glimpse: { alignItems: 'center' },
  medals: { flexDirection: 'row', alignItems: 'flex-end', marginBottom: space.s },
  medal: { width: 72, height: 72 },
  best: { width: 96, height: 96 },
});
