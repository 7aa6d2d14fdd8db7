import { Image, StyleSheet, View } from 'react-native';

import { Icon } from '@/components/ui/Icon';
import { PressableOpacity } from '@/components/ui/PressableOpacity';
import { Text } from '@/components/ui/Text';
import { useNow } from '@/components/ui/useNow';
import { useIsLargeText } from '@/components/ui/useIsLargeText';
import type { Booster } from '@/data/shop';
import { useShopStore } from '@/stores/useShopStore';
import { colors, radius, space } from '@/theme';
import { fillPlaceholders } from '@/translations/fillPlaceholders';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useFormatters } from '@/translations/useFormatters';
import { useTc } from '@/translations/useTc';

const HOUR_MS = 3_600_000;

type Props = { booster: Booster; canAfford: boolean; onBuy: () => void };

/** Sells a booster. While one is active, the shelf shows how long it lasts, and another cannot be bought. */
export function BoosterOffer({ booster, canAfford, onBuy }: Props) {
  const t = useLanguageStore((state) => state.t.shop);
  const locale = useLanguageStore((state) => state.locale);
  const tc = useTc();
  const { formatInteger } = useFormatters();
  const isLargeText = useIsLargeText();
  const active = useShopStore((state) => state.activeBooster);
  // `useNow` may be up to a minute late, and so older than the purchase.
  const now = Math.max(useNow(), active?.activatedAt ?? 0);
  const isActive = active !== null && active.expiresAt > now;
  const canBuy = canAfford && !isActive;
  const color = canBuy ? booster.color : DISABLED_COLOR;
  return (
    <View style={[styles.container, { borderColor: color }]} testID="booster">
      <Image
        source={require('../../../assets/images/panel.webp')}
        resizeMode="cover"
        style={styles.background}
      />
      <View style={styles.title}>
        <Icon name="bolt" size={22} color={booster.color} />
        <Text variant="heading" color={colors.cream}>
          {t.boosters}
        </Text>
      </View>
      <Text variant="sub" color={colors.cream2} center>
        {t.boostersHint}
      </Text>
      {isActive && (
        <View style={[styles.activeBooster, { borderColor: booster.color }]} testID="active-booster">
          <Icon name="bolt" size={28} color={booster.color} />
          <View style={{ flex: 1 }}>
            <Text variant="strong" color={colors.cream}>
              {fillPlaceholders(t.boosterActive, { multiplier: active.multiplier })}
            </Text>
            <Text variant="sub" color={colors.cream2}>
              {fillPlaceholders(t.endsIn, { hours: Math.ceil((active.expiresAt - now) / HOUR_MS) })}
            </Text>
          </View>
          <Icon name="timer" size={24} color={colors.gold} />
        </View>
      )}
      <View style={!canBuy && { opacity: 0.5 }}>
        <View style={styles.pictureArea}>
          {canBuy && <Image source={require('../../../assets/images/rays.webp')} style={styles.rays} />}
          <Image source={require('../../../assets/images/shop/booster-x2.webp')} style={styles.picture} />
        </View>
        <View style={styles.shelf} />
        <View style={styles.offer}>
          <View style={[styles.text, isLargeText && { minWidth: '100%' }]}>
            <Text variant="title" color={color}>
              {tc(booster.nameBg).toLocaleUpperCase(locale)}
            </Text>
            <Text variant="sub" color={colors.cream}>
              {tc(booster.descriptionBg)}
            </Text>
            <View style={styles.facts}>
              <Icon name="star" size={18} color={colors.gold} />
              <Text variant="subStrong" color={colors.cream}>
                {fillPlaceholders(t.hours, { hours: booster.durationHours })}
              </Text>
              <Text variant="subStrong" color={colors.goldLight}>
                {fillPlaceholders(t.cost, { points: formatInteger(booster.price) })}
              </Text>
            </View>
          </View>
          <PressableOpacity
            onPress={onBuy}
            disabled={!canBuy}
            label={`${t.buy}: ${tc(booster.nameBg)}, ${fillPlaceholders(t.cost, { points: booster.price })}`}
            testID="buy-booster"
            style={[styles.buyButton, canBuy ? { backgroundColor: color } : styles.disabledButton]}
          >
            <Icon name="monetization-on" size={22} color={colors.ink} />
            <Text variant="rowNumber" accessibilityRole="text">
              {formatInteger(booster.price)}
            </Text>
          </PressableOpacity>
        </View>
      </View>
    </View>
  );
}

const DISABLED_COLOR = '#9E9E9E';

const styles = StyleSheet.create({
  container: {
    borderRadius: radius.prize,
    borderWidth: 2,
    borderBottomWidth: 5,
    backgroundColor: '#2E1A14',
    overflow: 'hidden',
  },
  background: { position: 'absolute', width: '100%', height: '100%' },
  title: {
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    gap: space.s,
    paddingTop: space.l,
  },
  activeBooster: {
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
  pictureArea: { height: 162, alignItems: 'center', justifyContent: 'flex-end' },
  rays: { position: 'absolute', bottom: -160, width: 320, height: 320, opacity: 0.55 },
  picture: { width: 164, height: 164, marginBottom: -8 },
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
  buyButton: {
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
  disabledButton: {
    backgroundColor: DISABLED_COLOR,
    borderTopColor: DISABLED_COLOR,
    borderBottomColor: colors.text2,
  },
});
