import { router } from 'expo-router';

import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import type { Hero } from '@/data/heroes';
import { HERO_UNLOCK_SITE } from '@/data/heroes/sites';
import { getSiteById } from '@/data/sites';
import { joinTexts } from '@/rules/textFormat';
import { colors, space } from '@/theme';
import { fillPlaceholders } from '@/translations/fillPlaceholders';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

import { HeroSection } from './HeroSection';

/** Links to the site that unlocks the hero. */
export function HowToUnlock({ hero }: { hero: Hero }) {
  const t = useLanguageStore((state) => state.t.heroDetail);
  const questionTemplate = useLanguageStore((state) => state.t.common.asked);
  const tc = useTc();
  const site = getSiteById(HERO_UNLOCK_SITE[hero.slug] ?? 0);
  return (
    <HeroSection
      icon="explore"
      title={fillPlaceholders(questionTemplate, { text: joinTexts(t.howToUnlock, tc(hero.nameBg)) })}
      testID="how-to-unlock"
    >
      {site && (
        <>
          <Text variant="sub" color={colors.text2} style={{ marginBottom: space.m }}>
            {t.visitToReveal}
          </Text>
          <Button
            title={tc(site.name)}
            icon="place"
            endIcon="arrow-forward"
            onPress={() => router.push(`/nto/${site.id}`)}
          />
        </>
      )}
    </HeroSection>
  );
}
