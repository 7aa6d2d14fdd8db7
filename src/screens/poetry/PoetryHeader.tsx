import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { EmbroideryStrip } from '@/components/ui/EmbroideryStrip';
import { BackButton } from '@/components/ui/ScreenHeader';
import { CountBadge } from '@/components/ui/Chip';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import { SCREEN_PICTURES } from '@/data/media';
import { POEMS } from '@/data/poems/catalogue';
import { POEMS_BY_AUTHOR } from '@/rules/poems';
import { cdnImage } from '@/services/media';
import { colors, withOpacity, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

/** After this scroll distance the title is out of view. */
export const POETRY_HEADER_HEIGHT = 260;

/** A picture whose lower edge looks carved, and below it the title and the counts. */
export function PoetryHeader({ unlocked }: { unlocked: number }) {
  const { top } = useSafeAreaInsets();
  const width = Math.min(useWindowDimensions().width, 520);
  const t = useLanguageStore((state) => state.t.poetry);
  const visiblePictureHeight = Math.round(width * 0.56);
  return (
    <View>
      <View style={[styles.head, { paddingTop: visiblePictureHeight }]}>
        <Picture
          source={cdnImage(SCREEN_PICTURES.poetry, 720)}
          style={[styles.picture, { height: width * 0.66 }]}
        />
        <Image
          source={require('../../../assets/images/cut-edge.webp')}
          resizeMode="stretch"
          style={[styles.carvedEdge, { top: visiblePictureHeight - 72 }]}
        />
        <View style={styles.title}>
          <Text variant="display" center color={colors.paper}>
            {t.title}
          </Text>
          <Text variant="sub" center color={colors.cream2}>
            {t.subtitle}
          </Text>
          <View style={styles.counts}>
            <CountBadge icon="lock-open" text={`${unlocked} / ${POEMS.length} ${t.unlocked}`} />
            <CountBadge icon="person" text={`${POEMS_BY_AUTHOR.size} ${t.authors}`} />
          </View>
        </View>
        <View style={[styles.backButton, { top: top + space.s }]}>
          <BackButton />
        </View>
      </View>
      <EmbroideryStrip />
    </View>
  );
}

const styles = StyleSheet.create({
  head: { backgroundColor: colors.ink, overflow: 'hidden' },
  picture: { position: 'absolute', top: 0, left: 0, width: '100%' },
  carvedEdge: { position: 'absolute', left: 0, width: '100%', height: 200 },
  title: { alignItems: 'center', gap: space.xs, paddingHorizontal: space.l, paddingBottom: space.l },
  counts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: space.s,
    marginTop: space.s,
  },
  backButton: {
    position: 'absolute',
    left: space.m,
    borderRadius: 20,
    backgroundColor: withOpacity(colors.ink, 0.72),
  },
});
