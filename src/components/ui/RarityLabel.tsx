import { StyleSheet, View } from 'react-native';

import { CARD_RARITY } from '@/data/cards/cardAttributes';
import { RARITY_CONFIG } from '@/data/rarity';
import { withOpacity, getReadableBackground, radius, space } from '@/theme';
import { tc } from '@/translations/tc';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { Text } from './Text';

type RarityStyle = { labelBg: string; color: string };
type RarityStyles = { common: RarityStyle } & Record<string, RarityStyle | undefined>;

const STYLES: Record<'badge' | 'card', RarityStyles> = {
  badge: RARITY_CONFIG,
  card: CARD_RARITY,
};

type Props = {
  /** An unknown rarity is shown as common. */
  rarity: string;
  /** Cards and badges have different names for the same rarity. */
  kind?: 'badge' | 'card';
  /** For tiles and pictures. The large label is made for dark backgrounds. */
  small?: boolean;
};

/** A label with the name of a rarity, in the color of that rarity. */
export function RarityLabel({ rarity, kind = 'badge', small }: Props) {
  const locale = useLanguageStore((state) => state.locale);
  const { labelBg, color } = STYLES[kind][rarity] ?? STYLES[kind].common;
  const name = tc(labelBg, locale);
  if (small) {
    return (
      <View style={[styles.small, { backgroundColor: getReadableBackground(color), borderColor: color }]}>
        <Text variant="labelStrong" fixedFontSize color={color}>
          {name}
        </Text>
      </View>
    );
  }
  return (
    <View
      style={[
        styles.pill,
        { backgroundColor: withOpacity(color, 0.125), borderColor: withOpacity(color, 0.376) },
      ]}
    >
      <View style={[styles.dot, { backgroundColor: color }]} />
      <Text variant="strong" color={color} style={styles.label}>
        {name.toLocaleUpperCase(locale)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    paddingHorizontal: space.l,
    paddingVertical: space.s,
    borderWidth: 1.5,
    borderRadius: radius.round,
  },
  dot: { width: 10, height: 10, borderRadius: 5 },
  label: { letterSpacing: 1 },
  small: {
    alignSelf: 'center',
    paddingHorizontal: space.s,
    paddingVertical: 2,
    borderWidth: 1,
    borderRadius: radius.round,
  },
});
