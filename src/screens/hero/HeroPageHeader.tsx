import { useIsFocused } from 'expo-router';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { formatHeroYears } from '@/components/heroes/formatHeroYears';
import { HeroSunBackground } from '@/components/heroes/HeroSunBackground';
import { getHeroPortrait, HERO_SILHOUETTE } from '@/components/heroes/heroPortraits';
import { FadeInView } from '@/components/ui/FadeInView';
import { EmbroideryStrip } from '@/components/ui/EmbroideryStrip';
import { Chip } from '@/components/ui/Chip';
import { Icon } from '@/components/ui/Icon';
import { Text } from '@/components/ui/Text';
import { useReducedMotion } from '@/components/ui/useReducedMotion';
import type { Hero } from '@/data/heroes';
import { colors, withOpacity, motion, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

import { HeroPortrait, PORTRAIT_SIZE } from './HeroPortrait';
import type { HeroState } from './useHeroState';

/** Distance from the status bar to the centre of the portrait, and from there to the band below. */
const PORTRAIT_CENTER_Y = 108;

/** The head is out of sight when the page has scrolled this far. */
export const HERO_PAGE_HEADER_HEIGHT = 2 * PORTRAIT_CENTER_Y + 60;

export function HeroPageHeader({ hero, state }: { hero: Hero; state: HeroState }) {
  const t = useLanguageStore((store) => store.t);
  const tc = useTc();
  const { isUnlocked, isMet } = state;
  return (
    <View>
      <SunrisePortrait hero={hero} state={state} />
      <EmbroideryStrip />
      <FadeInView key={`${isUnlocked}`} duration={motion.appear} style={styles.name}>
        <Text variant="display" color={colors.oak} center testID="hero-name">
          {isUnlocked ? tc(hero.nameBg) : t.heroes.locked}
        </Text>
        <Text variant="strong" color={colors.text2} center>
          {isUnlocked ? tc(hero.titleBg) : isMet ? t.heroes.scratchToReveal : t.heroDetail.visitPlaceToUnlock}
        </Text>
        <View style={styles.meta}>
          <Chip text={tc(hero.epochBg)} color={hero.color} />
          <Text variant="subStrong" color={colors.text2}>
            {formatHeroYears(hero, t)}
          </Text>
        </View>
      </FadeInView>
    </View>
  );
}

/** The portrait in front of a dark sky. A sun rises behind it when the hero is revealed. */
function SunrisePortrait({ hero, state: { isUnlocked, isReady } }: { hero: Hero; state: HeroState }) {
  const { top } = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  const isFocused = useIsFocused();
  const isMotionReduced = useReducedMotion();
  const centerY = top + PORTRAIT_CENTER_Y;
  const sun = { color: hero.color, width, height: centerY + PORTRAIT_CENTER_Y, x: width / 2, y: centerY };
  return (
    <View style={{ height: sun.height, overflow: 'hidden' }}>
      <HeroSunBackground {...sun} eclipsed />
      {isUnlocked && (
        <FadeInView duration={600} style={StyleSheet.absoluteFill}>
          <HeroSunBackground {...sun} />
        </FadeInView>
      )}
      <View style={[styles.portrait, { left: sun.x - PORTRAIT_SIZE / 2, top: centerY - PORTRAIT_SIZE / 2 }]}>
        <HeroPortrait
          source={isUnlocked ? getHeroPortrait(hero.slug, 720) : HERO_SILHOUETTE}
          color={hero.color}
          isUnlocked={isUnlocked}
          moves={isFocused && !isMotionReduced}
        />
        {!isUnlocked && isReady && <Lock />}
      </View>
    </View>
  );
}

function Lock() {
  const text = useLanguageStore((state) => state.t.heroDetail.visitPlaceToUnlock);
  return (
    <View style={styles.lock}>
      <View style={styles.lockDisc}>
        <Icon name="lock" size={26} color={colors.goldLight} />
      </View>
      <Text variant="label" fixedFontSize center color={colors.goldLight}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  portrait: { position: 'absolute', width: PORTRAIT_SIZE, height: PORTRAIT_SIZE },
  lock: {
    ...StyleSheet.absoluteFill,
    margin: 4,
    borderRadius: PORTRAIT_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    padding: 18,
    backgroundColor: withOpacity(colors.ink, 0.78),
  },
  lockDisc: {
    width: 56,
    height: 56,
    borderRadius: 28,
    borderWidth: 2,
    borderColor: colors.gold,
    backgroundColor: withOpacity(colors.ink, 0.8),
    alignItems: 'center',
    justifyContent: 'center',
  },
  name: {
    alignItems: 'center',
    paddingHorizontal: space.l,
    paddingTop: space.l,
    paddingBottom: space.xl,
    gap: 2,
  },
  meta: {
    flexDirection: 'row',
    alignItems: 'center',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: space.m,
    marginTop: space.s,
  },
});
