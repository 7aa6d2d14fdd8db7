import { StyleSheet, View } from 'react-native';

import { MYTH_COLORS } from '@/components/myths/mythColors';
import { Icon } from '@/components/ui/Icon';
import { Picture } from '@/components/ui/Picture';
import { PressableOpacity } from '@/components/ui/PressableOpacity';
import { Text } from '@/components/ui/Text';
import { NTO_MAIN_IMAGES } from '@/data/sites/media';
import { externalLinks } from '@/services/phone/externalLinks';
import { cdnImage } from '@/services/media';
import { VIDEOS_LINK } from '@/services/settings';
import { colors, withOpacity, radius, space } from '@/theme';
import { useTc } from '@/translations/useTc';

/** Opens a search for videos about a legend, outside the app. */
export function VideoSearchCard({ name, siteId }: { name: string; siteId: number }) {
  const title = useTc()(name);
  const open = () =>
    externalLinks
      .open(`${VIDEOS_LINK}/results?search_query=${encodeURIComponent(title)}`)
      .catch((error: unknown) => console.warn('Films:', error));
  return (
    <PressableOpacity onPress={() => void open()} testID="film" style={styles.card}>
      <View style={styles.preview}>
        <Picture source={cdnImage(NTO_MAIN_IMAGES[siteId]!, 720)} style={StyleSheet.absoluteFill} />
        <View style={styles.playIcon}>
          <Icon name="play-arrow" size={44} color={colors.white} />
        </View>
      </View>
      <View style={styles.caption}>
        <Icon name="movie" size={20} color={MYTH_COLORS.gold} />
        <Text variant="subStrong" color={MYTH_COLORS.text} style={{ flex: 1 }}>
          {title}
        </Text>
      </View>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  card: {
    borderWidth: 1,
    borderColor: MYTH_COLORS.edge,
    borderRadius: radius.card,
    backgroundColor: MYTH_COLORS.card,
    overflow: 'hidden',
  },
  preview: { aspectRatio: 16 / 9, alignItems: 'center', justifyContent: 'center' },
  playIcon: {
    width: 64,
    height: 64,
    borderRadius: 32,
    borderWidth: 2,
    borderColor: colors.white,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: withOpacity(colors.ink, 0.6),
  },
  caption: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    paddingHorizontal: space.m,
  },
});
