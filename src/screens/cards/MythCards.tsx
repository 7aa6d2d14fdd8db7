import { StyleSheet, View } from 'react-native';

import { CARD_TILE_SIZE } from '@/components/cards/cardSizes';
import { IconWithBackground } from '@/components/ui/IconWithBackground';
import { Icon } from '@/components/ui/Icon';
import { Picture } from '@/components/ui/Picture';
import { PressableOpacity } from '@/components/ui/PressableOpacity';
import { Text } from '@/components/ui/Text';
import { MYTH_CARDS, type MythCard } from '@/data/myths/cards';
import { MYTH_CARD_BACK_IMAGE } from '@/data/myths/media';
import { cdnImage } from '@/services/media';
import { MYTH_CARD_XP, useMythCardStore } from '@/stores/useMythCardStore';
import { colors, withOpacity, radius, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

const CARD_BACK = cdnImage(MYTH_CARD_BACK_IMAGE, 320);

/** The cards in pairs: each pair is a row of the list. */
export const MYTH_CARD_ROWS = Array.from({ length: Math.ceil(MYTH_CARDS.length / 2) }, (_, row) =>
  MYTH_CARDS.slice(2 * row, 2 * row + 2),
);

export function MythCardsHeading() {
  const t = useLanguageStore((state) => state.t.cards);
  return (
    <View style={[styles.panel, styles.head]}>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: space.s }}>
        <Icon name="auto-fix-high" size={24} color={colors.gold} />
        <Text variant="heading" color={colors.myth.title} style={{ flex: 1 }}>
          {t.mythicTitle}
        </Text>
      </View>
      <Text variant="sub" color={colors.myth.text}>
        {t.mythicDesc}
      </Text>
    </View>
  );
}

type RowProps = { cards: readonly MythCard[]; isLast: boolean; onPress: (card: MythCard) => void };

export function MythCardRow({ cards, isLast, onPress }: RowProps) {
  return (
    <View style={[styles.panel, styles.row, isLast && styles.foot]}>
      {cards.map((card) => (
        <MythTile key={card.id} card={card} onPress={onPress} />
      ))}
    </View>
  );
}

function MythTile({ card, onPress }: { card: MythCard; onPress: (card: MythCard) => void }) {
  const t = useLanguageStore((state) => state.t.cards);
  const tc = useTc();
  const isTurned = useMythCardStore((state) => state.flippedIds.has(card.id));
  const { image } = card;
  if (!image) {
    return (
      <View style={styles.tile}>
        <Picture source={CARD_BACK} style={styles.picture} />
        <View style={styles.soon}>
          <IconWithBackground
            icon="nights-stay"
            size={44}
            color={MOON}
            backgroundColor={withOpacity(MOON, 0.14)}
          />
          <Text variant="labelStrong" fixedFontSize center color={MOON}>
            {t.mythicComingSoon}
          </Text>
        </View>
      </View>
    );
  }
  return (
    <PressableOpacity
      label={tc(card.name)}
      onPress={() => onPress(card)}
      testID={card.id}
      style={[styles.tile, isTurned && styles.turned]}
    >
      <View style={styles.clip}>
        <Picture source={cdnImage(image, 320)} style={styles.picture} />
      </View>
      {!isTurned && (
        <View style={styles.prize}>
          <Text variant="labelStrong" fixedFontSize>
            {`+${MYTH_CARD_XP} XP`}
          </Text>
        </View>
      )}
    </PressableOpacity>
  );
}

const VIOLET = '#7B1FA2';
const MOON = '#E9DDF7';
const NIGHT = '#1A1030';

const styles = StyleSheet.create({
  panel: {
    paddingHorizontal: space.l,
    borderColor: withOpacity(VIOLET, 0.4),
    borderLeftWidth: 1,
    borderRightWidth: 1,
    backgroundColor: withOpacity(colors.cream, 0.88),
  },
  head: {
    gap: space.xs,
    marginTop: 32,
    paddingTop: space.l,
    paddingBottom: space.m,
    borderTopWidth: 1,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
  },
  row: { flexDirection: 'row', justifyContent: 'space-evenly', paddingBottom: 10 },
  foot: {
    paddingBottom: space.xl,
    borderBottomWidth: 1,
    borderBottomLeftRadius: 16,
    borderBottomRightRadius: 16,
  },
  tile: {
    ...CARD_TILE_SIZE,
    alignItems: 'center',
    borderWidth: 1,
    borderColor: withOpacity(VIOLET, 0.5),
    borderRadius: radius.chip,
    backgroundColor: NIGHT,
  },
  clip: { ...StyleSheet.absoluteFill, borderRadius: radius.chip - 1, overflow: 'hidden' },
  // The outline of the picture lies under the border of the tile.
  picture: { position: 'absolute', top: -3, bottom: -3, left: -3, right: -3 },
  turned: { boxShadow: `0 0 12px ${withOpacity(VIOLET, 0.55)}` },
  soon: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    padding: space.s,
    borderRadius: radius.chip,
    backgroundColor: withOpacity(NIGHT, 0.8),
  },
  prize: {
    position: 'absolute',
    bottom: 8,
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderWidth: 1,
    borderColor: colors.goldLight,
    borderRadius: radius.round,
    backgroundColor: colors.gold,
  },
});
