import { StyleSheet, View } from 'react-native';

import { NIGHT } from '@/components/myths/night';
import { Icon } from '@/components/ui/Icon';
import { Picture } from '@/components/ui/Picture';
import { Press } from '@/components/ui/Press';
import { Text } from '@/components/ui/Text';
import { NTO_MAIN_IMAGES } from '@/data/sites/media';
import { links } from '@/services/phone/links';
import { cdnImage } from '@/services/media';
import { VIDEOS_LINK } from '@/services/settings';
import { colors, fade, radius, space } from '@/theme';
import { useTc } from '@/translations/useTc';

/** Opens a search for videos about a legend, outside the app. */
export function FilmCard({ name, siteId }: { name: string; siteId: number }) {
  const title = useTc()(name);
  const open = () =>
    links
      .open(`${VIDEOS_LINK}/results?search_query=${encodeURIComponent(title)}`)
      .catch((error: unknown) => console.warn('Films:', error));
  return (
    <Press onPress={() => void open()} testID="film" style={styles.card}>
      <View style={styles.preview}>
        <Picture source={cdnImage(NTO_MAIN_IMAGES[siteId]!, 720)} style={StyleSheet.absoluteFill} />
        <View style={styles.playIcon}>
          <Icon name="play-arrow" size={44} color={colors.white} />
        </View>
      </View>
      <View style={styles.caption}>
        <Icon name="movie" size={20} color={NIGHT.gold} />
        <Text kind="subStrong" color={NIGHT.text} style={{ flex: 1 }}>
          {title}
        </Text>
      </View>
    </Press>
  );
}

const styles = StyleSheet.create({
  card: {
    borderWidth: 1,
    borderColor: NIGHT.edge,
    borderRadius: radius.card,
    backgroundColor: NIGHT.card,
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
    backgroundColor: fade(colors.ink, 0.6),
  },
  caption: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    paddingHorizontal: space.m,
  },
});
