import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/ui/Card';
import { IconWithBackground } from '@/components/ui/IconWithBackground';
import { Icon } from '@/components/ui/Icon';
import { Picture } from '@/components/ui/Picture';
import { PressableOpacity } from '@/components/ui/PressableOpacity';
import { Text } from '@/components/ui/Text';
import { getGroupOfSite, getSiteIdsOfGroup } from '@/data/sites/groups';
import { getSiteById } from '@/data/sites';
import { cdnImage } from '@/services/media';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';
import { colors, radius, space, minTouchSize } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';
import { pluralize } from '@/rules/textFormat';

const STAR_IMAGE = 'assets/images/zvezda-clean.webp';

type Props = { siteId: number; isOpen: boolean; onToggle: () => void };

/** The sites of one town, and the bonus for visiting all of them. */
export function SiteGroupCard({ siteId, isOpen, onToggle }: Props) {
  const t = useLanguageStore((state) => state.t.nto);
  const locale = useLanguageStore((state) => state.locale);
  const tc = useTc();
  const visitedIds = useNTOVisitStore((state) => state.visitedIds);
  const group = getGroupOfSite(siteId);
  if (!group) return null;

  const members = getSiteIdsOfGroup(group);
  const visited = members.filter((id) => visitedIds.has(id)).length;
  const isComplete = visited === members.length;
  const count = `${visited}/${members.length} ${pluralize(t.objects, members.length, locale)}`;
  return (
    <Card style={styles.card}>
      <PressableOpacity
        onPress={onToggle}
        accessibilityState={{ expanded: isOpen }}
        testID="group"
        style={styles.header}
      >
        {isComplete ? (
          <Picture source={cdnImage(STAR_IMAGE)} fit="contain" style={styles.star} />
        ) : (
          <IconWithBackground icon="lock" color={colors.text2} backgroundColor={colors.paperDim} />
        )}
        <View style={{ flex: 1 }}>
          <Text variant="name">{tc(group.name)}</Text>
          <Text variant="sub" color={colors.text2}>
            {isComplete ? `${count}  +${group.bonusXP} ${t.points}` : count}
          </Text>
        </View>
        <Icon name={isOpen ? 'expand-less' : 'expand-more'} size={26} color={colors.text2} />
      </PressableOpacity>
      {isOpen && (
        <View style={styles.members}>
          {members.map((id) => (
            <Member key={id} siteId={id} isVisited={visitedIds.has(id)} isCurrent={id === siteId} />
          ))}
          {!isComplete && (
            <Text variant="subStrong" color={colors.goldDark} style={styles.bonus}>
              {`+${group.bonusXP} ${t.fullSetBonus}`}
            </Text>
          )}
        </View>
      )}
    </Card>
  );
}

function Member({
  siteId,
  isVisited,
  isCurrent,
}: {
  siteId: number;
  isVisited: boolean;
  isCurrent: boolean;
}) {
  const t = useLanguageStore((state) => state.t.nto);
  const tc = useTc();
  const site = getSiteById(siteId);
  if (!site) return null;
  return (
    <PressableOpacity
      disabled={isCurrent}
      onPress={() => router.push(`/nto/${siteId}`)}
      testID={`group-site-${siteId}`}
      style={[styles.member, isCurrent && styles.current]}
    >
      <Icon
        name={isVisited ? 'check-circle' : 'radio-button-unchecked'}
        color={isVisited ? colors.green : colors.text2}
      />
      <Text numberOfLines={1} color={isVisited ? colors.green : colors.ink} style={{ flex: 1 }}>
        {tc(site.name)}
      </Text>
      {isCurrent && (
        <Text variant="labelStrong" color={colors.goldDark}>
          {t.here}
        </Text>
      )}
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: space.l, paddingVertical: space.s },
  header: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: space.m },
  star: { width: 44, height: 44 },
  members: { marginTop: space.xs, marginHorizontal: -space.s, paddingBottom: space.xs },
  member: {
    minHeight: minTouchSize,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingHorizontal: space.s,
    borderRadius: radius.chip,
  },
  current: { backgroundColor: colors.paperDim },
  bonus: { paddingHorizontal: space.s, paddingVertical: space.s },
});
