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

import { usePauseCelebrations } from '@/components/reveal/usePauseCelebrations';
import { Icon } from '@/components/ui/Icon';
import { gradientStyle } from '@/components/ui/gradients';
import { IconButton } from '@/components/ui/IconButton';
import { Text } from '@/components/ui/Text';
import type { HeroCard } from '@/data/cards/catalogue';
import { CARD_RARITY } from '@/data/cards/cardAttributes';
import { colors, withOpacity, hasNativeDriver, radius, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { CardDetail } from './CardDetail';
import { CardFace } from './CardFace';
import { SNAP_HEIGHT, CARD_PAGE_SIZE } from './cardSizes';

type Props = {
  /** The player's cards. */
  cards: readonly HeroCard[];
  startIndex: number;
  onClose: () => void;
  /** Shown above the carousel. */
  children?: React.ReactNode;
};

const BACKGROUND_COLOR = '#140C08';
const HEADER_HEIGHT = 56;
/** The list scrolls behind the header, but the current card stays below it. `inset` is the safe area at the top. */
const getPaddingTop = (inset: number) =>
  Math.max((CARD_PAGE_SIZE.height - SNAP_HEIGHT) / 2 - 40, inset + HEADER_HEIGHT + 34);
const getPaddingBottom = (inset: number) =>
  Math.max(CARD_PAGE_SIZE.height - SNAP_HEIGHT - getPaddingTop(inset), 0);

const getItemLayout = (_: unknown, index: number) => ({
  length: SNAP_HEIGHT,
  offset: SNAP_HEIGHT * index,
  index,
});

/** A card is the current one when more than half of it is visible. */
const VIEWABILITY_CONFIG = { itemVisiblePercentThreshold: 51 };

/** A full-screen carousel of the player's cards. The card in the centre is upright, the others are tilted. */
export function CardCarousel({ cards, startIndex, onClose, children }: Props) {
  const t = useLanguageStore((state) => state.t);
  const { top } = useSafeAreaInsets();
  const [index, setIndex] = useState(startIndex);
  const [openedCard, setOpenedCard] = useState<HeroCard>();
  const [offset] = useState(() => new Animated.Value(startIndex * SNAP_HEIGHT));
  const updateIndex = useCallback(({ viewableItems: [first] }: { viewableItems: ViewToken[] }) => {
    if (typeof first?.index === 'number') setIndex(first.index);
  }, []);
  // Celebrations wait until the carousel closes, because they would appear behind it.
  usePauseCelebrations(true);
  const currentCard = cards[Math.min(index, cards.length - 1)];
  if (!currentCard) return null;
  return (
    <Modal animationType="fade" onRequestClose={onClose} statusBarTranslucent>
      <View style={styles.container} testID="carousel" accessibilityViewIsModal>
        <Image
          source={require('../../../assets/images/panel.webp')}
          resizeMode="cover"
          style={styles.background}
          aria-hidden
        />
        {/* Before the list, so that the cards cover it while scrolling. */}
        {cards.length > 1 && (
          <View
            style={[
              styles.hint,
              { top: Math.min(getPaddingTop(top) + SNAP_HEIGHT, CARD_PAGE_SIZE.height - 52) },
            ]}
          >
            <Text variant="label" color={colors.cream2}>
              {t.cards.swipe}
            </Text>
            <Icon name="expand-more" size={20} color={withOpacity(colors.gold, 0.8)} />
          </View>
        )}
        <Animated.FlatList
          data={cards}
          keyExtractor={(card: HeroCard) => card.id}
          renderItem={({ item, index: itemIndex }: { item: HeroCard; index: number }) => (
            <CardFace card={item} index={itemIndex} offset={offset} onPress={setOpenedCard} />
          )}
          getItemLayout={getItemLayout}
          initialScrollIndex={startIndex}
          initialNumToRender={2}
          windowSize={3}
          snapToInterval={SNAP_HEIGHT}
          decelerationRate="fast"
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
            useNativeDriver: hasNativeDriver,
          })}
          onViewableItemsChanged={updateIndex}
          viewabilityConfig={VIEWABILITY_CONFIG}
          contentContainerStyle={{ paddingTop: getPaddingTop(top), paddingBottom: getPaddingBottom(top) }}
          style={getSnapStyle(getPaddingTop(top))}
          testID="strip"
        />
        <View style={[styles.header, { paddingTop: top }, headerGradient]}>
          <IconButton icon="close" label={t.common.close} onPress={onClose} testID="carousel-close" />
          <Text variant="heading" color={colors.cream}>
            {t.cards.mine}
          </Text>
          <View style={[styles.count, { borderColor: CARD_RARITY[currentCard.rarity].color }]}>
            <Text
              variant="subStrong"
              fixedFontSize
              color={colors.goldLight}
              style={{ fontVariant: ['tabular-nums'] }}
            >
              {`${index + 1} / ${cards.length}`}
            </Text>
          </View>
        </View>
        {openedCard && (
          <CardDetail key={openedCard.id} card={openedCard} onClose={() => setOpenedCard(undefined)} />
        )}
        {children}
      </View>
    </Modal>
  );
}

/** react-native-web does not support `snapToInterval`, so browsers use CSS scroll snapping. */
const getSnapStyle = (inset: number): ViewStyle | undefined =>
  Platform.OS === 'web'
    ? ({ scrollSnapType: 'y mandatory', scrollPaddingTop: inset } as unknown as ViewStyle)
    : undefined;

/** Keeps the title readable while a card scrolls behind it. */
const headerGradient = gradientStyle(
  `linear-gradient(${BACKGROUND_COLOR}, ${withOpacity(BACKGROUND_COLOR, 0.8)} 60%, ${withOpacity(BACKGROUND_COLOR, 0)})`,
);

const styles = StyleSheet.create({
  container: { flex: 1, backgroundColor: BACKGROUND_COLOR, overflow: 'hidden' },
  background: { position: 'absolute', top: -30, left: '-10%', width: '120%', height: '110%', opacity: 0.6 },
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: space.m,
    minHeight: HEADER_HEIGHT,
  },
  count: { paddingHorizontal: space.m, paddingVertical: 5, borderWidth: 1.5, borderRadius: radius.round },
  hint: { position: 'absolute', alignSelf: 'center', alignItems: 'center', pointerEvents: 'none' },
});
