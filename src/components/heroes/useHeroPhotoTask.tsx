import { lazy, Suspense, useState } from 'react';

import type { Hero } from '@/data/heroes';
import type { HeroChallenge } from '@/data/heroes/challenges';
import { getChallengeTaskId } from '@/rules/badges';
import { submitTaskPhoto } from '@/stores/progress/submitTaskPhoto';
import { useTc } from '@/translations/useTc';

const MissionCamera = lazy(() => import('@/components/camera/MissionCamera'));

/** Takes and checks the photos for a hero's badges. The screen has to render `camera`. */
export function useHeroPhotoTask(hero: Hero) {
  const tc = useTc();
  const [openChallenge, setOpenChallenge] = useState<HeroChallenge>();
  /** The badge tier whose photo is being checked. */
  const [judged, setJudged] = useState<number>();

  async function checkPhoto(
    { tier, text, photoPrompt = text, xp }: HeroChallenge,
    uri: string,
  ): Promise<void> {
    setOpenChallenge(undefined);
    setJudged(tier);
    await submitTaskPhoto({
      ...getChallengeTaskId(hero.slug, tier),
      xp,
      uri,
      prompt: photoPrompt,
      place: hero.nameBg,
    });
    setJudged(undefined);
  }

  return {
    judged,
    take: setOpenChallenge,
    camera: openChallenge && (
      <Suspense>
        <MissionCamera
          taskText={tc(openChallenge.text)}
          onCapture={(uri) => void checkPhoto(openChallenge, uri)}
          onClose={() => setOpenChallenge(undefined)}
        />
      </Suspense>
    ),
  };
}
