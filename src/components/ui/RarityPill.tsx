import { StyleSheet, View } from 'react-native';

import { CARD_RARITY } from '@/data/cards/vocabulary';
import { RARITY_CONFIG } from '@/data/rarity';
import { fade, groundFor, radius, space } from '@/theme';
import { tc } from '@/translations/tc';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { Text } from './Text';

type Look = { labelBg: string; color: string };
const TABLES: Record<'badge' | 'card', { common: Look } & Record<string, Look | undefined>> = {
  badge: RARITY_CONFIG,
  card: CARD_RARITY,
};

type Props = {
  /** One that nobody knows counts as common. */
  rarity: string;
  kind?: 'badge' | 'card';
  /** On a tile or a picture, where it brings its own ground. */
  small?: boolean;
};

/** How rare a thing is, in its colour: cards have words of their own. The large one is made for dark grounds. */
export function RarityPill({ rarity, kind = 'badge', small }: Props) {
  const locale = useLanguageStore((state) => state.locale);
  const { labelBg, color } = TABLES[kind][rarity] ?? TABLES[kind].common;
  const word = tc(labelBg, locale);
  if (small) {
    return (
      <View style={[styles.small, { backgroundColor: groundFor(color), borderColor: color }]}>
        <Text kind="labelStrong" fixed color={color}>
          {word}
        </Text>
      </View>
    );
  }
  return (
    <View style={[styles.pill, { backgroundColor: fade(color, 0.125), borderColor: fade(color, 0.376) }]}>
      <View style={[styles.dot, { backgroundColor: color }]} />
      <Text kind="strong" color={color} style={styles.label}>
        {word.toLocaleUpperCase()}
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
