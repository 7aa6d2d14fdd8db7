import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/ui/Card';
import { ListItem } from '@/components/ui/ListItem';
import { Icon } from '@/components/ui/Icon';
import { getRouteSummariesForSite } from '@/data/routes/summaries';
import { space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';
import { pluralize } from '@/rules/textFormat';

import { CardTitle } from '../CardTitle';

/** The historical routes that pass through the site. */
export function RoutesCard({ siteId }: { siteId: number }) {
  const t = useLanguageStore((state) => state.t.nto);
  const locale = useLanguageStore((state) => state.locale);
  const tc = useTc();
  const routes = getRouteSummariesForSite(siteId);
  if (!routes.length) return null;
  return (
    <Card style={styles.card}>
      <CardTitle text={`🗺 ${t.historicalRoutes}`} />
      {routes.map(({ id, name, icon, color, siteIds }) => (
        <ListItem
          key={id}
          variant="bare"
          multiline
          left={
            <>
              <View style={[styles.edge, { backgroundColor: color }]} />
              <Icon name={icon} size={24} color={color} />
            </>
          }
          title={tc(name)}
          subtitle={`${siteIds.length} ${pluralize(t.objects, siteIds.length, locale)}`}
          onPress={() => router.push(`/route/${id}`)}
          testID={`route-${id}`}
        />
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: space.l, gap: space.s },
  edge: { alignSelf: 'stretch', width: 4, borderRadius: 2 },
});
