import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/ui/Card';
import { Icon, type IconName } from '@/components/ui/Icon';
import { Text } from '@/components/ui/Text';
import { getCreatureBySlug } from '@/data/myths/creatures';
import { getItemBySlug } from '@/data/myths/items';
import { getPlaceByNtoId } from '@/data/myths/places';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';
import { colors, radius, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

import { CardTitle } from '../CardTitle';

/** The legend of the site, locked until the player has visited it. */
export function MythCard({ siteId }: { siteId: number }) {
  const t = useLanguageStore((state) => state.t.nto);
  const visitToUnlock = useLanguageStore((state) => state.t.myths.visitToUnlock);
  const tc = useTc();
  const isVisited = useNTOVisitStore((state) => state.visitedIds.has(siteId));
  const place = getPlaceByNtoId(siteId);
  if (!place) return null;

  const renderTitle = (endIcon: IconName) => (
    <CardTitle
      text={t.mythsAndLegends}
      icon="auto-fix-high"
      color={colors.myth.title}
      iconColor={colors.myth.icon}
      end={<Icon name={endIcon} color={colors.myth.icon} />}
    />
  );
  if (!isVisited) {
    return (
      <Card variant="myth" style={styles.card} testID="myth-locked">
        {renderTitle('lock')}
        <Text color={colors.myth.text}>{visitToUnlock}</Text>
      </Card>
    );
  }
  const creature = getCreatureBySlug(place.creatureSlug);
  const item = place.magicItemSlug ? getItemBySlug(place.magicItemSlug) : undefined;
  return (
    <Card
      variant="myth"
      style={styles.card}
      onPress={() => router.push(`/myth/place/${place.slug}`)}
      testID="myth-link"
    >
      {renderTitle('chevron-right')}
      <Text color={colors.myth.text} style={{ fontStyle: 'italic' }}>
        {tc(place.teaserBg ?? place.descriptionBg)}
      </Text>
      <View style={styles.chips}>
        <MythChip icon="place" color={colors.myth.icon} text={place.nameBg} />
        {creature && <MythChip icon="pets" color={colors.madder} text={creature.nameBg} />}
        {item && <MythChip icon="auto-awesome" color={colors.goldDark} text={item.nameBg} />}
      </View>
    </Card>
  );
}

function MythChip({ icon, color, text }: { icon: IconName; color: string; text: string }) {
  const tc = useTc();
  return (
    <View style={styles.chip}>
      <Icon name={icon} size={16} color={color} />
      <Text variant="subStrong" color={colors.myth.title} style={{ flexShrink: 1 }}>
        {tc(text)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: space.l, gap: space.s },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s },
  chip: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    paddingHorizontal: 10,
    paddingVertical: space.xs,
    borderWidth: 1,
    borderColor: colors.myth.edge,
    backgroundColor: colors.paper,
    borderRadius: radius.chip,
  },
});
