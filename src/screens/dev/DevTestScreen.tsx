import { Redirect, useLocalSearchParams } from 'expo-router';
import { useEffect, type ReactElement } from 'react';
import { StyleSheet } from 'react-native';

import {
  ArtifactReveal,
  BadgeDrop,
  CardDrop,
  HeroUnlockReveal,
  LevelUpReveal,
  MissionComplete,
  RewardSummary,
  StampDrop,
  VictoryScreen,
  XPSlotMachine,
  type BadgeDropProps,
} from '@/components/reveal';
import { celebrate } from '@/components/reveal/celebrate';
import { Button } from '@/components/ui/Button';
import { Page } from '@/components/ui/Page';
import { MEDAL_IMAGES } from '@/data/badges/images';
import { CARD_IMAGES } from '@/data/cards/media';
import { LEVELS } from '@/data/levels';
import { MYTH_STAMP_IMAGES } from '@/data/myths/media';
import { NTO_STAMP_MAP } from '@/data/sites/media';
import { cdnImage, cdnUrl } from '@/services/media';
import { DEV_TOOLS } from '@/services/settings';
import { space } from '@/theme';

import { GeoTrials } from './GeoTrials';

type End = () => void;

const stamp = NTO_STAMP_MAP[25]!;
const rows = [
  { label: 'Посещение', icon: 'place', xp: 30 },
  { label: 'Първо в града', icon: 'star', xp: 50 },
  { label: 'Значка: Пазител', icon: 'military-tech', xp: 100 },
];

const badge = (end: End, more: Partial<BadgeDropProps> = {}) => (
  <BadgeDrop
    visible
    image={cdnImage('assets/images/badges/badge-visit-rare.webp')}
    badgeName="Пазител на Търново"
    badgeType="visit"
    rarity="rare"
    description="Посетихте 3 обекта в региона"
    onComplete={end}
    {...more}
  />
);

const medal = (end: End, metal: keyof typeof MEDAL_IMAGES, name: string, rarity: BadgeDropProps['rarity']) =>
  badge(end, {
    image: cdnImage(MEDAL_IMAGES[metal]),
    badgeName: name,
    badgeType: 'medal',
    rarity,
    description: 'Пътят на Левски',
    showFireworks: metal === 'gold',
  });

/** Every celebration with a sample prize. */
const SAMPLES: Record<string, (end: End) => ReactElement> = {
  stamp: (end) => (
    <StampDrop
      visible
      image={cdnImage(stamp.image)}
      placeName="Крепост Царевец"
      subtitle="Велико Търново, Велико Търново"
      badgeText={stamp.badge}
      onComplete={end}
    />
  ),
  'stamp-light': (end) => (
    <StampDrop
      visible
      showLottie
      image={cdnImage(stamp.image)}
      placeName="Крепост Царевец"
      subtitle="Велико Търново"
      onComplete={end}
    />
  ),
  'myth-stamp': (end) => (
    <StampDrop
      visible
      image={cdnImage(MYTH_STAMP_IMAGES.perperikon!)}
      placeName="Перперикон"
      subtitle="Източни Родопи"
      badgeText="Легендарно"
      badgeColor="#C8A84E"
      mythTheme
      noClip
      onComplete={end}
    />
  ),
  slot: (end) => <XPSlotMachine visible rewards={rows} onComplete={end} />,
  'slot-one': (end) => <XPSlotMachine visible rewards={rows.slice(0, 1)} onComplete={end} />,
  'myth-slot': (end) => (
    <XPSlotMachine
      visible
      mythTheme
      rewards={[
        { label: 'Перперикон', icon: 'auto-awesome', xp: 100 },
        { label: 'Ламя', icon: 'pets', xp: 20 },
        { label: 'Лирата на Орфей', icon: 'auto-fix-high', xp: 15 },
      ]}
      onComplete={end}
    />
  ),
  badge: (end) => badge(end),
  'badge-quiet': (end) => badge(end, { showFireworks: false }),
  'badge-legendary': (end) =>
    badge(end, { rarity: 'legendary', image: cdnImage('assets/images/badges/badge-visit-legendary.webp') }),
  'medal-bronze': (end) => medal(end, 'bronze', 'Бронзов медал', 'uncommon'),
  'medal-silver': (end) => medal(end, 'silver', 'Сребърен медал', 'rare'),
  'medal-gold': (end) => medal(end, 'gold', 'Златен медал', 'legendary'),
  level: (end) => <LevelUpReveal level={LEVELS[4]!} onComplete={end} />,
  artifact: (end) => (
    <ArtifactReveal
      visible
      artifactName="Златен пръстен на Калоян"
      artifactImage={null}
      artifactIcon="diamond"
      rarity="epic"
      xpReward={200}
      lore="Намерен в гроба на царя при църквата „Св. 40 мъченици“ в Търново."
      onClose={end}
    />
  ),
  hero: (end) => (
    <HeroUnlockReveal
      visible
      image={cdnImage('assets/images/heroes/kaloyan.webp')}
      heroName="Калоян"
      heroSlug="kaloyan"
      heroColor="#B71C1C"
      onComplete={end}
    />
  ),
  card: (end) => (
    <CardDrop
      visible
      cardId="kaloyan"
      cardName="Цар Калоян"
      cardTitle="Ромеоубиецът"
      cardAbility="Разгромява кръстоносците при Одрин"
      cardType="hero"
      rarity="legendary"
      image={cdnImage(CARD_IMAGES.kaloyan!)}
      seriesName="Асеневци"
      onComplete={end}
    />
  ),
  mission: (end) => (
    <MissionComplete
      visible
      missionName="Пътят на Левски"
      missionYear="1869–1873"
      heroImage={cdnImage('assets/images/Nagradi/levski-path/mission-hero.webp')}
      sound={{ uri: cdnUrl('assets/audio/mission-complete-levski.mp3') }}
      onClose={end}
    />
  ),
  victory: (end) => <VictoryScreen totalBadges={0} onClose={end} />,
  summary: (end) => (
    <RewardSummary
      visible
      siteName="Крепост Царевец"
      siteCity="Велико Търново"
      totalXP={380}
      rewards={[
        { type: 'xp', label: 'Посещение на обект', icon: 'place', xp: 30 },
        { type: 'xp', label: 'Първо посещение в В. Търново', icon: 'star', xp: 50 },
        {
          type: 'badge',
          label: 'Пазител на Търново',
          sublabel: 'Посетихте 3 обекта в региона',
          xp: 100,
          rarity: 'rare',
        },
        { type: 'card', label: 'Цар Калоян', sublabel: 'Ромеоубиецът', rarity: 'epic' },
        { type: 'hero', label: 'Асен и Петър', sublabel: 'Нов герой отключен!', rarity: 'legendary' },
        { type: 'artifact', label: 'Златен пръстен на Калоян', xp: 200, rarity: 'epic' },
      ]}
      hasQuiz
      hasCardQuiz
      onViewCard={end}
      onStartQuiz={end}
      onStartCardQuiz={end}
      onClose={end}
    />
  ),
};

const Sample = ({ name, onComplete }: { name: string; onComplete: End }) => SAMPLES[name]!(onComplete);

const play = (name: string) => celebrate(Sample, { name });

/** Plays every celebration. Only builds with developer tools have it; `?play=stamp` starts one at once. */
export function DevTestScreen() {
  const { play: first } = useLocalSearchParams<{ play?: string }>();
  useEffect(() => {
    if (DEV_TOOLS && first && first in SAMPLES) play(first);
  }, [first]);
  if (!DEV_TOOLS) return <Redirect href="/(tabs)/home" />;
  return (
    <Page title="Dev" contentStyle={styles.list}>
      {Object.keys(SAMPLES).map((name) => (
        <Button key={name} look="secondary" title={name} onPress={() => play(name)} testID={`play-${name}`} />
      ))}
      <GeoTrials />
    </Page>
  );
}

const styles = StyleSheet.create({ list: { padding: space.l, gap: space.m } });
