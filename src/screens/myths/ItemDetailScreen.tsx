import { router, useLocalSearchParams } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { GLBViewer } from '@/components/model/GLBViewer';
import { LegendText } from '@/components/myths/LegendText';
import { MythLinks } from '@/components/myths/MythLinks';
import { MythPage, MythNotFound } from '@/components/myths/MythPage';
import { MythRarityPill } from '@/components/myths/MythRarityPill';
import { MYTH_COLORS } from '@/components/myths/mythColors';
import { MythInfoCard, MythInfoTitle } from '@/components/myths/MythInfoCard';
import { getMythImage } from '@/components/myths/mythImages';
import { getItemTypeName } from '@/components/myths/mythTypeNames';
import { Icon } from '@/components/ui/Icon';
import { PressableOpacity } from '@/components/ui/PressableOpacity';
import { Text } from '@/components/ui/Text';
import { useAsyncData } from '@/components/ui/useAsyncData';
import { ITEM_AR_MODELS } from '@/data/artifacts/models';
import { getOwnEntry } from '@/data/getOwnEntry';
import { getItemBySlug, type MagicItem } from '@/data/myths/items';
import { ITEM_BANNERS } from '@/data/myths/media';
import type { ItemTale } from '@/data/myths/tales/types';
import { cdnUrl } from '@/services/media';
import { useMythStore } from '@/stores/useMythStore';
import { colors, radius, space } from '@/theme';
import { loadItemTales } from '@/translations/loadContent';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

import { DiscoveredLabel } from './CreatureDetailScreen';
import { LoadedTale } from './LoadedTale';
import { useRelatedMythLinks } from './relatedMythLinks';

export function ItemDetailScreen() {
  const { slug } = useLocalSearchParams<{ slug: string }>();
  const item = getItemBySlug(slug);
  return item ? <ItemPage key={slug} item={item} /> : <MythNotFound />;
}

function ItemPage({ item }: { item: MagicItem }) {
  const { slug, relatedHeroSlug, relatedCreatureSlug } = item;
  const t = useLanguageStore((state) => state.t);
  const tc = useTc();
  const isFound = useMythStore((state) => state.isItemDiscovered(slug));
  const tales = useAsyncData(loadItemTales);
  const relatives = useRelatedMythLinks({ heroSlug: relatedHeroSlug, creatureSlug: relatedCreatureSlug });
  const model = getOwnEntry(ITEM_AR_MODELS, slug);
  return (
    <MythPage
      banner={model ? undefined : getMythImage(ITEM_BANNERS[slug]!)}
      height={model ? 0 : 580}
      shade={model ? 0 : 0.35}
      head={
        <View style={styles.head}>
          {model && <ItemModel name={tc(item.nameBg)} model={model} banner={ITEM_BANNERS[slug]!} />}
          <MythRarityPill centred rarity={item.rarity} />
          <Text variant="brand" color={colors.white} center style={styles.name}>
            {tc(item.nameBg)}
          </Text>
          <Text color={colors.cream} style={{ fontStyle: 'italic' }}>
            {getItemTypeName(item.itemType, t)}
          </Text>
          {isFound && <DiscoveredLabel />}
        </View>
      }
      testID="myth-item"
    >
      <LoadedTale tale={tales}>{(talesBySlug) => <ItemTexts tale={talesBySlug[slug]} />}</LoadedTale>
      <View style={{ marginTop: space.m }}>
        <MythInfoTitle text={t.myths.connected} />
        <MythLinks links={relatives} />
      </View>
    </MythPage>
  );
}

function ItemTexts({ tale }: { tale: ItemTale | undefined }) {
  const description = useLanguageStore((state) => state.t.nto.description);
  const tc = useTc();
  if (!tale) return null;
  return (
    <>
      <MythInfoCard tint="power" style={styles.power}>
        <Icon name="bolt" size={24} color={MYTH_COLORS.gold} />
        <Text variant="name" color={MYTH_COLORS.gold} style={{ flex: 1 }}>
          {tc(tale.powerBg)}
        </Text>
      </MythInfoCard>
      <MythInfoCard title={description}>{tc(tale.descriptionBg)}</MythInfoCard>
      <LegendText text={tc(tale.loreBg)} />
    </>
  );
}

type ItemModelProps = { name: string; model: string; banner: string };

const ItemModel = ({ name, model, banner }: ItemModelProps) => (
  <View style={styles.model}>
    <GLBViewer
      remoteUri={cdnUrl(model)}
      size={280}
      backgroundColor="transparent"
      initialZoom={3.2}
      showGodRays
      picture={getMythImage(banner, 720)}
      label={name}
    />
    <PressableOpacity
      label={`${name}: AR`}
      onPress={() => router.push('/ar-view')}
      testID="to-ar"
      style={styles.ar}
    >
      <Icon name="view-in-ar" size={18} color={colors.white} />
      <Text variant="labelStrong" color={colors.white}>
        AR
      </Text>
    </PressableOpacity>
  </View>
);

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: space.xs },
  name: { fontSize: 40, lineHeight: 44 },
  model: { marginBottom: space.l },
  ar: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: space.m,
    borderRadius: radius.chip,
    backgroundColor: MYTH_COLORS.purple,
  },
  power: { flexDirection: 'row', alignItems: 'center', gap: space.m },
});
