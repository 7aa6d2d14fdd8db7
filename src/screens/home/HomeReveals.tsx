import { useEffect, useRef, useState } from 'react';

import { BadgeDrop, LevelUpReveal, MissionComplete, VictoryScreen } from '@/components/reveal';
import { MEDAL_IMAGES } from '@/data/badges/images';
import type { Level } from '@/data/levels';
import { ROUTE_HERO_IMAGES } from '@/data/routes/media';
import type { RouteHead } from '@/data/routes/types';
import { NTO_100 } from '@/data/sites';
import { cdnImage } from '@/services/media';
import { takePendingMedal, type PendingMedalReveal } from '@/stores/player/routeMedals';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { useVictory } from './useVictory';

export type HomeReveal = { kind: 'level'; level: Level } | { kind: 'mission'; route: RouteHead };

const MEDAL_LOOK = {
  gold: { name: 'goldMedal', level: 'goldLevel', rarity: 'legendary', fireworks: true },
  silver: { name: 'silverMedal', level: 'silverLevel', rarity: 'rare', fireworks: false },
  bronze: { name: 'bronzeMedal', level: 'bronzeLevel', rarity: 'common', fireworks: false },
} as const;

/** The medal that a route's page has left, shown a moment after the home page has found it. */
function usePendingMedal() {
  const visitedIds = useNTOVisitStore((state) => state.visitedIds);
  const [medal, setMedal] = useState<PendingMedalReveal | null>(null);
  const timers = useRef<ReturnType<typeof setTimeout>[]>([]);
  useEffect(() => {
    void takePendingMedal().then((found) => {
      if (found) timers.current.push(setTimeout(() => setMedal(found), 800));
    });
  }, [visitedIds]);
  useEffect(() => () => timers.current.forEach(clearTimeout), []);
  return { medal, clear: () => setMedal(null) };
}

/**
 * Celebrations of the home page. They are part of its own view, never dialogs: one that opens while another
 * screen lies above waits there until the traveller is back.
 */
export function HomeReveals({ reveal, onClose }: { reveal: HomeReveal | null; onClose: () => void }) {
  const t = useLanguageStore((state) => state.t.reward);
  const { medal, clear } = usePendingMedal();
  const victory = useVictory();
  const look = medal && MEDAL_LOOK[medal.tier];
  return (
    <>
      {reveal?.kind === 'level' && <LevelUpReveal level={reveal.level} onComplete={onClose} />}
      {medal && look && (
        <BadgeDrop
          visible
          image={cdnImage(MEDAL_IMAGES[medal.tier])}
          badgeName={t[look.name]}
          badgeType="medal"
          rarity={look.rarity}
          showFireworks={look.fireworks}
          description={`${medal.badgeName} — ${t[look.level]}!`}
          onComplete={clear}
        />
      )}
      {reveal?.kind === 'mission' && (
        <MissionComplete
          visible
          missionName={reveal.route.name}
          missionYear={reveal.route.period}
          heroImage={cdnImage(ROUTE_HERO_IMAGES[reveal.route.id]!)}
          onClose={onClose}
        />
      )}
      {victory.isShown && <VictoryScreen totalBadges={NTO_100.length} onClose={victory.close} />}
    </>
  );
}
