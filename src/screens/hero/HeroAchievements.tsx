import { StyleSheet, View } from 'react-native';

import { XPSlotMachine } from '@/components/reveal';
import { celebrate } from '@/components/reveal/celebrate';
import { IconWithBackground } from '@/components/ui/IconWithBackground';
import { Icon, type IconName } from '@/components/ui/Icon';
import { PressableOpacity } from '@/components/ui/PressableOpacity';
import { ProgressBar } from '@/components/ui/ProgressBar';
import { Text } from '@/components/ui/Text';
import { useHeroStore } from '@/stores/useHeroStore';
import { colors, withOpacity, radius, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { HeroSection } from './HeroSection';
import type { HeroState } from './useHeroState';

/** Visit all sites, read the story, ask the hero: all three together pay a bonus once. */
export function HeroAchievements({ slug, state }: { slug: string; state: HeroState }) {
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
    <HeroSection icon="emoji-events" title={t.achievements} dark testID="achievements">
      <Goal
        icon="explore"
        title={t.visitAllPlaces}
        line={`${visited} / ${sites.length} ${t.objectsCount}`}
        isDone={hasVisitedAll}
        end={<ProgressBar progress={share} onDark height={6} style={{ width: 48 }} />}
      />
      <Goal
        icon="menu-book"
        title={t.readFullStory}
        line={hasRead ? t.readDone : t.unlockAndRead}
        isDone={hasRead}
      />
      <Goal icon="chat" title={t.askTheHero} line={hasAsked ? t.askedDone : t.askInChat} isDone={hasAsked} />
      {hasVisitedAll && hasRead && hasAsked ? (
        <PressableOpacity
          onPress={() => void claim()}
          disabled={isRewarded}
          accessibilityState={{ disabled: isRewarded }}
          style={[styles.bonus, styles.claim, isRewarded ? { opacity: 0.6 } : styles.glow]}
          testID="claim-bonus"
        >
          <Icon name={isRewarded ? 'verified' : 'emoji-events'} size={24} color={colors.white} />
          <Text variant="strong" color={colors.white} style={{ flexShrink: 1 }}>
            {isRewarded ? t.bonusClaimed : t.claimBonus}
          </Text>
        </PressableOpacity>
      ) : (
        <View style={[styles.bonus, styles.empty]}>
          <Icon name="emoji-events" size={22} color={colors.gold} />
          <Text variant="subStrong" color={colors.goldLight} style={{ flexShrink: 1 }}>
            {t.completeAllForBonus}
          </Text>
        </View>
      )}
    </HeroSection>
  );
}

type GoalProps = { icon: IconName; title: string; line: string; isDone: boolean; end?: React.ReactNode };

function Goal({ icon, title, line, isDone, end }: GoalProps) {
  return (
    <View style={styles.goal}>
      <IconWithBackground
        icon={icon}
        color={isDone ? colors.ink : colors.cream2}
        backgroundColor={isDone ? colors.gold : colors.transparent}
        style={[styles.seal, isDone && { borderColor: colors.goldLight }]}
      />
      <View style={{ flex: 1 }}>
        <Text variant="strong" color={colors.cream}>
          {title}
        </Text>
        <Text variant="sub" color={colors.cream2}>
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
  glow: { boxShadow: `0 0 20px ${withOpacity(colors.gold, 0.75)}` },
});
