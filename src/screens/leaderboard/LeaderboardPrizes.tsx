import { Image, StyleSheet, View } from 'react-native';

import { Icon } from '@/components/ui/Icon';
import { SectionTitle } from '@/components/ui/SectionTitle';
import { Text } from '@/components/ui/Text';
import { getRankColor, getRankEmoji, type LeaderboardRow } from '@/rules/ranking';
import { colors, radius, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useFormatters } from '@/translations/useFormatters';

/** The prizes for the first three places, and who holds these places now. */
export function LeaderboardPrizes({ rows }: { rows: readonly LeaderboardRow[] }) {
  const t = useLanguageStore((state) => state.t.leaderboard);
  const { formatInteger } = useFormatters();
  const topThree = rows.filter(({ rank }) => rank <= 3);
  const prizes = [
    { place: t.firstPlace, prize: t.firstPrize, picture: require('../../../assets/images/hotel-icon.webp') },
    {
      place: t.secondPlace,
      prize: t.secondPrize,
      picture: require('../../../assets/images/restaurant-icon.webp'),
    },
    { place: t.thirdPlace, prize: t.thirdPrize, picture: require('../../../assets/images/wine-icon.webp') },
  ];
  return (
    <View style={{ gap: space.m }} testID="prizes">
      <SectionTitle icon="card-giftcard" title={t.rewardsTitle} />
      {prizes.map(({ place, prize, picture }, index) => {
        const color = getRankColor(index + 1);
        const holder = topThree[index];
        return (
          <View key={place} style={[styles.prize, { borderColor: color }]}>
            <View style={styles.side}>
              <Image source={picture} style={styles.picture} />
              <Text fixedFontSize style={styles.medal}>
                {getRankEmoji(index + 1)}
              </Text>
            </View>
            <View style={styles.text}>
              <Text variant="subStrong" color={color}>
                {place}
              </Text>
              <Text variant="heading" color={colors.cream} accessibilityRole="text">
                {prize}
              </Text>
              {holder && (
                <View style={styles.holder}>
                  <Icon name="person" size={18} color={color} />
                  <Text variant="sub" color={colors.cream} numberOfLines={1} style={{ flexShrink: 1 }}>
                    {holder.display_name || t.someone}
                  </Text>
                  <Text
                    variant="subStrong"
                    color={color}
                  >{`${formatInteger(holder.points)}\u00a0${t.pointsAbbr}`}</Text>
                </View>
              )}
            </View>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  prize: {
    flexDirection: 'row',
    borderWidth: 2.5,
    borderRadius: radius.prize,
    backgroundColor: colors.ink,
    overflow: 'hidden',
  },
  side: { width: 116, minHeight: 124 },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  medal: { position: 'absolute', right: -14, bottom: 6, fontSize: 34, lineHeight: 42 },
  text: { flex: 1, justifyContent: 'center', gap: 2, padding: space.l, paddingLeft: space.xl },
  holder: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: space.xs,
    marginTop: space.xs,
  },
});
