import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/ui/Card';
import { Disc } from '@/components/ui/Disc';
import { Icon } from '@/components/ui/Icon';
import { Picture } from '@/components/ui/Picture';
import { Press } from '@/components/ui/Press';
import { Text } from '@/components/ui/Text';
import { groupOfSite, sitesOfGroup } from '@/data/sites/groups';
import { siteById } from '@/data/sites';
import { cdnImage } from '@/services/media';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';
import { colors, radius, space, touch } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';
import { agreeing } from '@/rules/wording';

const STAR_IMAGE = 'assets/images/zvezda-clean.webp';

type Props = { siteId: number; isOpen: boolean; onToggle: () => void };

/** The sites of one town, and the bonus for visiting all of them. */
export function GroupCard({ siteId, isOpen, onToggle }: Props) {
  const t = useLanguageStore((state) => state.t.nto);
  const locale = useLanguageStore((state) => state.locale);
  const tc = useTc();
  const visitedIds = useNTOVisitStore((state) => state.visitedIds);
  const group = groupOfSite(siteId);
  if (!group) return null;

  const members = sitesOfGroup(group);
  const visited = members.filter((id) => visitedIds.has(id)).length;
  const isComplete = visited === members.length;
  const count = `${visited}/${members.length} ${agreeing(t.objects, members.length, locale)}`;
  return (
    <Card style={styles.card}>
      <Press
        onPress={onToggle}
        accessibilityState={{ expanded: isOpen }}
        testID="group"
        style={styles.header}
      >
        {isComplete ? (
          <Picture source={cdnImage(STAR_IMAGE)} fit="contain" style={styles.star} />
        ) : (
          <Disc icon="lock" color={colors.text2} ground={colors.paperDim} />
        )}
        <View style={{ flex: 1 }}>
          <Text kind="name">{tc(group.name)}</Text>
          <Text kind="sub" color={colors.text2}>
            {isComplete ? `${count}  +${group.bonusXP} ${t.points}` : count}
          </Text>
        </View>
        <Icon name={isOpen ? 'expand-less' : 'expand-more'} size={26} color={colors.text2} />
      </Press>
      {isOpen && (
        <View style={styles.members}>
          {members.map((id) => (
            <Member key={id} siteId={id} isVisited={visitedIds.has(id)} isCurrent={id === siteId} />
          ))}
          {!isComplete && (
            <Text kind="subStrong" color={colors.goldDark} style={styles.bonus}>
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
  const site = siteById(siteId);
  if (!site) return null;
  return (
    <Press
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
        <Text kind="labelStrong" color={colors.goldDark}>
          {t.here}
        </Text>
      )}
    </Press>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: space.l, paddingVertical: space.s },
  header: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: space.m },
  star: { width: 44, height: 44 },
  members: { marginTop: space.xs, marginHorizontal: -space.s, paddingBottom: space.xs },
  member: {
    minHeight: touch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingHorizontal: space.s,
    borderRadius: radius.chip,
  },
  current: { backgroundColor: colors.paperDim },
  bonus: { paddingHorizontal: space.s, paddingVertical: space.s },
});
