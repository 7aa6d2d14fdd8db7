import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/ui/Card';
import { Picture } from '@/components/ui/Picture';
import { PostageStampFrame } from '@/components/ui/PostageStampFrame';
import { Text } from '@/components/ui/Text';
import type { PlaceDetail } from '@/data/places/details';
import { cdnImage } from '@/services/media';
import { colors, space } from '@/theme';
import { fillPlaceholders } from '@/translations/fillPlaceholders';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

import { getPlaceHeroPortrait } from './getPlaceHeroPortrait';
import { TitleInBrackets } from './titles';

const STAMP_ROTATIONS = ['-4deg', '2deg', '5deg'];

/** The hero stamps that can be collected at the place, and the badge for them. */
export function HeroStampsCard({ place }: { place: PlaceDetail }) {
  const t = useLanguageStore((state) => state.t.place);
  const tc = useTc();
  return (
    <Card variant="dark" style={[styles.card, { alignItems: 'center' }]}>
      <TitleInBrackets onDark text={t.collectStamps} />
      <View style={styles.stamps}>
        {place.stamps.map(({ slug, name }, index) => (
          <View
            key={slug}
            style={{ transform: [{ rotate: STAMP_ROTATIONS[index % STAMP_ROTATIONS.length]! }] }}
          >
            <PostageStampFrame style={styles.stamp}>
              <Picture source={getPlaceHeroPortrait(slug)} style={styles.face} />
              <Text variant="labelStrong" center fixedFontSize>
                {tc(name)}
              </Text>
            </PostageStampFrame>
          </View>
        ))}
      </View>
      <Picture
        source={cdnImage('assets/images/badge-revolutionary.webp', 320)}
        fit="contain"
        style={{ width: 104, height: 104 }}
      />
      <Text variant="name" color={colors.goldLight} center>
        {fillPlaceholders(t.unlockBadge, { name: tc(place.badge) })}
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
