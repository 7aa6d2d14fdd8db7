import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { CardNode } from '@/components/cards/CardNode';
import { BUNDLED_CARD_BACK, getCardImage } from '@/components/cards/cardImages';
import { ShiningOverlay } from '@/components/cards/ShiningOverlay';
import { CARD_PAGE_SIZE } from '@/components/cards/cardSizes';
import { BranchLines, TreeLine } from '@/components/cards/treeLines';
import { FadeInView } from '@/components/ui/FadeInView';
import { NewLabel } from '@/components/ui/NewLabel';
import { Icon } from '@/components/ui/Icon';
import { Picture } from '@/components/ui/Picture';
import { PressableOpacity } from '@/components/ui/PressableOpacity';
import { ProgressBar } from '@/components/ui/ProgressBar';
import { Text } from '@/components/ui/Text';
import { getCard, type HeroCard } from '@/data/cards/catalogue';
import type { HeroSeries } from '@/data/cards/series';
import { CARD_PRICES } from '@/data/shop';
import { getSeriesProgress } from '@/rules/cards';
import { colors, withOpacity, mixColors, paperSheet, radius, space } from '@/theme';
import { useTc } from '@/translations/useTc';

import type { CardCollection } from './useCardCollection';

type Props = {
  series: HeroSeries;
  collection: CardCollection;
  isOpen: boolean;
  onToggle: (seriesId: string) => void;
  onPress: (card: HeroCard) => void;
};

/** A series of cards. Collapsed, it shows their upper edges; expanded, the cards form a tree. */
export const SeriesTree = memo(function SeriesTree({ series, collection, isOpen, onToggle, onPress }: Props) {
  const tc = useTc();
  const { won: collected, all: total } = getSeriesProgress(series, collection.cardIds);
  const hasNew = [...series.cardIds, series.bonusCardId].some((id) => collection.newCardIds.has(id));
  return (
    <View>
      <PressableOpacity
        accessibilityState={{ expanded: isOpen }}
        onPress={() => onToggle(series.id)}
        testID={series.id}
        style={{ alignSelf: 'stretch' }}
      >
        {!isOpen && <CollapsedCards series={series} collection={collection} />}
        <View style={[styles.pocket, collected === total && styles.whole]}>
          <View style={[styles.strip, { backgroundColor: series.color }]} />
          <View style={[styles.seam, { borderColor: withOpacity(series.color, 0.45) }]} />
          <View style={styles.row}>
            <View style={{ flex: 1 }}>
              <View style={styles.row}>
                <Text variant="name" numberOfLines={2} style={{ flexShrink: 1 }}>
                  {tc(series.nameBg)}
                </Text>
                {hasNew && <NewLabel />}
              </View>
              <Text variant="sub" color={colors.text2} numberOfLines={2}>
                {tc(series.descriptionBg)}
              </Text>
            </View>
            <Icon name={isOpen ? 'expand-less' : 'expand-more'} size={26} color={colors.text2} />
          </View>
          <View style={[styles.row, { gap: space.m }]}>
            <ProgressBar progress={collected / total} color={series.color} style={{ flex: 1 }} />
            <Text variant="strong" style={{ fontVariant: ['tabular-nums'] }}>
              {`${collected}/${total}`}
            </Text>
          </View>
        </View>
      </PressableOpacity>
      {isOpen && (
        <Tree series={series} collection={collection} isComplete={collected === total} onPress={onPress} />
      )}
    </View>
  );
});

type TreeProps = Pick<Props, 'series' | 'collection' | 'onPress'> & { isComplete: boolean };

/** The hero's card on top, the others below it, and the bonus card for all of them at the end. */
function Tree({ series, collection, isComplete, onPress }: TreeProps) {
  const cards = series.cardIds.map((id) => getCard(id)!);
  const centre = cards.find(({ type }) => type === 'hero');
  const branches = cards.filter((card) => card !== centre);
  const bonus = getCard(series.bonusCardId);
  const tile = (card: HeroCard, isBonus?: boolean) => (
    <CardNode
      key={card.id}
      card={card}
      collected={collection.cardIds.has(card.id)}
      isNew={collection.newCardIds.has(card.id)}
      affordable={(CARD_PRICES[card.rarity] ?? Infinity) <= collection.balance}
      isBonus={isBonus}
      onPress={onPress}
    />
  );
  return (
    <View style={styles.tree}>
      <FadeInView duration={160}>{centre && tile(centre)}</FadeInView>
      <FadeInView duration={320} style={styles.below}>
        <BranchLines count={branches.length} color={mixColors(series.color, colors.parchment, 0.8)} />
        <View style={styles.branches}>{branches.map((card) => tile(card))}</View>
      </FadeInView>
      <FadeInView duration={480} style={styles.below}>
        <TreeLine height={20} color={isComplete ? colors.gold : withOpacity(colors.gold, 0.5)} />
        {bonus && tile(bonus, true)}
      </FadeInView>
    </View>
  );
}

const PEEK = { width: 74, height: 111, shown: 80 };

/** Collected cards show their picture, the others their back. */
function CollapsedCards({ series, collection }: Pick<Props, 'series' | 'collection'>) {
  const ids = [...series.cardIds, series.bonusCardId];
  const availableWidth = CARD_PAGE_SIZE.column - 2 * space.l - 2 * 14;
  const step = Math.min(PEEK.width + 4, (availableWidth - PEEK.width) / (ids.length - 1));
  const middle = (ids.length - 1) / 2;
  return (
    <View style={styles.peeking} aria-hidden>
      {ids.map((id, index) => {
        const isWon = collection.cardIds.has(id);
        const isNew = collection.newCardIds.has(id);
        return (
          <View
            key={id}
            style={[
              styles.peek,
              {
                top: isNew ? 4 : isWon ? 10 : 26,
                transform: [
                  { translateX: (index - middle) * step },
                  { rotate: `${(index - middle) * 1.4}deg` },
                ],
              },
              isNew && { boxShadow: `0 0 12px ${colors.newLabel}` },
            ]}
          >
            <Picture
              source={(isWon && !isNew && getCardImage(id, 160)) || BUNDLED_CARD_BACK}
              style={styles.peekPicture}
            />
            {!isWon && <View style={[StyleSheet.absoluteFill, styles.dim]} />}
            {isNew && <ShiningOverlay />}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  pocket: {
    ...paperSheet,
    gap: space.s,
    paddingVertical: space.m,
    paddingLeft: 22,
    paddingRight: 14,
    overflow: 'hidden',
  },
  whole: { borderColor: colors.gold, borderBottomColor: colors.goldEdge },
  strip: { position: 'absolute', left: 0, top: 0, bottom: 0, width: 4 },
  seam: {
    position: 'absolute',
    left: 9,
    right: 5,
    top: 5,
    bottom: 5,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: radius.chip,
  },
  tree: { alignItems: 'center', paddingTop: space.l },
  below: { alignItems: 'center' },
  branches: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 10 },
  peeking: { height: PEEK.shown, alignItems: 'center', overflow: 'hidden' },
  peek: {
    position: 'absolute',
    width: PEEK.width,
    height: PEEK.height,
    borderRadius: 7,
    backgroundColor: colors.ink,
  },
  peekPicture: { width: '100%', height: '100%', borderRadius: 7 },
  dim: { borderRadius: 7, backgroundColor: withOpacity(colors.ink, 0.5) },
});
