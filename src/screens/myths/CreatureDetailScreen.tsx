import { router, useLocalSearchParams } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { LegendPage } from '@/components/myths/LegendPage';
import { MythLinks } from '@/components/myths/MythLinks';
import { MythPage, NoSuchMyth } from '@/components/myths/MythPage';
import { MythPill } from '@/components/myths/MythPill';
import { NIGHT } from '@/components/myths/night';
import { NightCard, NightTitle } from '@/components/myths/NightCard';
import { mythPicture } from '@/components/myths/pictures';
import { creatureTypeName } from '@/components/myths/typeNames';
import { Icon } from '@/components/ui/Icon';
import { Press } from '@/components/ui/Press';
import { Text } from '@/components/ui/Text';
import { useLoaded } from '@/components/ui/useLoaded';
import { type Creature, getCreatureBySlug } from '@/data/myths/creatures';
import { CREATURE_BANNERS } from '@/data/myths/media';
import type { CreatureTale } from '@/data/myths/tales/types';
import { useMythStore } from '@/stores/useMythStore';
import { colors, radius, space } from '@/theme';
import { loadCreatureTales } from '@/translations/stories';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

import { Told } from './Told';
import { usePlaceLinks } from './useRelatives';

export function CreatureDetailScreen() {
  const { slug } = useLocalSearchParams<{ slug: string }>();
  const creature = getCreatureBySlug(slug);
  return creature ? <CreaturePage key={slug} creature={creature} /> : <NoSuchMyth />;
}

function CreaturePage({ creature }: { creature: Creature }) {
  const { slug, relatedPlaceSlugs } = creature;
  const t = useLanguageStore((state) => state.t);
  const tc = useTc();
  const isFound = useMythStore((state) => state.isCreatureDiscovered(slug));
  const tales = useLoaded(loadCreatureTales);
  const places = usePlaceLinks(relatedPlaceSlugs, 'explore', NIGHT.green);
  return (
    <MythPage
      banner={mythPicture(CREATURE_BANNERS[slug]!)}
      height={580}
      shade={0.35}
      head={
        <View style={styles.head}>
          <MythPill centred rarity={creature.rarity} />
          <Text kind="brand" color={colors.white} center>
            {tc(creature.nameBg)}
          </Text>
          <Text color={colors.cream} style={{ fontStyle: 'italic' }}>
            {creatureTypeName(creature.creatureType, t)}
          </Text>
          {isFound && <FoundMark />}
        </View>
      }
      testID="myth-creature"
    >
      <Told tale={tales}>{(talesBySlug) => <CreatureTexts tale={talesBySlug[slug]} />}</Told>
      <View style={{ marginTop: space.m }}>
        <NightTitle text={t.heroDetail.relatedPlaces} color={NIGHT.lilac} />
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
      <NightCard title={t.nto.description} titleColor={NIGHT.lilac}>
        <Text kind="name" color={NIGHT.text} style={{ lineHeight: 25 }}>
          {tc(tale.descriptionBg)}
        </Text>
      </NightCard>
      <LegendPage text={tc(tale.loreBg)} />
      <NightCard title={t.myths.oldTale} tint="warning">
        <Text color={NIGHT.text} style={{ fontStyle: 'italic' }}>
          {tc(tale.oldTaleBg)}
        </Text>
      </NightCard>
      <ArButton />
      <NightCard icon="shield" title={t.myths.weakness} tint="power">
        {tc(tale.weaknessBg)}
      </NightCard>
    </>
  );
}

export const FoundMark = () => (
  <View style={styles.found} testID="found">
    <Icon name="check-circle" size={18} color={NIGHT.green} />
    <Text kind="subStrong" color={NIGHT.green}>
      {useLanguageStore((state) => state.t.myths.discovered)}
    </Text>
  </View>
);

const ArButton = () => (
  <Press onPress={() => router.push('/ar-view')} testID="to-ar" style={styles.ar}>
    <Icon name="view-in-ar" size={24} color={colors.white} />
    <Text kind="strong" color={colors.white}>
      {useLanguageStore((state) => state.t.myths.seeInAR)}
    </Text>
  </Press>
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
    borderTopColor: NIGHT.purpleLight,
    borderBottomWidth: 4,
    borderBottomColor: NIGHT.purpleEdge,
    borderRadius: radius.card,
    backgroundColor: NIGHT.purple,
  },
});
