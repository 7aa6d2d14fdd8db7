import { router, useLocalSearchParams } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { LegendText } from '@/components/myths/LegendText';
import { MythLinks } from '@/components/myths/MythLinks';
import { MythPage, MythNotFound } from '@/components/myths/MythPage';
import { MythRarityPill } from '@/components/myths/MythRarityPill';
import { MYTH_COLORS } from '@/components/myths/mythColors';
import { MythInfoCard, MythInfoTitle } from '@/components/myths/MythInfoCard';
import { getMythImage } from '@/components/myths/mythImages';
import { getCreatureTypeName } from '@/components/myths/mythTypeNames';
import { Icon } from '@/components/ui/Icon';
import { PressableOpacity } from '@/components/ui/PressableOpacity';
import { Text } from '@/components/ui/Text';
import { useAsyncData } from '@/components/ui/useAsyncData';
import { type Creature, getCreatureBySlug } from '@/data/myths/creatures';
import { CREATURE_BANNERS } from '@/data/myths/media';
import type { CreatureTale } from '@/data/myths/tales/types';
import { useMythStore } from '@/stores/useMythStore';
import { colors, radius, space } from '@/theme';
import { loadCreatureTales } from '@/translations/loadContent';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

import { LoadedTale } from './LoadedTale';
import { useMythPlaceLinks } from './relatedMythLinks';

export function CreatureDetailScreen() {
  const { slug } = useLocalSearchParams<{ slug: string }>();
  const creature = getCreatureBySlug(slug);
  return creature ? <CreaturePage key={slug} creature={creature} /> : <MythNotFound />;
}

function CreaturePage({ creature }: { creature: Creature }) {
  const { slug, relatedPlaceSlugs } = creature;
  const t = useLanguageStore((state) => state.t);
  const tc = useTc();
  const isFound = useMythStore((state) => state.isCreatureDiscovered(slug));
  const tales = useAsyncData(loadCreatureTales);
  const places = useMythPlaceLinks(relatedPlaceSlugs, 'explore', MYTH_COLORS.green);
  return (
    <MythPage
      banner={getMythImage(CREATURE_BANNERS[slug]!)}
      height={580}
      shade={0.35}
      head={
        <View style={styles.head}>
          <MythRarityPill centred rarity={creature.rarity} />
          <Text variant="brand" color={colors.white} center>
            {tc(creature.nameBg)}
          </Text>
          <Text color={colors.cream} style={{ fontStyle: 'italic' }}>
            {getCreatureTypeName(creature.creatureType, t)}
          </Text>
          {isFound && <DiscoveredLabel />}
        </View>
      }
      testID="myth-creature"
    >
      <LoadedTale tale={tales}>{(talesBySlug) => <CreatureTexts tale={talesBySlug[slug]} />}</LoadedTale>
      <View style={{ marginTop: space.m }}>
        <MythInfoTitle text={t.heroDetail.relatedPlaces} color={MYTH_COLORS.lilac} />
        <MythLinks links={places} />
      </View>
    </MythPage>
  );
}

function CreatureTexts({ tale }: { tale: CreatureTale | undefined }) {
  const t = useLanguageStore((state) => state.t);
  const tc = useTc();
  if (!tale) return null;
  return (
    <>
      <MythInfoCard title={t.nto.description} titleColor={MYTH_COLORS.lilac}>
        <Text variant="name" color={MYTH_COLORS.text} style={{ lineHeight: 25 }}>
          {tc(tale.descriptionBg)}
        </Text>
      </MythInfoCard>
      <LegendText text={tc(tale.loreBg)} />
      <MythInfoCard title={t.myths.oldTale} tint="warning">
        <Text color={MYTH_COLORS.text} style={{ fontStyle: 'italic' }}>
          {tc(tale.oldTaleBg)}
        </Text>
      </MythInfoCard>
      <ArButton />
      <MythInfoCard icon="shield" title={t.myths.weakness} tint="power">
        {tc(tale.weaknessBg)}
      </MythInfoCard>
    </>
  );
}

export const DiscoveredLabel = () => (
  <View style={styles.found} testID="found">
    <Icon name="check-circle" size={18} color={MYTH_COLORS.green} />
    <Text variant="subStrong" color={MYTH_COLORS.green}>
      {useLanguageStore((state) => state.t.myths.discovered)}
    </Text>
  </View>
);

const ArButton = () => (
  <PressableOpacity onPress={() => router.push('/ar-view')} testID="to-ar" style={styles.ar}>
    <Icon name="view-in-ar" size={24} color={colors.white} />
    <Text variant="strong" color={colors.white}>
      {useLanguageStore((state) => state.t.myths.seeInAR)}
    </Text>
  </PressableOpacity>
);

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: space.xs },
  found: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  ar: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    borderTopWidth: 1.5,
    borderTopColor: MYTH_COLORS.purpleLight,
    borderBottomWidth: 4,
    borderBottomColor: MYTH_COLORS.purpleEdge,
    borderRadius: radius.card,
    backgroundColor: MYTH_COLORS.purple,
  },
});
