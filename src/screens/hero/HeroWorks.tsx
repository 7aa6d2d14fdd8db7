import { router } from 'expo-router';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { POEM_TYPE_ICONS } from '@/components/heroes/poemTypeIcons';
import { usePoemPlayer } from '@/components/heroes/usePoemPlayer';
import { Icon, type IconName } from '@/components/ui/Icon';
import { PressableOpacity } from '@/components/ui/PressableOpacity';
import { Text } from '@/components/ui/Text';
import { useAsyncData } from '@/components/ui/useAsyncData';
import type { Hero } from '@/data/heroes';
import { getPoemsByHero, type Poem } from '@/data/poems/catalogue';
import { formatDuration } from '@/rules/poems';
import { colors, radius, space } from '@/theme';
import { loadPoemTexts } from '@/translations/loadContent';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

import { HeroSection } from './HeroSection';

type Props = { hero: Hero; isUnlocked: boolean };

/** Poems, songs and prose by the hero or about them. */
export function HeroWorks({ hero, isUnlocked }: Props) {
  const works = getPoemsByHero(hero.slug);
  return works.length > 0 && <WorkList hero={hero} isUnlocked={isUnlocked} works={works} />;
}

function WorkList({ hero, isUnlocked, works }: Props & { works: readonly Poem[] }) {
  const t = useLanguageStore((state) => state.t);
  const texts = useAsyncData(loadPoemTexts, hero.slug).value;
  const player = usePoemPlayer();
  return (
    <HeroSection icon="auto-stories" title={t.heroDetail.works} testID="works">
      {works.map((work, index) => (
        <View key={work.id} style={[styles.work, index > 0 && styles.divided]}>
          <WorkText work={work} excerpt={texts?.[work.id]?.excerptBg} />
          {isUnlocked && work.durationSec > 0 ? (
            <PlayButton work={work} player={player} />
          ) : (
            <WorkKind work={work} />
          )}
        </View>
      ))}
      <PressableOpacity onPress={() => router.push('/(tabs)/poetry')} style={styles.all} testID="all-works">
        <Text variant="strong" color={colors.oak}>
          {t.heroDetail.seeAllWorks}
        </Text>
        <Icon name="arrow-forward" size={20} color={colors.oak} />
      </PressableOpacity>
    </HeroSection>
  );
}

function WorkText({ work, excerpt }: { work: Poem; excerpt?: string }) {
  const tc = useTc();
  const author = [tc(work.authorBg), work.yearWritten].filter(Boolean).join(', ');
  return (
    <View style={{ flex: 1, gap: 2 }}>
      <View style={styles.title}>
        <Icon name={POEM_TYPE_ICONS[work.type]} size={20} color={work.color} />
        <Text variant="name" numberOfLines={2} style={{ flex: 1 }}>
          {tc(work.titleBg)}
        </Text>
      </View>
      {author !== '' && (
        <Text variant="label" color={colors.text2}>
          {author}
        </Text>
      )}
      {/* An empty text keeps the height while the excerpt loads. */}
      <Text variant="verseSmall" numberOfLines={2} color={colors.text2}>
        {excerpt === undefined ? '\n' : tc(excerpt)}
      </Text>
    </View>
  );
}

const PLAY_ICONS: Partial<Record<string, IconName>> = { playing: 'pause', failed: 'refresh' };

function PlayButton({ work, player }: { work: Poem; player: ReturnType<typeof usePoemPlayer> }) {
  const t = useLanguageStore((state) => state.t);
  const tc = useTc();
  const { now, start, pause, resume } = player;
  const state = now.id === work.id ? now.state : 'idle';
  const isActive = state === 'playing' || state === 'paused' || state === 'loading';
  const pressPlay = () => {
    if (state === 'playing') pause();
    else if (state === 'paused') resume();
    else void start(work);
  };
  return (
    <PressableOpacity
      label={`${state === 'playing' ? t.myths.pauseAudio : t.common.play}: ${tc(work.titleBg)}`}
      disabled={state === 'loading'}
      onPress={pressPlay}
      style={[styles.play, { borderColor: work.color }, isActive && { backgroundColor: work.color }]}
      testID={`play-${work.id}`}
    >
      {state === 'loading' ? (
        <ActivityIndicator color={colors.white} />
      ) : (
        <Icon
          name={PLAY_ICONS[state] ?? 'play-arrow'}
          size={28}
          color={isActive ? colors.white : work.color}
        />
      )}
    </PressableOpacity>
  );
}

function WorkKind({ work }: { work: Poem }) {
  const t = useLanguageStore((state) => state.t.heroDetail);
  return (
    <View style={styles.kind}>
      <Text variant="labelStrong" color={colors.text2}>
        {work.durationSec > 0 ? formatDuration(work.durationSec) : work.type === 'prose' ? t.prose : t.text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  work: { flexDirection: 'row', alignItems: 'center', gap: space.m, paddingVertical: space.m },
  divided: { borderTopWidth: 1, borderTopColor: colors.line },
  title: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  play: {
    width: 48,
    height: 48,
    borderRadius: 24,
    borderWidth: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  kind: {
    paddingHorizontal: 10,
    paddingVertical: space.xs,
    borderRadius: radius.chip,
    borderWidth: 1,
    borderColor: colors.edge,
  },
  all: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: space.s, minHeight: 48 },
});
