import { useMemo } from 'react';
import { Linking, StyleSheet, View } from 'react-native';

import { MapWebView } from '@/components/site/MapWebView';
import { Card } from '@/components/ui/Card';
import { Icon, type IconName } from '@/components/ui/Icon';
import { PressableOpacity } from '@/components/ui/PressableOpacity';
import { Text } from '@/components/ui/Text';
import type { NTOSite } from '@/data/sites';
import { createRouteMapPage } from '@/services/routeMap';
import { MAPS_LINK, WAZE_LINK } from '@/services/settings';
import { colors, withOpacity, radius, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

const PIN_COLOR = '#F44336';

/** A map with the route to the site, and links to navigation apps. Load it with `lazy`: the map library is large. */
export default function NavigationPanel({ site }: { site: NTOSite }) {
  const t = useLanguageStore((state) => state.t.nto);
  const tc = useTc();
  const { latitude, longitude } = site;
  const minutes = useLanguageStore((state) => state.t.tripPlanner.min);
  const page = useMemo(
    () => createRouteMapPage({ latitude, longitude }, minutes),
    [latitude, longitude, minutes],
  );
  return (
    <Card style={styles.card} testID="navigation">
      <View style={styles.head}>
        <Icon name="place" size={26} color={PIN_COLOR} />
        <View style={{ flex: 1 }}>
          <Text variant="name" numberOfLines={1}>
            {tc(site.name)}
          </Text>
          <Text variant="sub" color={colors.text2}>
            {tc(site.city)}
          </Text>
        </View>
      </View>
      <View style={styles.map}>
        <MapWebView page={page} label={tc(site.name)} />
        <View style={styles.coordinates}>
          <Text variant="label" color={colors.goldLight} style={{ fontFamily: 'monospace' }}>
            {`${latitude.toFixed(4)}, ${longitude.toFixed(4)}`}
          </Text>
        </View>
      </View>
      <Text variant="labelStrong" color={colors.text2} style={{ letterSpacing: 1 }}>
        {t.openWith}
      </Text>
      <View style={styles.apps}>
        <AppLink
          name="Google Maps"
          icon="map"
          url={`${MAPS_LINK}/maps/dir/?api=1&destination=${latitude},${longitude}&travelmode=driving`}
        />
        <AppLink
          name="Waze"
          icon="navigation"
          url={`${WAZE_LINK}/ul?ll=${latitude},${longitude}&navigate=yes`}
        />
      </View>
    </Card>
  );
}

function AppLink({ name, icon, url }: { name: string; icon: IconName; url: string }) {
  return (
    <PressableOpacity
      onPress={() => void Linking.openURL(url).catch(() => undefined)}
      accessibilityRole="link"
      testID={`open-${icon}`}
      style={styles.app}
    >
      <View style={styles.tile}>
        <Icon name={icon} size={28} color={colors.goldLight} />
      </View>
      <Text variant="subStrong">{name}</Text>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  card: { padding: space.l, gap: space.m },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  map: {
    height: 180,
    borderRadius: radius.card,
    overflow: 'hidden',
    backgroundColor: colors.oak,
  },
  coordinates: {
    position: 'absolute',
    bottom: space.s,
    alignSelf: 'center',
    paddingHorizontal: space.m,
    paddingVertical: space.xs,
    borderRadius: radius.round,
    backgroundColor: withOpacity(colors.ink, 0.75),
    pointerEvents: 'none',
  },
  apps: { flexDirection: 'row', justifyContent: 'space-around' },
  app: { alignItems: 'center', gap: 6, minWidth: 110 },
  tile: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.card,
    backgroundColor: colors.oak,
  },
});
