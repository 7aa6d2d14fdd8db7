import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Medal } from '@/components/badges/Medal';
import { Icon } from '@/components/ui/Icon';
import { lit } from '@/components/ui/light';
import { Press } from '@/components/ui/Press';
import { ProgressBar } from '@/components/ui/ProgressBar';
import { Text } from '@/components/ui/Text';
import type { Badge } from '@/rules/badges';
import type { BadgeWay } from '@/rules/badgeWays';
import { colors, fade, radius, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

import { byRarity } from './families';

type Props = {
  badges: readonly Badge[];
  /** The badge that is closest to being won. */
  next?: { badge: Badge; way: BadgeWay };
  onPress: (badge: Badge) => void;
};

/** The player's three rarest badges, and the next one to win. */
export function Pride({ badges, next, onPress }: Props) {
  const t = useLanguageStore((state) => state.t.badges);
  const tc = useTc();
  const { width } = useWindowDimensions();
  const unlocked = badges.filter(({ unlocked }) => unlocked);
  const [best, second, third] = byRarity(unlocked).reverse();
  return (
    <View style={[styles.panel, !next && { paddingBottom: space.l }]}>
      <Image
        source={require('../../../assets/images/panel.webp')}
        resizeMode="cover"
        style={styles.carving}
        aria-hidden
      />
      <View style={styles.podium} aria-hidden>
        {second && <Medal badge={second} size={76} />}
        {best && (
          <View>
            <View style={[styles.shine, lit({ color: colors.gold, strength: 0.8 })]} />
            <Medal badge={best} size={116} />
          </View>
        )}
        {third && <Medal badge={third} size={76} />}
        {!best && badges[0] && <Medal badge={next?.badge ?? badges[0]} size={116} faint />}
      </View>
      {best && (
        <Text kind="name" color={colors.cream} center>
          {tc(best.nameBg)}
        </Text>
      )}
      <View style={{ alignSelf: 'stretch', gap: space.s }}>
        <View style={styles.count}>
          <Text kind="number" color={colors.goldLight} testID="unlocked">
            {`${unlocked.length} / ${badges.length}`}
          </Text>
          <Text kind="sub" color={colors.cream}>
            {t.unlocked}
          </Text>
        </View>
        <ProgressBar share={unlocked.length / badges.length} height={6} onOak />
      </View>
      {next && (
        <Press onPress={() => onPress(next.badge)} testID="next-badge" style={styles.next}>
          <View style={{ opacity: 0.55 }}>
            <Medal badge={next.badge} size={44} />
          </View>
          <View style={{ flex: 1 }}>
            <Text kind="subStrong" color={colors.cream} maxWordWidth={width - 200}>
              {tc(next.badge.nameBg)}
            </Text>
            <Text kind="sub" color={colors.cream2}>
              {tc(next.badge.descBg)}
            </Text>
          </View>
          {next.way.photo && next.way.done === next.way.all ? (
            <Icon name="photo-camera" size={24} color={colors.gold} />
          ) : (
            <Text kind="rowNumber" color={colors.gold}>
              {`${next.way.done}/${next.way.all}`}
            </Text>
          )}
        </Press>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    alignItems: 'center',
    gap: space.m,
    padding: space.l,
    paddingBottom: 0,
    borderWidth: 2,
    borderColor: colors.gold,
    borderRadius: radius.prize,
    backgroundColor: colors.ink,
    overflow: 'hidden',
  },
  carving: { position: 'absolute', top: 0, left: 0, width: '120%', height: 420 },
  podium: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'center', gap: space.m },
  shine: { position: 'absolute', top: -32, bottom: -32, left: -32, right: -32 },
  count: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'center', gap: 6 },
  next: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    marginHorizontal: -space.l,
    paddingHorizontal: space.l,
    paddingVertical: 10,
    borderTopWidth: 1,
    borderTopColor: fade(colors.gold, 0.35),
    backgroundColor: fade(colors.ink, 0.7),
  },
});
