import { StyleSheet, View } from 'react-native';

import { XPSlotMachine } from '@/components/reveal';
import { celebrate } from '@/components/reveal/celebrate';
import { Disc } from '@/components/ui/Disc';
import { Icon, type IconName } from '@/components/ui/Icon';
import { Press } from '@/components/ui/Press';
import { ProgressBar } from '@/components/ui/ProgressBar';
import { Text } from '@/components/ui/Text';
import { useHeroStore } from '@/stores/useHeroStore';
import { colors, fade, radius, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { Chapter } from './Parts';
import type { HeroState } from './useHero';

/** Visit all sites, read the story, ask the hero: all three together pay a bonus once. */
export function Achievements({ slug, state }: { slug: string; state: HeroState }) {
  const t = useLanguageStore((store) => store.t.heroDetail);
  const hasRead = useHeroStore((store) => store.read.has(slug));
  const hasAsked = useHeroStore((store) => store.asked.has(slug));
  const isRewarded = useHeroStore((store) => store.rewarded.has(slug));
  const { sites, visited, share } = state;
  const hasVisitedAll = sites.length > 0 && visited >= sites.length;

  const claim = async () => {
    const { points, boost } = await useHeroStore.getState().claimBonus(slug);
    if (!points) return;
    celebrate(XPSlotMachine, {
      rewards: [{ label: t.bonusClaimed, icon: 'emoji-events', xp: points }],
      boost,
    });
  };

  return (
    <Chapter icon="emoji-events" title={t.achievements} dark testID="achievements">
      <Goal
        icon="explore"
        title={t.visitAllPlaces}
        line={`${visited} / ${sites.length} ${t.objectsCount}`}
        isDone={hasVisitedAll}
        end={<ProgressBar share={share} onOak height={6} style={{ width: 48 }} />}
      />
      <Goal
        icon="menu-book"
        title={t.readFullStory}
        line={hasRead ? t.readDone : t.unlockAndRead}
        isDone={hasRead}
      />
      <Goal icon="chat" title={t.askTheHero} line={hasAsked ? t.askedDone : t.askInChat} isDone={hasAsked} />
      {hasVisitedAll && hasRead && hasAsked ? (
        <Press
          onPress={() => void claim()}
          disabled={isRewarded}
          accessibilityState={{ disabled: isRewarded }}
          style={[styles.bonus, styles.claim, isRewarded ? { opacity: 0.6 } : styles.glow]}
          testID="claim-bonus"
        >
          <Icon name={isRewarded ? 'verified' : 'emoji-events'} size={24} color={colors.white} />
          <Text kind="strong" color={colors.white} style={{ flexShrink: 1 }}>
            {isRewarded ? t.bonusClaimed : t.claimBonus}
          </Text>
        </Press>
      ) : (
        <View style={[styles.bonus, styles.empty]}>
          <Icon name="emoji-events" size={22} color={colors.gold} />
          <Text kind="subStrong" color={colors.goldLight} style={{ flexShrink: 1 }}>
            {t.completeAllForBonus}
          </Text>
        </View>
      )}
    </Chapter>
  );
}

type GoalProps = { icon: IconName; title: string; line: string; isDone: boolean; end?: React.ReactNode };

function Goal({ icon, title, line, isDone, end }: GoalProps) {
  return (
    <View style={styles.goal}>
      <Disc
        icon={icon}
        color={isDone ? colors.ink : colors.cream2}
        ground={isDone ? colors.gold : colors.clear}
        style={[styles.seal, isDone && { borderColor: colors.goldLight }]}
      />
      <View style={{ flex: 1 }}>
        <Text kind="strong" color={colors.cream}>
          {title}
        </Text>
        <Text kind="sub" color={colors.cream2}>
          {line}
        </Text>
      </View>
      {isDone ? (
        <Icon name="check-circle" size={26} color={DONE_COLOR} />
      ) : (
        (end ?? <Icon name="lock-outline" size={22} color={colors.cream2} />)
      )}
    </View>
  );
}

/** A green with enough contrast on oak. */
const DONE_COLOR = '#7CB66B';

const styles = StyleSheet.create({
  goal: { flexDirection: 'row', alignItems: 'center', gap: space.m, minHeight: 64 },
  seal: { borderWidth: 1.5, borderColor: colors.placeholder },
  bonus: {
    minHeight: 54,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    marginTop: space.s,
    paddingHorizontal: space.m,
    borderRadius: radius.card,
  },
  empty: { borderWidth: 1.5, borderStyle: 'dashed', borderColor: colors.gold },
  claim: {
    borderTopWidth: 1.5,
    borderBottomWidth: 4,
    borderTopColor: DONE_COLOR,
    borderBottomColor: '#16451A',
    backgroundColor: colors.green,
  },
  glow: { boxShadow: `0 0 20px ${fade(colors.gold, 0.75)}` },
});
