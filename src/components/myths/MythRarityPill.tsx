import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/ui/Icon';
import { Text } from '@/components/ui/Text';
import type { CardRarity } from '@/data/cards/cardAttributes';
import { withOpacity, getReadableBackground, radius, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { MYTH_RARITY_COLORS, getRarityName } from './mythColors';

/** The rarity of a myth, for the banner of its page. */
export function MythRarityPill({ rarity, centred }: { rarity: CardRarity; centred?: boolean }) {
  const t = useLanguageStore((state) => state.t);
  const locale = useLanguageStore((state) => state.locale);
  const color = MYTH_RARITY_COLORS[rarity];
  return (
    <View
      style={[
        styles.pill,
        centred && { alignSelf: 'center' },
        { borderColor: color, backgroundColor: withOpacity(getReadableBackground(color), 0.85) },
      ]}
    >
      <Icon name="auto-awesome" size={16} color={color} />
      <Text variant="labelStrong" color={color} style={{ letterSpacing: 1 }}>
        {getRarityName(rarity, t).toLocaleUpperCase(locale)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: space.m,
    paddingVertical: 5,
    borderWidth: 1.5,
    borderRadius: radius.round,
  },
});
