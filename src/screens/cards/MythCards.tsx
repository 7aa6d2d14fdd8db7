import { StyleSheet, View } from 'react-native';

import { TILE } from '@/components/cards/sizes';
import { Disc } from '@/components/ui/Disc';
import { Icon } from '@/components/ui/Icon';
import { Picture } from '@/components/ui/Picture';
import { Press } from '@/components/ui/Press';
import { Text } from '@/components/ui/Text';
import { MYTH_CARDS, type MythCard } from '@/data/myths/cards';
import { MYTH_CARD_BACK_IMAGE } from '@/data/myths/media';
import { cdnImage } from '@/services/media';
import { MYTH_CARD_XP, useMythCardStore } from '@/stores/useMythCardStore';
import { colors, fade, radius, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

const CARD_BACK = cdnImage(MYTH_CARD_BACK_IMAGE, 320);

/** The cards in pairs: each pair is a row of the list. */
export const MYTH_ROWS = Array.from({ length: Math.ceil(MYTH_CARDS.length / 2) }, (_, row) =>
  MYTH_CARDS.slice(2 * row, 2 * row + 2),
);

export function MythHead() {
  const t = useLanguageStore((state) => state.t.cards);
  return (
    <View style={[styles.panel, styles.head]}>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: space.s }}>
        <Icon name="auto-fix-high" size={24} color={colors.gold} />
        <Text kind="heading" color={colors.myth.title} style={{ flex: 1 }}>
          {t.mythicTitle}
        </Text>
      </View>
      <Text kind="sub" color={colors.myth.text}>
        {t.mythicDesc}
      </Text>
    </View>
  );
}

type RowProps = { cards: readonly MythCard[]; isLast: boolean; onPress: (card: MythCard) => void };

export function MythRow({ cards, isLast, onPress }: RowProps) {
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
  const isTurned = useMythCardStore((state) => state.turnedIds.has(card.id));
  const { image } = card;
  if (!image) {
    return (
      <View style={styles.tile}>
        <Picture source={CARD_BACK} style={styles.picture} />
        <View style={styles.soon}>
          <Disc icon="nights-stay" size={44} color={MOON} ground={fade(MOON, 0.14)} />
          <Text kind="labelStrong" fixed center color={MOON}>
            {t.mythicComingSoon}
          </Text>
        </View>
      </View>
    );
  }
  return (
    <Press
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
          <Text kind="labelStrong" fixed>
            {`+${MYTH_CARD_XP} XP`}
          </Text>
        </View>
      )}
    </Press>
  );
}

const VIOLET = '#7B1FA2';
const MOON = '#E9DDF7';
const NIGHT = '#1A1030';

const styles = StyleSheet.create({
  panel: {
    paddingHorizontal: space.l,
    borderColor: fade(VIOLET, 0.4),
    borderLeftWidth: 1,
    borderRightWidth: 1,
    backgroundColor: fade(colors.cream, 0.88),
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
    ...TILE,
    alignItems: 'center',
    borderWidth: 1,
    borderColor: fade(VIOLET, 0.5),
    borderRadius: radius.chip,
    backgroundColor: NIGHT,
  },
  clip: { ...StyleSheet.absoluteFill, borderRadius: radius.chip - 1, overflow: 'hidden' },
  // The outline of the picture lies under the border of the tile.
  picture: { position: 'absolute', top: -3, bottom: -3, left: -3, right: -3 },
  turned: { boxShadow: `0 0 12px ${fade(VIOLET, 0.55)}` },
  soon: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    padding: space.s,
    borderRadius: radius.chip,
    backgroundColor: fade(NIGHT, 0.8),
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
