import { StyleSheet, View, type ViewStyle } from 'react-native';

import { Icon } from '@/components/ui/Icon';
import { Text } from '@/components/ui/Text';
import { MEDAL_CONFIG, type PlaceAchievement } from '@/data/places/achievements';
import { colors, radius, space } from '@/theme';
import { fillPlaceholders } from '@/translations/fillPlaceholders';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

type Props = { tier: PlaceAchievement; points: number; reachedTier: number };

/** An empty progress bar is still filled a little, so that it looks like one. */
const MIN_PERCENT = 2;
const LOCKED_ICON_COLOR = '#8A7A68';

/** One tier of the achievements: earned, next with a dashed gold frame, or locked. */
export function AchievementTierCard({ tier, points, reachedTier }: Props) {
  const { t, locale } = useLanguageStore();
  const tc = useTc();
  const isEarned = reachedTier >= tier.tier;
  const isNext = reachedTier === tier.tier - 1;
  const medal = MEDAL_CONFIG[tier.medal];
  const { points_required: from, points_max: until } = tier;
  const pointsInTier = Math.min(Math.max(points - from, 0), until - from);
  const percent = isEarned ? 100 : (pointsInTier / (until - from)) * 100;
  const textColor = isEarned || isNext ? colors.ink : colors.text2;
  let frame: ViewStyle = styles.locked;
  let iconColor: string = LOCKED_ICON_COLOR;
  if (isNext) {
    frame = styles.next;
    iconColor = colors.text2;
  } else if (isEarned) {
    frame = styles.earned;
    iconColor = medal.color;
  }
  return (
    <View style={[styles.card, frame]} testID={`tier-${tier.tier}`}>
      <View style={[styles.disc, isEarned && { backgroundColor: medal.bg, borderColor: medal.border }]}>
        <Icon name={isEarned || isNext ? tier.icon_name : 'lock'} size={30} color={iconColor} />
      </View>
      <View style={{ flex: 1, gap: space.s }}>
        <View>
          <Text variant="heading" color={textColor}>{`${medal.label} ${tc(tier.name_bg)}`}</Text>
          <Text variant="subStrong" color={colors.text2}>
            {fillPlaceholders(t.place.band, { from, until })}
          </Text>
        </View>
        <Text color={textColor} keepWords style={{ fontStyle: 'italic' }}>
          {tc(tier.description_bg)}
        </Text>
        {(isEarned || isNext) && (
          <View style={styles.row}>
            <View style={styles.bar}>
              <View
                style={{
                  height: 10,
                  width: `${Math.max(percent, MIN_PERCENT)}%`,
                  backgroundColor: medal.color,
                }}
              />
            </View>
            <Text variant="subStrong">{isEarned ? t.place.finished : `${Math.round(percent)}%`}</Text>
          </View>
        )}
        <Text variant="labelStrong" color={colors.madder} style={{ letterSpacing: 1 }}>
          {(isEarned ? t.place.met : t.place.needed).toLocaleUpperCase(locale)}
        </Text>
        {tier.requirements_bg.map((requirement) => (
          <View key={requirement} style={styles.row}>
            <Icon
              name={isEarned ? 'check-circle' : 'radio-button-unchecked'}
              size={20}
              color={isEarned ? colors.green : colors.goldDark}
            />
            <Text keepWords style={[{ flex: 1 }, isEarned && { textDecorationLine: 'line-through' }]}>
              {tc(requirement)}
            </Text>
          </View>
        ))}
        <View style={[styles.row, { justifyContent: 'flex-end' }]}>
          <Icon name="star" size={18} color={colors.goldDark} />
          <Text variant="rowNumber" color={colors.goldDark}>{`+${tier.xp_reward} XP`}</Text>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: space.m,
    padding: space.l,
    borderRadius: radius.prize,
    backgroundColor: colors.paper,
  },
  earned: { borderWidth: 3, borderColor: colors.gold },
  next: { borderWidth: 3, borderStyle: 'dashed', borderColor: colors.gold },
  locked: {
    opacity: 0.6,
    borderWidth: 1,
    borderColor: colors.line,
    borderBottomWidth: 3,
    borderBottomColor: colors.edge,
  },
  disc: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: '#CDC4B2',
    borderRadius: 28,
    backgroundColor: '#E8E2D4',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  bar: { flex: 1, height: 10, borderRadius: 5, backgroundColor: colors.track, overflow: 'hidden' },
});
