import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { LegendPage } from '@/components/myths/LegendPage';
import { NightCard } from '@/components/myths/NightCard';
import { mythPicture } from '@/components/myths/pictures';
import { Icon } from '@/components/ui/Icon';
import { Picture } from '@/components/ui/Picture';
import { Press } from '@/components/ui/Press';
import { Text } from '@/components/ui/Text';
import type { Loadable } from '@/components/ui/useLoaded';
import { MYTH_STAMP_IMAGES } from '@/data/myths/media';
import type { MysticalPlace } from '@/data/myths/places';
import type { PlaceTale } from '@/data/myths/tales/types';
import { useMythStampStore } from '@/stores/useMythStampStore';
import { colors, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

import { Told } from './Told';

type Props = { place: MysticalPlace; tale: Loadable<PlaceTale> };

/** Everything that is told about a place. */
export function PlaceTalePanel({ place, tale: coming }: Props) {
  const { history, funFact, folkTale, beliefs } = useLanguageStore((state) => state.t.myths);
  const tc = useTc();
  return (
    <Told tale={coming}>
      {(tale) => (
        <>
          <NightCard icon="menu-book" title={history}>
            {tc(tale.historyBg)}
          </NightCard>
          <LegendPage text={tc(tale.legendBg)}>
            <Seal place={place} />
          </LegendPage>
          <NightCard icon="lightbulb" title={funFact} tint="fact">
            {tc(tale.funFactBg)}
          </NightCard>
          <NightCard icon="auto-stories" title={folkTale} tint="tale">
            <Text color={colors.cream} style={{ fontStyle: 'italic' }}>
              {tc(tale.folkTaleBg)}
            </Text>
          </NightCard>
          <NightCard icon="visibility" title={beliefs} tint="belief">
            {tc(tale.beliefsBg)}
          </NightCard>
        </>
      )}
    </Told>
  );
}

/** The stamp of the place under its legend, or the spot where it will be. */
function Seal({ place }: { place: MysticalPlace }) {
  const label = useLanguageStore((state) => state.t.myths.viewHistory);
  const isTaken = useMythStampStore(({ taken }) => taken?.has(place.slug));
  if (isTaken) {
    return (
      <View testID="myth-stamp">
        <Picture
          source={mythPicture(MYTH_STAMP_IMAGES[place.slug]!, 320)}
          fit="contain"
          style={styles.stamp}
        />
      </View>
    );
  }
  return (
    <Press
      label={label}
      onPress={() => router.push(`/nto/${place.ntoId}`)}
      testID="no-stamp"
      style={[styles.stamp, styles.spot]}
    >
      <Icon name="place" size={36} color={colors.myth.edge} />
    </Press>
  );
}

const styles = StyleSheet.create({
  stamp: {
    alignSelf: 'center',
    width: 124,
    height: 124,
    marginTop: space.m,
    transform: [{ rotate: '-9deg' }],
  },
  spot: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderStyle: 'dashed',
    borderRadius: 62,
    borderColor: colors.myth.edge,
  },
});
