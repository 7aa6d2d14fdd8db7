import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { Disc } from '@/components/ui/Disc';
import { EntryRow } from '@/components/ui/EntryRow';
import { Text } from '@/components/ui/Text';
import { siteById } from '@/data/sites';
import { CATEGORY_ICONS } from '@/data/sites/categories';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';
import { colors, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

/** The sites of the route without their stories, shown when the stories cannot be loaded. */
export function SiteList({ siteIds }: { siteIds: readonly number[] }) {
  const t = useLanguageStore((state) => state.t.missions);
  const tc = useTc();
  const visitedIds = useNTOVisitStore((state) => state.visitedIds);
  const sites = siteIds.map(siteById).filter((site) => site !== undefined);
  return (
    <View style={styles.list}>
      <Text kind="heading">{t.sitesInRoute}</Text>
      {sites.map(({ id, name, city, category }) => (
        <EntryRow
          key={id}
          sign={
            visitedIds.has(id) ? (
              <Disc icon="check" color={colors.white} ground={colors.green} />
            ) : (
              <Disc icon={CATEGORY_ICONS[category]} color={colors.text2} />
            )
          }
          name={tc(name)}
          line={tc(city)}
          onPress={() => router.push(`/nto/${id}`)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: space.s } });
