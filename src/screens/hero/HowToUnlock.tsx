import { router } from 'expo-router';

import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import type { Hero } from '@/data/heroes';
import { HERO_UNLOCK_SITE } from '@/data/heroes/sites';
import { siteById } from '@/data/sites';
import { joined } from '@/rules/wording';
import { colors, space } from '@/theme';
import { fill } from '@/translations/fill';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

import { Chapter } from './Parts';

/** Links to the site that unlocks the hero. */
export function HowToUnlock({ hero }: { hero: Hero }) {
  const t = useLanguageStore((state) => state.t.heroDetail);
  const questionTemplate = useLanguageStore((state) => state.t.common.asked);
  const tc = useTc();
  const site = siteById(HERO_UNLOCK_SITE[hero.slug] ?? 0);
  return (
    <Chapter
      icon="explore"
      title={fill(questionTemplate, { text: joined(t.howToUnlock, tc(hero.nameBg)) })}
      testID="how-to-unlock"
    >
      <Text kind="sub" color={colors.text2} style={{ marginBottom: space.m }}>
        {t.visitToReveal}
      </Text>
      {site && (
        <>
          <Text kind="strong" style={{ marginBottom: space.s }}>
            {t.unlocksHere}
          </Text>
          <Button
            title={tc(site.name)}
            icon="place"
            endIcon="arrow-forward"
            onPress={() => router.push(`/nto/${site.id}`)}
          />
        </>
      )}
    </Chapter>
  );
}
