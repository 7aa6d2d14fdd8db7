import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { LegendText } from '@/components/myths/LegendText';
import { MythInfoCard } from '@/components/myths/MythInfoCard';
import { getMythImage } from '@/components/myths/mythImages';
import { Icon } from '@/components/ui/Icon';
import { Picture } from '@/components/ui/Picture';
import { PressableOpacity } from '@/components/ui/PressableOpacity';
import { Text } from '@/components/ui/Text';
import type { AsyncData } from '@/components/ui/useAsyncData';
import { MYTH_STAMP_IMAGES } from '@/data/myths/media';
import type { MysticalPlace } from '@/data/myths/places';
import type { PlaceTale } from '@/data/myths/tales/types';
import { useMythStampStore } from '@/stores/useMythStampStore';
import { colors, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

import { LoadedTale } from './LoadedTale';

type Props = { place: MysticalPlace; tale: AsyncData<PlaceTale> };

/** The history, the legend, a fact, a folk tale and the beliefs about a place. */
export function PlaceTaleCards({ place, tale }: Props) {
  const { history, funFact, folkTale, beliefs } = useLanguageStore((state) => state.t.myths);
  const tc = useTc();
  return (
    <LoadedTale tale={tale}>
      {(texts) => (
        <>
          <MythInfoCard icon="menu-book" title={history}>
            {tc(texts.historyBg)}
          </MythInfoCard>
          <LegendText text={tc(texts.legendBg)}>
            <PlaceStamp place={place} />
          </LegendText>
          <MythInfoCard icon="lightbulb" title={funFact} tint="fact">
            {tc(texts.funFactBg)}
          </MythInfoCard>
          <MythInfoCard icon="auto-stories" title={folkTale} tint="tale">
            <Text color={colors.cream} style={{ fontStyle: 'italic' }}>
              {tc(texts.folkTaleBg)}
            </Text>
          </MythInfoCard>
          <MythInfoCard icon="visibility" title={beliefs} tint="belief">
            {tc(texts.beliefsBg)}
          </MythInfoCard>
        </>
      )}
    </LoadedTale>
  );
}

/** The player's stamp of the place. While it is missing, a link to the site where the player can earn it. */
function PlaceStamp({ place }: { place: MysticalPlace }) {
  const label = useLanguageStore((state) => state.t.myths.viewHistory);
  const isTaken = useMythStampStore(({ collectedSlugs }) => collectedSlugs?.has(place.slug));
  if (isTaken) {
    return (
      <View testID="myth-stamp">
        <Picture
          source={getMythImage(MYTH_STAMP_IMAGES[place.slug]!, 320)}
          fit="contain"
          style={styles.stamp}
        />
      </View>
    );
  }
  return (
    <PressableOpacity
      label={label}
      onPress={() => router.push(`/nto/${place.ntoId}`)}
      testID="no-stamp"
      style={[styles.stamp, styles.missingStamp]}
    >
      <Icon name="place" size={36} color={colors.myth.edge} />
    </PressableOpacity>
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
  missingStamp: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderStyle: 'dashed',
    borderRadius: 62,
    borderColor: colors.myth.edge,
  },
});
