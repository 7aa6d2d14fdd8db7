import { Linking, StyleSheet, View } from 'react-native';

import { BackButton } from '@/components/shell/BackButton';
import { getCategoryLabels } from '@/components/site/categoryLabels';
import { Beam } from '@/components/ui/Beam';
import { Button } from '@/components/ui/Button';
import { Card } from '@/components/ui/Card';
import { Chip } from '@/components/ui/Chip';
import { Icon, type IconName } from '@/components/ui/Icon';
import { Press } from '@/components/ui/Press';
import { Screen } from '@/components/ui/Screen';
import { Text } from '@/components/ui/Text';
import { useLoaded } from '@/components/ui/useLoaded';
import { CATEGORY_COLORS, CATEGORY_ICONS } from '@/data/siteCategories';
import type { NTOSite } from '@/data/sites';
import { colors, space, touch } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

/** Hands an address to another app. A phone without one for it stays where it is. */
const handOff = (address: string) => void Linking.openURL(address).catch(() => undefined);

const detailOf = async (siteId: number) => (await import('@/data/siteDetails')).NTO_DETAILS[siteId];

type Props = { site: NTOSite; visited: boolean; badge: React.ReactNode; onBack: () => void };

/** What a visitor needs to know of one site, and the way there. */
export function SiteInfo({ site, visited, badge, onBack }: Props) {
  const t = useLanguageStore((state) => state.t);
  const detail = useLoaded(detailOf, site.id);
  const { latitude, longitude, category } = site;
  return (
    <Screen
      testID="site-info"
      header={
        <Beam title={`#${site.id} ${site.name}`} left={<BackButton onPress={onBack} />} right={badge} />
      }
      contentStyle={styles.page}
    >
      <View style={styles.between}>
        <Chip
          icon={CATEGORY_ICONS[category] as IconName}
          text={getCategoryLabels(t)[category]}
          color={CATEGORY_COLORS[category]}
        />
        <View style={styles.place}>
          <Icon name="place" size={18} />
          <Text kind="sub" color={colors.oak} style={{ flexShrink: 1 }}>
            {`${site.city}, ${t.ntoMap.regionAbbr} ${site.region}`}
          </Text>
        </View>
      </View>
      <Text kind="title">{site.name}</Text>
      <View style={styles.between}>
        <Chip
          icon={visited ? 'check-circle' : 'radio-button-unchecked'}
          text={visited ? t.ntoMap.visited : t.ntoMap.notVisited}
          color={visited ? colors.green : colors.text2}
        />
        <Text kind="sub" color={colors.oak}>{`Обект #${site.id}`}</Text>
      </View>
      <Card style={styles.card}>
        <Icon name="info-outline" />
        <Text style={{ flex: 1 }}>{detail?.description ?? t.ntoMap.descriptionSoon}</Text>
      </Card>
      <Button
        icon="directions"
        title={t.ntoMap.navigateTo}
        onPress={() => handOff(`google.navigation:q=${latitude},${longitude}`)}
      />
      {!!detail?.tips && (
        <Card look="fact" style={styles.card}>
          <Icon name="lightbulb" color={colors.goldDark} />
          <View style={{ flex: 1 }}>
            <Text kind="name">{t.ntoMap.tip}</Text>
            <Text>{detail.tips}</Text>
          </View>
        </Card>
      )}
      <Card style={{ paddingHorizontal: space.l }}>
        <Fact
          icon="my-location"
          label={t.ntoMap.coordinates}
          value={`${latitude.toFixed(4)}°N, ${longitude.toFixed(4)}°E`}
        />
        <Fact icon="schedule" label={t.ntoMap.workingHours} value={detail?.workingHours} />
        <Fact icon="confirmation-number" label={t.ntoMap.admission} value={detail?.admission} />
        <Fact
          icon="phone"
          label={t.ntoMap.phone}
          value={detail?.phone}
          onPress={() => handOff(`tel:${detail?.phone}`)}
        />
      </Card>
    </Screen>
  );
}

type FactProps = { icon: IconName; label: string; value?: string; onPress?: () => void };

function Fact({ icon, label, value, onPress }: FactProps) {
  if (!value) return null;
  const content = (
    <>
      <Icon name={icon} />
      <View style={{ flex: 1 }}>
        <Text kind="label" color={colors.text2}>
          {label}
        </Text>
        <Text
          color={onPress ? colors.blue : colors.ink}
          style={onPress && { textDecorationLine: 'underline' }}
        >
          {value}
        </Text>
      </View>
    </>
  );
  return onPress ? (
    <Press accessibilityRole="link" onPress={onPress} style={styles.fact}>
      {content}
    </Press>
  ) : (
    <View style={styles.fact}>{content}</View>
  );
}

const styles = StyleSheet.create({
  page: { padding: space.l, gap: space.m },
  between: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.s,
  },
  place: { flexDirection: 'row', alignItems: 'center', gap: space.xs, flexShrink: 1 },
  card: { flexDirection: 'row', gap: space.m, padding: space.l },
  fact: { flexDirection: 'row', alignItems: 'center', gap: space.m, minHeight: touch, paddingVertical: 6 },
});
