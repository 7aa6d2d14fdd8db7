import { lazy, Suspense, useState } from 'react';

import type { Hero } from '@/data/heroes';
import type { HeroChallenge } from '@/data/heroes/challenges';
import { challengeTask } from '@/rules/badges';
import { handInPhoto } from '@/stores/progress/photoTasks';
import { useTc } from '@/translations/useTc';

const MissionCamera = lazy(() => import('@/components/camera/MissionCamera'));

/** The photos that open a hero's third and fifth badge: from the camera to the verdict. Put `camera` into the page. */
export function useHeroPhoto(hero: Hero) {
  const tc = useTc();
  const [open, setOpen] = useState<HeroChallenge>();
  /** The tier whose photo is being looked at. */
  const [judged, setJudged] = useState<number>();

  async function judge({ tier, text, photoPrompt = text, xp }: HeroChallenge, uri: string): Promise<void> {
    setOpen(undefined);
    setJudged(tier);
    await handInPhoto({
      ...challengeTask(hero.slug, tier),
      xp,
      uri,
      prompt: photoPrompt,
      place: hero.nameBg,
    });
    setJudged(undefined);
  }

  return {
    judged,
    take: setOpen,
    camera: open && (
      <Suspense>
        <MissionCamera
          taskText={tc(open.text)}
          onCapture={(uri) => void judge(open, uri)}
          onClose={() => setOpen(undefined)}
        />
      </Suspense>
    ),
  };
}
