import { StyleSheet, View } from 'react-native';

import { useNarration } from '@/components/myths/useNarration';
import { Icon } from '@/components/ui/Icon';
import { PressableOpacity } from '@/components/ui/PressableOpacity';
import { Text } from '@/components/ui/Text';
import { colors, withOpacity, radius, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

const WAVE_BAR_HEIGHTS = [5, 9, 14, 8, 18, 24, 15, 10, 20, 28, 22, 12, 17, 26, 19, 9, 14, 22, 12, 7, 11, 6];

type Props = {
  placeSlug: string;
  /** The Bulgarian text. */
  tale: string;
};

/** Starts and pauses the narration of a legend. Dark bars show how much of it was played. */
export function NarrationButton({ placeSlug, tale }: Props) {
  const { listenLegend, pauseAudio, resumeAudio } = useLanguageStore((state) => state.t.myths);
  const noAnswer = useLanguageStore((state) => state.t.common.noAnswer);
  const locale = useLanguageStore((state) => state.locale);
  const translatedTale = useTc()(tale);
  const spokenLocale = translatedTale === tale ? 'bg' : locale;
  const { isTelling, hasVoiceFailed, told, toggle } = useNarration(placeSlug, translatedTale, spokenLocale);
  const playTitle = told > 0 ? resumeAudio : listenLegend;
  return (
    <>
      <PressableOpacity onPress={toggle} testID="listen" style={styles.button}>
        <View style={styles.playIcon}>
          <Icon name={isTelling ? 'pause' : 'play-arrow'} size={30} color={colors.goldLight} />
        </View>
        <Text variant="strong" style={{ flexShrink: 1 }}>
          {isTelling ? pauseAudio : playTitle}
        </Text>
        <View style={styles.waveform} aria-hidden>
          {WAVE_BAR_HEIGHTS.map((height, index) => (
            <View
              key={index}
              style={[
                styles.bar,
                {
                  height,
                  backgroundColor:
                    index < told * WAVE_BAR_HEIGHTS.length ? colors.ink : withOpacity(colors.ink, 0.4),
                },
              ]}
            />
          ))}
        </View>
      </PressableOpacity>
      {hasVoiceFailed && (
        <Text variant="label" color={colors.cream} center accessibilityRole="alert">
          {noAnswer}
        </Text>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingHorizontal: 10,
    borderTopWidth: 1.5,
    borderTopColor: colors.goldLight,
    borderBottomWidth: 4,
    borderBottomColor: colors.goldEdge,
    borderRadius: radius.card,
    backgroundColor: colors.gold,
    overflow: 'hidden',
  },
  playIcon: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.ink,
  },
  waveform: {
    flex: 1,
    height: 30,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 2,
    overflow: 'hidden',
  },
  bar: { width: 3, borderRadius: 1.5 },
});
