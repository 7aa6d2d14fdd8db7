import { StyleSheet, View } from 'react-native';

import { GuestPreview } from '@/components/account/GuestPreview';
import { getCardImage } from '@/components/cards/cardImages';
import { Picture } from '@/components/ui/Picture';
import { HERO_CARDS } from '@/data/cards/catalogue';
import { useLanguageStore } from '@/translations/useLanguageStore';

const CARD_IDS = ['orpheus', 'simeon', 'levski', 'rayna', 'vazov'];
const MIDDLE = (CARD_IDS.length - 1) / 2;

/** Shown to guests in place of the cards screen. */
export function CardsPreview() {
  const t = useLanguageStore((state) => state.t.cards);
  return (
    <GuestPreview name={`${HERO_CARDS.length} ${t.cardCount}`}>
      <View style={styles.hand}>
        {CARD_IDS.map((id, index) => {
          const offset = index - MIDDLE;
          return (
            <Picture
              key={id}
              source={getCardImage(id, 320)!}
              style={[
                styles.card,
                {
                  transform: [
                    { translateX: 46 * offset },
                    { translateY: 6 * offset * offset },
                    { rotate: `${9 * offset}deg` },
                  ],
                },
              ]}
            />
          );
        })}
      </View>
    </GuestPreview>
  );
}

const styles = StyleSheet.create({
  hand: { width: 104, height: 190 },
  card: { position: 'absolute', width: 104, height: 156, borderRadius: 8 },
});
