import { StyleSheet, View } from 'react-native';

import { CARD_TILE_SIZE } from './cardSizes';

type LineProps = { color: string; height?: number; wide?: number };

/** A vertical line that connects cards. */
export const TreeLine = ({ color, height = 24, wide = 2 }: LineProps) => (
  <View style={{ alignSelf: 'center', width: wide, height, borderRadius: 1, backgroundColor: color }} />
);

export const TreeNodeDot = ({ color }: { color: string }) => (
  <View style={[styles.dot, { backgroundColor: color }]} />
);

/** Connects a hero's card with the cards below it. Draws three branches at most. */
export function BranchLines({ count, color }: { count: number; color: string }) {
  if (count <= 1) return <TreeLine color={color} />;
  return (
    <View style={styles.branches} aria-hidden>
      <TreeLine height={16} color={color} />
      <TreeNodeDot color={color} />
      <View style={{ width: '80%', height: 2, backgroundColor: color }} />
      <View style={styles.branchEnds}>
        {Array.from({ length: Math.min(count, 3) }, (_, index) => (
          <TreeLine key={index} height={16} color={color} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  dot: {
    alignSelf: 'center',
    width: 8,
    height: 8,
    marginVertical: -3,
    zIndex: 1,
    transform: [{ rotate: '45deg' }],
  },
  // The outer branches end above the centres of two cards, the third one above the gap between them.
  branches: { width: (CARD_TILE_SIZE.width + 10) / 0.8, alignItems: 'center' },
  branchEnds: { width: '80%', flexDirection: 'row', justifyContent: 'space-between' },
});
