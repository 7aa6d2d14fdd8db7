import { StyleSheet, View } from 'react-native';

import { GuestPreview } from '@/components/account/GuestPreview';
import { getHeroPortrait } from '@/components/heroes/heroPortraits';
import { Picture } from '@/components/ui/Picture';
import { HEROES } from '@/data/heroes';
import { colors, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

const FACES = [
  ['rayna', 88],
  ['levski', 128],
  ['orpheus', 88],
] as const;

/** Shown to guests in place of the heroes screen. */
export function HeroesPreview() {
  const { heroes, profile } = useLanguageStore((state) => state.t);
  return (
    <GuestPreview name={`${HEROES.length} ${profile.heroesCount}`} subtitle={heroes.unlockHint}>
      <View style={styles.faces}>
        {FACES.map(([slug, size]) => (
          <Picture
            key={slug}
            source={getHeroPortrait(slug, 320)}
            style={[styles.face, { width: size, height: size, borderRadius: size / 2 }]}
          />
        ))}
      </View>
    </GuestPreview>
  );
}

const styles = StyleSheet.create({
  faces: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  face: { borderWidth: 2, borderColor: colors.gold },
});
