import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { usePoemPlayer } from '@/components/heroes/usePoemPlayer';
import { Card } from '@/components/ui/Card';
import { Icon } from '@/components/ui/Icon';
import { Press } from '@/components/ui/Press';
import { RoundButton } from '@/components/ui/RoundButton';
import { Text } from '@/components/ui/Text';
import type { Poem } from '@/data/poems/catalogue';
import { formatDuration } from '@/rules/poems';
import { colors, fade, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

const WAVES = Array.from({ length: 24 }, (_, i) => Math.max(0, 8 + 10 * Math.sin(0.8 * i) + 4 * (i % 3)));

type Props = { poem: Poem; startsItself: boolean; isSilent: boolean };

/** Plays from the beginning, and stops. */
export function Player({ poem, startsItself, isSilent }: Props) {
  const { color, durationSec } = poem;
  const t = useLanguageStore((state) => state.t);
  const [position, setPosition] = useState({ at: 0, duration: 0 });
  const { now, start, stop } = usePoemPlayer(setPosition);
  const isPlaying = now.state === 'playing';

  const play = () => {
    setPosition({ at: 0, duration: 0 });
    void start(poem);
  };
  const begin = useEffectEvent(() => {
    if (startsItself) void start(poem);
  });
  useEffect(() => begin(), []);
  useEffect(() => {
    if (isSilent) stop();
  }, [isSilent, stop]);

  const length = position.duration || durationSec;
  const at = isPlaying ? position.at : 0;
  return (
    <Card style={styles.player} testID="player">
      {now.state === 'loading' ? (
        <View style={styles.play} accessibilityRole="progressbar">
          <ActivityIndicator size="large" color={color} />
        </View>
      ) : (
        <Press
          label={isPlaying ? t.poetry.stop : t.common.play}
          onPress={isPlaying ? stop : play}
          style={[styles.play, { backgroundColor: color }]}
          testID="play"
        >
          <Icon name={isPlaying ? 'pause' : 'play-arrow'} size={40} color={colors.white} />
        </Press>
      )}
      <View style={{ flex: 1, gap: 6 }}>
        <View style={styles.top}>
          <View style={styles.waves} aria-hidden>
            {WAVES.map((height, i) => (
              <View
                key={i}
                style={[
                  styles.wave,
                  {
                    height,
                    backgroundColor: isPlaying
                      ? fade(color, i % 2 ? 0.5 : 0.8)
                      : fade(colors.placeholder, 0.25),
                  },
                ]}
              />
            ))}
          </View>
          {isPlaying && (
            <RoundButton
              icon="stop"
              label={t.poetry.stop}
              color={color}
              ground={fade(color, 0.14)}
              onPress={stop}
            />
          )}
        </View>
        <View style={styles.track} aria-hidden>
          <View
            style={[styles.share, { width: `${Math.min(1, at / length) * 100}%`, backgroundColor: color }]}
          />
        </View>
        {now.state === 'failed' ? (
          <Text kind="label" color={colors.errorText} accessibilityRole="alert">
            {t.common.noAnswer}
          </Text>
        ) : (
          <View style={styles.times}>
            <Text kind="labelStrong" color={colors.text2} testID="position">
              {formatDuration(at)}
            </Text>
            <Text kind="labelStrong" color={colors.text2}>
              {formatDuration(Math.round(length))}
            </Text>
          </View>
        )}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  player: { flexDirection: 'row', alignItems: 'center', gap: space.l },
  play: { width: 72, height: 72, borderRadius: 36, alignItems: 'center', justifyContent: 'center' },
  top: { minHeight: 40, flexDirection: 'row', alignItems: 'flex-end', gap: space.m },
  waves: { flex: 1, height: 30, flexDirection: 'row', alignItems: 'flex-end', gap: 2 },
  wave: { flex: 1, borderRadius: 2 },
  track: { height: 6, borderRadius: 3, backgroundColor: colors.track },
  share: { height: 6, borderRadius: 3 },
  times: { flexDirection: 'row', justifyContent: 'space-between' },
});
