import { lazy, Suspense, useState } from 'react';

import type { Hero } from '@/data/heroes';
import type { HeroChallenge } from '@/data/heroes/challenges';
import { HERO_SITE_MAP } from '@/data/heroes/sites';
import { challengeTaskIndex } from '@/rules/badges';
import { verifyPhoto } from '@/services/verifyPhoto';
import { appAlert } from '@/stores/useAlertStore';
import { signedInPlayer } from '@/stores/useAuthStore';
import { useNTOMissionStore } from '@/stores/useNTOMissionStore';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

const MissionCamera = lazy(() => import('@/components/camera/MissionCamera'));

/** The photos that open a hero's third and fifth badge: from the camera to the verdict. Put `camera` into the page. */
export function useHeroPhoto(hero: Hero) {
  const t = useLanguageStore((state) => state.t.nto);
  const errorTitle = useLanguageStore((state) => state.t.common.error);
  const isBulgarian = useLanguageStore((state) => state.locale === 'bg');
  const tc = useTc();
  const [open, setOpen] = useState<HeroChallenge>();
  /** The tier whose photo is being looked at. */
  const [judged, setJudged] = useState<number>();

  async function judge(challenge: HeroChallenge, uri: string): Promise<void> {
    const { tier, text, photoPrompt = text, xp } = challenge;
    const player = signedInPlayer();
    setOpen(undefined);
    setJudged(tier);
    try {
      const { verified, message } = await verifyPhoto(uri, photoPrompt, hero.nameBg);
      if (signedInPlayer() !== player) return;
      // The judge speaks Bulgarian.
      const said = isBulgarian ? message : undefined;
      if (!verified) return appAlert(t.photoUnknown, said || t.photoClearer);
      const site = HERO_SITE_MAP[hero.slug]![0]!;
      const { xpEarned } = await useNTOMissionStore
        .getState()
        .completeTask(site, challengeTaskIndex(tier), xp, 'photo');
      appAlert(t.photoConfirmed, `${said || t.photoRecognised}${xpEarned ? `\n+${xpEarned} XP` : ''}`);
    } catch (error) {
      console.warn('Hero photo not judged:', error);
      appAlert(errorTitle, t.photoNotChecked);
    } finally {
      setJudged(undefined);
    }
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
