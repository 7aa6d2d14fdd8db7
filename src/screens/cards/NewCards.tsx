import { FlatList, StyleSheet, View } from 'react-native';

import { BUNDLED_CARD_BACK } from '@/components/cards/cardImages';
import { ShiningOverlay } from '@/components/cards/ShiningOverlay';
import { NewLabel } from '@/components/ui/NewLabel';
import { Picture } from '@/components/ui/Picture';
import { PressableOpacity } from '@/components/ui/PressableOpacity';
import { SectionTitle } from '@/components/ui/SectionTitle';
import type { HeroCard } from '@/data/cards/catalogue';
import { colors, withOpacity, radius, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

type Props = { cards: readonly HeroCard[]; onPress: (card: HeroCard) => void };

/** Cards that the player has not looked at yet, face down. A press reveals one. */
export function NewCards({ cards, onPress }: Props) {
  const t = useLanguageStore((state) => state.t);
  return (
    <View>
      <SectionTitle icon="auto-awesome" title={t.cards.toTurn} />
      <FlatList
        horizontal
        data={cards}
        keyExtractor={({ id }) => id}
        renderItem={({ item, index }) => (
          <PressableOpacity
            label={`${t.reward.newCard} ${index + 1}/${cards.length}`}
            onPress={() => onPress(item)}
            testID={`new-${item.id}`}
            style={styles.card}
          >
            <Picture source={BUNDLED_CARD_BACK} style={styles.picture} />
            <ShiningOverlay />
            <NewLabel />
          </PressableOpacity>
        )}
        showsHorizontalScrollIndicator={false}
        initialNumToRender={5}
        style={styles.strip}
        contentContainerStyle={styles.content}
        testID="new-cards"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // The glow of the cards reaches beyond the list.
  strip: { marginHorizontal: -space.l, marginVertical: -space.m },
  content: { gap: space.m, paddingHorizontal: space.l, paddingVertical: space.m },
  card: {
    width: 96,
    height: 144,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.chip,
    backgroundColor: colors.ink,
    boxShadow: `0 0 14px ${withOpacity(colors.newLabel, 0.7)}`,
  },
  picture: { position: 'absolute', width: '100%', height: '100%', borderRadius: radius.chip },
});
