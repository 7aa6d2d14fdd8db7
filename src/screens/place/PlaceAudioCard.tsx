import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/ui/Button';
import { Card } from '@/components/ui/Card';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import type { useTTS } from '@/components/ui/useTTS';
import type { PlaceDetail } from '@/data/places/details';
import { colors, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

import { getPlaceHeroPortrait } from './getPlaceHeroPortrait';

type Props = Pick<ReturnType<typeof useTTS>, 'speak' | 'speakingId'> & { place: PlaceDetail };

const SPEECH_ID = 'description';

/** Reads the description of the place aloud, beside the portrait of its hero. */
export function PlaceAudioCard({ place, speak, speakingId }: Props) {
  const t = useLanguageStore((state) => state.t);
  const tc = useTc();
  const isSpeaking = speakingId === SPEECH_ID;
  return (
    <Card variant="dark" style={{ padding: space.l, gap: space.l }}>
      <View style={styles.row}>
        <Picture source={getPlaceHeroPortrait(place.hero)} style={styles.portrait} />
        <View style={{ flex: 1, gap: space.m }}>
          <Text variant="title" color={colors.cream}>
            {`${tc(place.title[0])}\n`}
            <Text variant="title" color={colors.goldLight} accessibilityRole={undefined}>
              {tc(place.title[1])}
            </Text>
          </Text>
          {isSpeaking ? <SpeechProgress /> : <SoundWave goldBars={BAR_HEIGHTS.length} />}
        </View>
      </View>
      <Button
        icon={isSpeaking ? 'stop' : 'play-arrow'}
        title={isSpeaking ? t.poetry.stop : t.place.listen}
        onPress={() => void speak(place.description_bg, SPEECH_ID)}
        testID="place-voice"
      />
    </Card>
  );
}

const BAR_HEIGHTS = [
  8, 14, 22, 12, 28, 18, 34, 24, 12, 30, 20, 36, 16, 26, 10, 22, 32, 14, 24, 18, 28, 10, 16, 8,
];
const BAR_INTERVAL_MS = 600;

/** While the text is read, the bars turn gold one after the other. */
function SpeechProgress() {
  const [goldBars, setGoldBars] = useState(0);
  useEffect(() => {
    const timer = setInterval(() => setGoldBars((count) => count + 1), BAR_INTERVAL_MS);
    return () => clearInterval(timer);
  }, []);
  return <SoundWave goldBars={goldBars} />;
}

const SoundWave = ({ goldBars }: { goldBars: number }) => (
  <View style={styles.wave} aria-hidden>
    {BAR_HEIGHTS.map((height, index) => (
      <View key={index} style={[styles.bar, { height }, index >= goldBars && styles.brownBar]} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  portrait: {
    width: 116,
    height: 116,
    borderRadius: 58,
    borderWidth: 3,
    borderColor: colors.gold,
    overflow: 'hidden',
  },
  wave: { height: 36, flexDirection: 'row', alignItems: 'center', gap: 3, overflow: 'hidden' },
  bar: { width: 4, borderRadius: 2, backgroundColor: colors.gold },
  brownBar: { backgroundColor: '#7A5B4C' },
});
