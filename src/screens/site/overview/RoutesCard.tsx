import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/ui/Card';
import { Icon, type IconName } from '@/components/ui/Icon';
import { Press } from '@/components/ui/Press';
import { Text } from '@/components/ui/Text';
import { routesThrough } from '@/data/routes/heads';
import { colors, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';
import { agreeing } from '@/rules/wording';

import { CardTitle } from '../CardTitle';

/** The historical routes that pass through the site. */
export function RoutesCard({ siteId }: { siteId: number }) {
  const t = useLanguageStore((state) => state.t.nto);
  const locale = useLanguageStore((state) => state.locale);
  const tc = useTc();
  const routes = routesThrough(siteId);
  if (!routes.length) return null;
  return (
    <Card style={styles.card}>
      <CardTitle text={`🗺 ${t.historicalRoutes}`} />
      {routes.map(({ id, name, icon, color, siteIds }) => (
        <Press
          key={id}
          onPress={() => router.push(`/route/${id}`)}
          testID={`route-${id}`}
          style={styles.route}
        >
          <View style={[styles.edge, { backgroundColor: color }]} />
          <Icon name={icon as IconName} size={24} color={color} />
          <View style={{ flex: 1 }}>
            <Text kind="name">{tc(name)}</Text>
            <Text kind="sub" color={colors.text2}>
              {`${siteIds.length} ${agreeing(t.objects, siteIds.length, locale)}`}
            </Text>
          </View>
          <Icon name="chevron-right" size={24} color={colors.text2} />
        </Press>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: space.l, gap: space.s },
  route: { minHeight: 60, flexDirection: 'row', alignItems: 'center', gap: space.m },
  edge: { alignSelf: 'stretch', width: 4, borderRadius: 2 },
});
