import { StyleSheet, View } from 'react-native';

import { useNarration } from '@/components/myths/useNarration';
import { Icon } from '@/components/ui/Icon';
import { Press } from '@/components/ui/Press';
import { Text } from '@/components/ui/Text';
import { colors, fade, radius, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

const WAVE = [5, 9, 14, 8, 18, 24, 15, 10, 20, 28, 22, 12, 17, 26, 19, 9, 14, 22, 12, 7, 11, 6];

type Props = {
  placeSlug: string;
  /** In Bulgarian, as all tales are written. */
  tale: string;
};

/** What has been told turns to ink. */
export function ListenButton({ placeSlug, tale }: Props) {
  const { listenLegend, pauseAudio, resumeAudio } = useLanguageStore((state) => state.t.myths);
  const locale = useLanguageStore((state) => state.locale);
  const shown = useTc()(tale);
  const { isTelling, told, toggle } = useNarration(placeSlug, shown, shown === tale ? 'bg' : locale);
  return (
    <Press onPress={toggle} testID="listen" style={styles.button}>
      <View style={styles.disc}>
        <Icon name={isTelling ? 'pause' : 'play-arrow'} size={30} color={colors.goldLight} />
      </View>
      <Text kind="strong" style={{ flexShrink: 1 }}>
        {isTelling ? pauseAudio : told > 0 ? resumeAudio : listenLegend}
      </Text>
      <View style={styles.wave} aria-hidden>
        {WAVE.map((height, index) => (
          <View
            key={index}
            style={[
              styles.bar,
              { height, backgroundColor: index < told * WAVE.length ? colors.ink : fade(colors.ink, 0.4) },
            ]}
          />
        ))}
      </View>
    </Press>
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
  disc: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.ink,
  },
  wave: {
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
