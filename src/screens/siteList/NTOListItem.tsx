import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/ui/Card';
import { Icon } from '@/components/ui/Icon';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import { CATEGORY_COLORS } from '@/data/sites/categories';
import { NTO_STAMP_MAP } from '@/data/sites/media';
import type { NTOSite } from '@/data/sites';
import { cdnImage } from '@/services/media';
import { colors, radius, space, tintFor } from '@/theme';

const VISITED = '#1F6B26';
/** With blanks that do not fall away at the edge of a text. */
const DOT = '\u00a0·\u00a0';

type Props = {
  nto: NTOSite;
  isVisited: boolean;
  category: string;
  visitedLabel: string;
  onPress: (site: NTOSite) => void;
};

/** One site: its number, or its stamp once it has been visited. */
export const NTOListItem = memo(function NTOListItem({
  nto,
  isVisited,
  category,
  visitedLabel,
  onPress,
}: Props) {
  const color = CATEGORY_COLORS[nto.category];
  const stamp = isVisited && NTO_STAMP_MAP[nto.id];
  return (
    <Card
      onPress={() => onPress(nto)}
      testID={`site-${nto.id}`}
      style={[styles.row, isVisited && styles.visited]}
    >
      {stamp ? (
        <Picture source={cdnImage(stamp.image)} style={styles.stamp} />
      ) : (
        <View style={[styles.number, { backgroundColor: tintFor(color) }]}>
          <Text kind="number" fixed color={color}>
            {nto.id}
          </Text>
        </View>
      )}
      <View style={{ flex: 1 }}>
        <Text kind="name" numberOfLines={1} color={isVisited ? colors.madder : colors.ink}>
          {nto.name}
        </Text>
        <View style={styles.facts}>
          <Text kind="sub" color={colors.text2} numberOfLines={1} style={styles.stays}>
            {nto.city}
          </Text>
          <Text kind="sub" color={colors.text2} numberOfLines={1} style={{ flexShrink: 1 }}>
            {`${DOT}${category}`}
          </Text>
          {isVisited && (
            <Text kind="sub" color={VISITED} numberOfLines={1} style={[styles.stays, { fontWeight: '500' }]}>
              {`${DOT}${visitedLabel}`}
            </Text>
          )}
        </View>
      </View>
      {isVisited ? (
        <View style={styles.check}>
          <Icon name="check" size={18} color={colors.ink} />
        </View>
      ) : (
        <Icon name="chevron-right" size={24} color={colors.text2} />
      )}
    </Card>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    minHeight: 66,
    marginBottom: 7,
    paddingVertical: 7,
    paddingLeft: 9,
  },
  visited: {
    borderWidth: 1.5,
    borderColor: colors.gold,
    borderBottomWidth: 3,
    borderBottomColor: colors.goldEdge,
  },
  number: {
    width: 50,
    height: 50,
    borderRadius: radius.input,
    alignItems: 'center',
    justifyContent: 'center',
  },
  stamp: {
    width: 50,
    height: 50,
    borderRadius: 25,
    borderWidth: 2,
    borderColor: colors.gold,
    backgroundColor: colors.field,
    overflow: 'hidden',
  },
  facts: { flexDirection: 'row' },
  // Of the three facts only the one in the middle gives way.
  stays: { flexShrink: 0 },
  check: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.gold,
  },
});
