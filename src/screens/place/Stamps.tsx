import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/ui/Card';
import { Picture } from '@/components/ui/Picture';
import { PostageStamp } from '@/components/ui/PostageStamp';
import { Text } from '@/components/ui/Text';
import type { PlaceDetail } from '@/data/places/details';
import { cdnImage } from '@/services/media';
import { colors, space } from '@/theme';
import { fill } from '@/translations/fill';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

import { portrait } from './portrait';
import { Framed } from './titles';

const STAMP_ROTATIONS = ['-4deg', '2deg', '5deg'];

/** The hero stamps that can be collected at the place, and the badge for them. */
export function Stamps({ place }: { place: PlaceDetail }) {
  const t = useLanguageStore((state) => state.t.place);
  const tc = useTc();
  return (
    <Card look="dark" style={[styles.card, { alignItems: 'center' }]}>
      <Framed onOak text={t.collectStamps} />
      <View style={styles.stamps}>
        {place.stamps.map(({ slug, name }, index) => (
          <View
            key={slug}
            style={{ transform: [{ rotate: STAMP_ROTATIONS[index % STAMP_ROTATIONS.length]! }] }}
          >
            <PostageStamp style={styles.stamp}>
              <Picture source={portrait(slug)} style={styles.face} />
              <Text kind="labelStrong" center fixed>
                {tc(name)}
              </Text>
            </PostageStamp>
          </View>
        ))}
      </View>
      <Picture
        source={cdnImage('assets/images/badge-revolutionary.webp', 320)}
        fit="contain"
        style={{ width: 104, height: 104 }}
      />
      <Text kind="name" color={colors.goldLight} center>
        {fill(t.unlockBadge, { name: tc(place.badge) })}
      </Text>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: space.l, gap: space.m },
  stamps: { flexDirection: 'row', gap: space.m, marginVertical: space.s },
  stamp: { padding: space.s, gap: space.xs },
  face: { width: 72, height: 84 },
});
