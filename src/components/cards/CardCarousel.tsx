import { useCallback, useState } from 'react';
import {
  Animated,
  Image,
  Modal,
  Platform,
  StyleSheet,
  View,
  type ViewStyle,
  type ViewToken,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTakesStage } from '@/components/reveal/useTakesStage';
import { Icon } from '@/components/ui/Icon';
import { painted } from '@/components/ui/light';
import { RoundButton } from '@/components/ui/RoundButton';
import { Text } from '@/components/ui/Text';
import type { HeroCard } from '@/data/cards/catalogue';
import { CARD_RARITY } from '@/data/cards/vocabulary';
import { colors, fade, nativeDriver, radius, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { CardDetail } from './CardDetail';
import { CardFace } from './CardFace';
import { SNAP_HEIGHT, WINDOW } from './sizes';

type Props = {
  /** The cards one holds. */
  cards: readonly HeroCard[];
  startIndex: number;
  onClose: () => void;
  /** Above everything in it. */
  children?: React.ReactNode;
};

const NIGHT = '#140C08';
const HEAD = 56;
/** The strip lies under the head, but its card stands clear of it. */
const above = (top: number) => Math.max((WINDOW.height - SNAP_HEIGHT) / 2 - 40, top + HEAD + 34);
const below = (top: number) => Math.max(WINDOW.height - SNAP_HEIGHT - above(top), 0);

const layoutOf = (_: unknown, index: number) => ({
  length: SNAP_HEIGHT,
  offset: SNAP_HEIGHT * index,
  index,
});

/** Half of a card makes it the one in view. */
const inView = { itemVisiblePercentThreshold: 51 };

/** The cards one holds, to leaf through: the one in the middle stands upright in the light. Mount it while it shows. */
export function CardCarousel({ cards, startIndex, onClose, children }: Props) {
  const t = useLanguageStore((state) => state.t);
  const { top } = useSafeAreaInsets();
  const [index, setIndex] = useState(startIndex);
  const [chosen, setChosen] = useState<HeroCard>();
  const [offset] = useState(() => new Animated.Value(startIndex * SNAP_HEIGHT));
  const look = useCallback(({ viewableItems: [first] }: { viewableItems: ViewToken[] }) => {
    if (typeof first?.index === 'number') setIndex(first.index);
  }, []);
  // Celebrations would play beneath it.
  useTakesStage(true);
  const inTheMiddle = cards[Math.min(index, cards.length - 1)];
  if (!inTheMiddle) return null;
  return (
    <Modal animationType="fade" onRequestClose={onClose} statusBarTranslucent>
      <View style={styles.night} testID="carousel" accessibilityViewIsModal>
        <Image
          source={require('../../../assets/images/panel.webp')}
          resizeMode="cover"
          style={styles.rays}
          aria-hidden
        />
        {/* The cards pass over it. */}
        {cards.length > 1 && (
          <View style={[styles.hint, { top: Math.min(above(top) + SNAP_HEIGHT, WINDOW.height - 52) }]}>
            <Text kind="label" color={colors.cream2}>
              {t.cards.swipe}
            </Text>
            <Icon name="expand-more" size={20} color={fade(colors.gold, 0.8)} />
          </View>
        )}
        <Animated.FlatList
          data={cards}
          keyExtractor={(card: HeroCard) => card.id}
          renderItem={({ item, index: place }: { item: HeroCard; index: number }) => (
            <CardFace card={item} index={place} offset={offset} onPress={setChosen} />
          )}
          getItemLayout={layoutOf}
          initialScrollIndex={startIndex}
          initialNumToRender={2}
          windowSize={3}
          snapToInterval={SNAP_HEIGHT}
          decelerationRate="fast"
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
            useNativeDriver: nativeDriver,
          })}
          onViewableItemsChanged={look}
          viewabilityConfig={inView}
          contentContainerStyle={{ paddingTop: above(top), paddingBottom: below(top) }}
          style={snapping(above(top))}
          testID="strip"
        />
        <View style={[styles.head, { paddingTop: top }, shade]}>
          <RoundButton icon="close" label={t.common.close} onPress={onClose} testID="carousel-close" />
          <Text kind="heading" color={colors.cream}>
            {t.cards.mine}
          </Text>
          <View style={[styles.count, { borderColor: CARD_RARITY[inTheMiddle.rarity].color }]}>
            <Text kind="subStrong" fixed color={colors.goldLight} style={{ fontVariant: ['tabular-nums'] }}>
              {`${index + 1} / ${cards.length}`}
            </Text>
          </View>
        </View>
        {chosen && <CardDetail key={chosen.id} card={chosen} onClose={() => setChosen(undefined)} />}
        {children}
      </View>
    </Modal>
  );
}

/** react-native-web knows no snapping at intervals; the browser does it by itself. */
const snapping = (inset: number): ViewStyle | undefined =>
  Platform.OS === 'web'
    ? ({ scrollSnapType: 'y mandatory', scrollPaddingTop: inset } as unknown as ViewStyle)
    : undefined;

/** Titles stay readable while a card goes by beneath them. */
const shade = painted(`linear-gradient(${NIGHT}, ${fade(NIGHT, 0.8)} 60%, ${fade(NIGHT, 0)})`);

const styles = StyleSheet.create({
  night: { flex: 1, backgroundColor: NIGHT, overflow: 'hidden' },
  rays: { position: 'absolute', top: -30, left: '-10%', width: '120%', height: '110%', opacity: 0.6 },
  head: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: space.m,
    minHeight: HEAD,
  },
  count: { paddingHorizontal: space.m, paddingVertical: 5, borderWidth: 1.5, borderRadius: radius.round },
  hint: { position: 'absolute', alignSelf: 'center', alignItems: 'center', pointerEvents: 'none' },
});
