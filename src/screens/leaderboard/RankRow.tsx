import { StyleSheet, View } from 'react-native';

import { PlayerAvatar } from '@/components/account/PlayerAvatar';
import { Text } from '@/components/ui/Text';
import { useIsLargeText } from '@/components/ui/useIsLargeText';
import { getRankColor, getRankEmoji, type LeaderboardRow } from '@/rules/ranking';
import { pluralize } from '@/rules/textFormat';
import { colors, paperSheet, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useFormatters } from '@/translations/useFormatters';

/** A row of the ranking. The player's own row is highlighted. */
export function RankRow({ row }: { row: LeaderboardRow }) {
  const t = useLanguageStore((state) => state.t.leaderboard);
  const locale = useLanguageStore((state) => state.locale);
  const { formatInteger } = useFormatters();
  const isLarge = useIsLargeText();
  const { rank, points, visits, isCurrentUser: isMe } = row;
  const name = row.display_name || (isMe ? t.you : t.someone);
  const hasMedal = rank <= 3;
  const textColor = isMe ? colors.goldLight : colors.ink;
  return (
    <View style={[styles.row, isMe && styles.me]} testID={isMe ? 'own-rank' : `rank-${rank}`}>
      <Text
        variant="rowNumber"
        fixedFontSize
        center
        color={isMe ? colors.goldLight : getRankColor(rank)}
        style={[{ minWidth: 34 }, hasMedal && styles.medal, rank > 9999 && styles.far]}
      >
        {getRankEmoji(rank)}
      </Text>
      {!isLarge && <PlayerAvatar player={row} size={42} borderColor={isMe ? colors.gold : undefined} />}
      <View style={{ flex: 1 }}>
        <Text variant="name" color={textColor} numberOfLines={3} keepWords>
          {isMe ? `${name} ${t.youSuffix}` : name}
        </Text>
        <Text variant="sub" color={isMe ? colors.cream2 : colors.text2}>
          {`${visits} ${pluralize(t.objectsLabel, visits, locale)}`}
        </Text>
      </View>
      <Text variant="rowNumber" color={textColor} style={styles.points}>
        {formatInteger(points)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    ...paperSheet,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    minHeight: 62,
    paddingHorizontal: space.m,
    paddingVertical: space.s,
  },
  me: {
    borderWidth: 1.5,
    borderColor: colors.gold,
    borderBottomColor: colors.goldEdge,
    backgroundColor: '#5A4420',
  },
  medal: { fontSize: 24, lineHeight: 30 },
  far: { fontSize: 15 },
  points: { fontVariant: ['lining-nums', 'tabular-nums'] },
});
