import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconWithBackground } from '@/components/ui/IconWithBackground';
import { ListItem } from '@/components/ui/ListItem';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import { useIsLargeText } from '@/components/ui/useIsLargeText';
import { CATEGORY_COLORS } from '@/data/sites/categories';
import { NTO_STAMP_MAP } from '@/data/sites/media';
import type { NTOSite } from '@/data/sites';
import { cdnImage } from '@/services/media';
import { colors, radius, getTintedBackground } from '@/theme';
import { useTc } from '@/translations/useTc';

const VISITED_COLOR = '#1F6B26';
/** Normal spaces would be removed at the start of a text. */
const SEPARATOR = '\u00a0·\u00a0';

type Props = {
  nto: NTOSite;
  isVisited: boolean;
  category: string;
  visitedLabel: string;
  onPress: (site: NTOSite) => void;
};

/** A site with its number, or with its stamp once the player has visited it. */
export const NTOListItem = memo(function NTOListItem({
  nto,
  isVisited,
  category,
  visitedLabel,
  onPress,
}: Props) {
  const tc = useTc();
  const isLarge = useIsLargeText();
  const separator = isLarge ? '' : SEPARATOR;
  const color = CATEGORY_COLORS[nto.category];
  const stamp = isVisited && NTO_STAMP_MAP[nto.id];
  return (
    <ListItem
      onPress={() => onPress(nto)}
      testID={`site-${nto.id}`}
      style={[styles.row, isVisited && styles.visited]}
      left={
        stamp ? (
          <Picture source={cdnImage(stamp.image, 160)} style={styles.stamp} />
        ) : (
          <View style={[styles.number, { backgroundColor: getTintedBackground(color) }]}>
            <Text variant="number" fixedFontSize color={color}>
              {nto.id}
            </Text>
          </View>
        )
      }
      title={tc(nto.name)}
      titleColor={isVisited ? colors.madder : undefined}
      subtitle={
        <View style={{ flexDirection: isLarge ? 'column' : 'row' }}>
          <Text variant="sub" color={colors.text2} numberOfLines={1} style={styles.fullLength}>
            {tc(nto.city)}
          </Text>
          <Text variant="sub" color={colors.text2} numberOfLines={1} style={{ flexShrink: 1 }}>
            {`${separator}${category}`}
          </Text>
          {isVisited && (
            <Text
              variant="sub"
              color={VISITED_COLOR}
              numberOfLines={1}
              style={[styles.fullLength, { fontWeight: '500' }]}
            >
              {`${separator}${visitedLabel}`}
            </Text>
          )}
        </View>
      }
      right={
        isVisited && (
          <IconWithBackground icon="check" size={24} color={colors.ink} backgroundColor={colors.gold} />
        )
      }
    />
  );
});

const styles = StyleSheet.create({
  row: { minHeight: 66, marginBottom: 7, paddingVertical: 7, paddingLeft: 9 },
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
  // Only the category in the middle is shortened when the line is too long.
  fullLength: { flexShrink: 0 },
});
