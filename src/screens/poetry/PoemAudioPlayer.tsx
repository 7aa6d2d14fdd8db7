import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { usePoemPlayer } from '@/components/heroes/usePoemPlayer';
import { Card } from '@/components/ui/Card';
import { Icon } from '@/components/ui/Icon';
import { PressableOpacity } from '@/components/ui/PressableOpacity';
import { IconButton } from '@/components/ui/IconButton';
import { Text } from '@/components/ui/Text';
import type { Poem } from '@/data/poems/catalogue';
import { formatDuration } from '@/rules/poems';
import { colors, withOpacity, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

/** A decoration: the bars do not follow the sound. */
const WAVE_BAR_HEIGHTS = Array.from({ length: 24 }, (_, index) =>
  Math.max(0, 8 + 10 * Math.sin(0.8 * index) + 4 * (index % 3)),
);

type Props = { poem: Poem; autoPlay: boolean; isStopped: boolean };

/** Plays a recording. After a stop it plays from the beginning again. */
export function PoemAudioPlayer({ poem, autoPlay, isStopped }: Props) {
  const { color, durationSec } = poem;
  const t = useLanguageStore((state) => state.t);
  const [position, setPosition] = useState({ at: 0, duration: 0 });
  const { now, start, stop } = usePoemPlayer(setPosition);
  const isPlaying = now.state === 'playing';

  const play = () => {
    setPosition({ at: 0, duration: 0 });
    void start(poem);
  };
  const startOnMount = useEffectEvent(() => {
    if (autoPlay) void start(poem);
  });
  useEffect(() => startOnMount(), []);
  useEffect(() => {
    if (isStopped) stop();
  }, [isStopped, stop]);

  const duration = position.duration || durationSec;
  const playedSeconds = isPlaying ? position.at : 0;
  const playedShare = Math.min(1, playedSeconds / duration);
  return (
    <Card style={styles.player} testID="player">
      {now.state === 'loading' ? (
        <View style={styles.playButton} accessibilityRole="progressbar">
          <ActivityIndicator size="large" color={color} />
        </View>
      ) : (
        <PressableOpacity
          label={isPlaying ? t.poetry.stop : t.common.play}
          onPress={isPlaying ? stop : play}
          style={[styles.playButton, { backgroundColor: color }]}
          testID="play"
        >
          <Icon name={isPlaying ? 'pause' : 'play-arrow'} size={40} color={colors.white} />
        </PressableOpacity>
      )}
      <View style={{ flex: 1, gap: 6 }}>
        <View style={styles.topRow}>
          <View style={styles.waves} aria-hidden>
            {WAVE_BAR_HEIGHTS.map((height, index) => (
              <View
                key={index}
                style={[
                  styles.wave,
                  {
                    height,
                    backgroundColor: isPlaying
                      ? withOpacity(color, index % 2 ? 0.5 : 0.8)
                      : withOpacity(colors.placeholder, 0.25),
                  },
                ]}
              />
            ))}
          </View>
          {isPlaying && (
            <IconButton
              icon="stop"
              label={t.poetry.stop}
              color={color}
              backgroundColor={withOpacity(color, 0.14)}
              onPress={stop}
            />
          )}
        </View>
        <View style={styles.progressTrack} aria-hidden>
          <View style={[styles.progressBar, { width: `${playedShare * 100}%`, backgroundColor: color }]} />
        </View>
        {now.state === 'failed' ? (
          <Text variant="label" color={colors.errorText} accessibilityRole="alert">
            {t.common.noAnswer}
          </Text>
        ) : (
          <View style={styles.times}>
            <Text variant="labelStrong" color={colors.text2} testID="position">
              {formatDuration(playedSeconds)}
            </Text>
            <Text variant="labelStrong" color={colors.text2}>
              {formatDuration(Math.round(duration))}
            </Text>
          </View>
        )}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  player: { flexDirection: 'row', alignItems: 'center', gap: space.l },
  playButton: { width: 72, height: 72, borderRadius: 36, alignItems: 'center', justifyContent: 'center' },
  topRow: { minHeight: 40, flexDirection: 'row', alignItems: 'flex-end', gap: space.m },
  waves: { flex: 1, height: 30, flexDirection: 'row', alignItems: 'flex-end', gap: 2 },
  wave: { flex: 1, borderRadius: 2 },
  progressTrack: { height: 6, borderRadius: 3, backgroundColor: colors.track },
  progressBar: { height: 6, borderRadius: 3 },
  times: { flexDirection: 'row', justifyContent: 'space-between' },
});
