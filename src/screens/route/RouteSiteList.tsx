import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { IconWithBackground } from '@/components/ui/IconWithBackground';
import { ListItem } from '@/components/ui/ListItem';
import { Text } from '@/components/ui/Text';
import { getSiteById } from '@/data/sites';
import { CATEGORY_ICONS } from '@/data/sites/categories';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';
import { colors, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

/** The sites of the route without their stories, shown when the stories cannot be loaded. */
export function RouteSiteList({ siteIds }: { siteIds: readonly number[] }) {
  const t = useLanguageStore((state) => state.t.missions);
  const tc = useTc();
  const visitedIds = useNTOVisitStore((state) => state.visitedIds);
  const sites = siteIds.map(getSiteById).filter((site) => site !== undefined);
  return (
    <View style={styles.list}>
      <Text variant="heading">{t.sitesInRoute}</Text>
      {sites.map(({ id, name, city, category }) => (
        <ListItem
          key={id}
          left={
            visitedIds.has(id) ? (
              <IconWithBackground icon="check" color={colors.white} backgroundColor={colors.green} />
            ) : (
              <IconWithBackground icon={CATEGORY_ICONS[category]} color={colors.text2} />
            )
          }
          title={tc(name)}
          subtitle={tc(city)}
          onPress={() => router.push(`/nto/${id}`)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: space.s } });
