import { Image, StyleSheet, View } from 'react-native';

import { Icon } from '@/components/ui/Icon';
import { Press } from '@/components/ui/Press';
import { Text } from '@/components/ui/Text';
import { useNow } from '@/components/ui/useNow';
import { useLargeType } from '@/components/ui/useLargeType';
import type { Booster } from '@/data/shop';
import { useShopStore } from '@/stores/useShopStore';
import { colors, radius, space } from '@/theme';
import { fill } from '@/translations/fill';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useWording } from '@/translations/useWording';
import { useTc } from '@/translations/useTc';

const AN_HOUR = 3_600_000;

type Props = { booster: Booster; canAfford: boolean; onBuy: () => void };

/** The elixir stands on an oak shelf in the light. While one is at work, a sign above tells how long. */
export function BoosterShelf({ booster, canAfford, onBuy }: Props) {
  const t = useLanguageStore((state) => state.t.shop);
  const locale = useLanguageStore((state) => state.locale);
  const tc = useTc();
  const { grouped } = useWording();
  const isLarge = useLargeType();
  const active = useShopStore((state) => state.activeBooster);
  // The clock of the page may be a minute behind the purchase.
  const now = Math.max(useNow(), active?.activatedAt ?? 0);
  const isActive = active !== null && active.expiresAt > now;
  const isOpen = canAfford && !isActive;
  const color = isOpen ? booster.color : GREY;
  return (
    <View style={[styles.stall, { borderColor: color }]} testID="booster">
      <Image source={require('../../../assets/images/panel.webp')} resizeMode="cover" style={styles.panel} />
      <View style={styles.sign}>
        <Icon name="bolt" size={22} color={booster.color} />
        <Text kind="heading" color={colors.cream}>
          {t.boosters}
        </Text>
      </View>
      <Text kind="sub" color={colors.cream2} center>
        {t.boostersHint}
      </Text>
      {isActive && (
        <View style={[styles.active, { borderColor: booster.color }]} testID="active-booster">
          <Icon name="bolt" size={28} color={booster.color} />
          <View style={{ flex: 1 }}>
            <Text kind="strong" color={colors.cream}>
              {fill(t.boosterActive, { multiplier: active.multiplier })}
            </Text>
            <Text kind="sub" color={colors.cream2}>
              {fill(t.endsIn, { hours: Math.ceil((active.expiresAt - now) / AN_HOUR) })}
            </Text>
          </View>
          <Icon name="timer" size={24} color={colors.gold} />
        </View>
      )}
      <View style={!isOpen && { opacity: 0.5 }}>
        <View style={styles.niche}>
          {isOpen && <Image source={require('../../../assets/images/rays.webp')} style={styles.rays} />}
          <Image source={require('../../../assets/images/shop/booster-x2.webp')} style={styles.flask} />
        </View>
        <View style={styles.shelf} />
        <View style={styles.offer}>
          <View style={[styles.text, isLarge && { minWidth: '100%' }]}>
            <Text kind="title" color={color}>
              {tc(booster.nameBg).toLocaleUpperCase(locale)}
            </Text>
            <Text kind="sub" color={colors.cream}>
              {tc(booster.descriptionBg)}
            </Text>
            <View style={styles.facts}>
              <Icon name="star" size={18} color={colors.gold} />
              <Text kind="subStrong" color={colors.cream}>
                {fill(t.hours, { hours: booster.durationHours })}
              </Text>
              <Text kind="subStrong" color={colors.goldLight}>
                {fill(t.cost, { points: grouped(booster.price) })}
              </Text>
            </View>
          </View>
          <Press
            onPress={onBuy}
            disabled={!isOpen}
            label={`${t.buy}: ${tc(booster.nameBg)}, ${fill(t.cost, { points: booster.price })}`}
            testID="buy-booster"
            style={[styles.buy, isOpen ? { backgroundColor: color } : styles.closed]}
          >
            <Icon name="monetization-on" size={22} color={colors.ink} />
            <Text kind="rowNumber" accessibilityRole="text">
              {grouped(booster.price)}
            </Text>
          </Press>
        </View>
      </View>
    </View>
  );
}

const GREY = '#9E9E9E';

const styles = StyleSheet.create({
  stall: {
    borderRadius: radius.prize,
    borderWidth: 2,
    borderBottomWidth: 5,
    backgroundColor: '#2E1A14',
    overflow: 'hidden',
  },
  panel: { position: 'absolute', width: '100%', height: '100%' },
  sign: {
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    gap: space.s,
    paddingTop: space.l,
  },
  active: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    margin: space.l,
    marginBottom: 0,
    padding: space.m,
    borderWidth: 1.5,
    borderRadius: radius.card,
    backgroundColor: colors.ink,
  },
  niche: { height: 162, alignItems: 'center', justifyContent: 'flex-end' },
  rays: { position: 'absolute', bottom: -160, width: 320, height: 320, opacity: 0.55 },
  flask: { width: 164, height: 164, marginBottom: -8 },
  shelf: {
    height: 12,
    marginHorizontal: space.l,
    borderRadius: 3,
    borderTopWidth: 2,
    borderTopColor: '#A0714B',
    backgroundColor: '#6B4322',
  },
  offer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: space.m,
    padding: space.l,
  },
  text: { flex: 1, minWidth: 150 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.s, marginTop: space.xs },
  buy: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 52,
    paddingHorizontal: space.l,
    borderRadius: radius.card,
    borderTopWidth: 1.5,
    borderBottomWidth: 4,
    borderTopColor: '#FFC46B',
    borderBottomColor: '#A65E00',
  },
  closed: { backgroundColor: GREY, borderTopColor: GREY, borderBottomColor: colors.text2 },
});
