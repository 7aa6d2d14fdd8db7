import { StyleSheet, View } from 'react-native';

import { Glimpse } from '@/components/account/Glimpse';
import { portraitOf } from '@/components/heroes/portraits';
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
export function HeroesGlimpse() {
  const { heroes, profile } = useLanguageStore((state) => state.t);
  return (
    <Glimpse name={`${HEROES.length} ${profile.heroesCount}`} line={heroes.unlockHint}>
      <View style={styles.faces}>
        {FACES.map(([slug, size]) => (
          <Picture
            key={slug}
            source={portraitOf(slug, 320)}
            style={[styles.face, { width: size, height: size, borderRadius: size / 2 }]}
          />
        ))}
      </View>
    </Glimpse>
  );
}

const styles = StyleSheet.create({
  faces: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  face: { borderWidth: 2, borderColor: colors.gold },
});
