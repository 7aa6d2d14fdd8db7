import { StyleSheet, View } from 'react-native';

import { alertWithSite } from '@/components/site/alertWithSite';
import { Card } from '@/components/ui/Card';
import { IconWithBackground } from '@/components/ui/IconWithBackground';
import { Icon } from '@/components/ui/Icon';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import type { Poem } from '@/data/poems/catalogue';
import { MUSIC_VIDEOS } from '@/data/poems/media';
import { findSongSite, formatDuration, SONGS } from '@/rules/poems';
import { externalLinks } from '@/services/phone/externalLinks';
import { cdnImage } from '@/services/media';
import { colors, withOpacity, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

import { PoetrySectionTitle } from './PoetrySectionTitle';
import { useUnlockHint } from './useUnlockHint';

type Props = { songIds: ReadonlySet<string>; onPlay: (song: Poem) => void };

/** The songs that players win at check-ins, and music videos outside the app. */
export function SongsAndVideos({ songIds, onPlay }: Props) {
  const t = useLanguageStore((state) => state.t.poetry);
  return (
    <>
      <PoetrySectionTitle icon="library-music" title={t.musicTitle} text={t.musicSubtitle} />
      <Text variant="label" center color={colors.text2} style={{ fontStyle: 'italic' }}>
        {t.musicRights}
      </Text>
      {SONGS.map((song) => (
        <Song key={song.id} song={song} isWon={songIds.has(song.id)} onPlay={() => onPlay(song)} />
      ))}
      {MUSIC_VIDEOS.map((video) => (
        <Video key={video.link} {...video} />
      ))}
    </>
  );
}

function Song({ song, isWon, onPlay }: { song: Poem; isWon: boolean; onPlay: () => void }) {
  const t = useLanguageStore((state) => state.t.poetry);
  const tc = useTc();
  const siteId = findSongSite(song.id);
  const hint = useUnlockHint(siteId) ?? t.songUnlockHint;
  return (
    <Card
      onPress={isWon ? onPlay : () => alertWithSite(`🔒 ${tc(song.titleBg)}`, hint, siteId)}
      style={[styles.song, !isWon && { opacity: 0.5 }]}
      testID={`song-${song.id}`}
    >
      {[0, 1, 2, 3, 4].map((line) => (
        <View key={line} style={[styles.staveLine, { top: 14 + line * 10 }]} aria-hidden />
      ))}
      <IconWithBackground
        icon={isWon ? 'music-note' : 'lock'}
        color={colors.white}
        backgroundColor={isWon ? song.color : colors.placeholder}
      />
      <View style={{ flex: 1, paddingVertical: space.xs }}>
        <Text variant="name" numberOfLines={1}>
          {tc(song.titleBg)}
        </Text>
        <Text variant="label" color={colors.text2} numberOfLines={1}>
          {tc(song.authorBg) || t.folkSong}
        </Text>
      </View>
      {song.durationSec > 0 && (
        <Text variant="rowNumber" color={colors.text2} style={styles.time}>
          {formatDuration(song.durationSec)}
        </Text>
      )}
    </Card>
  );
}

function Video({ titleBg, link, image }: (typeof MUSIC_VIDEOS)[number]) {
  const title = useTc()(titleBg);
  return (
    <Card
      onPress={() => void externalLinks.open(link).catch(() => undefined)}
      label={title}
      style={styles.video}
      testID="music-video"
    >
      <View style={{ aspectRatio: 16 / 9 }}>
        <Picture source={cdnImage(image, 720)} style={StyleSheet.absoluteFill} />
        <View style={[StyleSheet.absoluteFill, styles.overlay]}>
          <Icon name="play-circle-filled" size={72} color={colors.cream} />
        </View>
      </View>
      <View style={styles.caption}>
        <Icon name="play-arrow" size={24} />
        <Text variant="name">{title}</Text>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  song: {
    marginTop: 10,
    minHeight: 70,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingVertical: 0,
    overflow: 'hidden',
  },
  staveLine: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: 1,
    backgroundColor: withOpacity(colors.line, 0.7),
  },
  time: { paddingHorizontal: 6, backgroundColor: colors.paper },
  video: { marginTop: space.m, padding: 0, overflow: 'hidden' },
  overlay: { alignItems: 'center', justifyContent: 'center', backgroundColor: withOpacity(colors.ink, 0.35) },
  caption: { flexDirection: 'row', alignItems: 'center', gap: 6, padding: space.m },
});
