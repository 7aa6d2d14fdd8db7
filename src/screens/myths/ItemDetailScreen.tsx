import { router, useLocalSearchParams } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { GLBViewer } from '@/components/model/GLBViewer';
import { LegendPage } from '@/components/myths/LegendPage';
import { MythLinks } from '@/components/myths/MythLinks';
import { MythPage, NoSuchMyth } from '@/components/myths/MythPage';
import { MythPill } from '@/components/myths/MythPill';
import { NIGHT } from '@/components/myths/night';
import { NightCard, NightTitle } from '@/components/myths/NightCard';
import { mythPicture } from '@/components/myths/pictures';
import { itemTypeName } from '@/components/myths/typeNames';
import { Icon } from '@/components/ui/Icon';
import { Press } from '@/components/ui/Press';
import { Text } from '@/components/ui/Text';
import { useLoaded } from '@/components/ui/useLoaded';
import { ITEM_AR_MODELS } from '@/data/artifacts/models';
import { entry } from '@/data/entry';
import { getItemBySlug, type MagicItem } from '@/data/myths/items';
import { ITEM_BANNERS } from '@/data/myths/media';
import type { ItemTale } from '@/data/myths/tales/types';
import { cdnUrl } from '@/services/media';
import { useMythStore } from '@/stores/useMythStore';
import { colors, radius, space } from '@/theme';
import { loadItemTales } from '@/translations/stories';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

import { FoundMark } from './CreatureDetailScreen';
import { Told } from './Told';
import { useRelatives } from './useRelatives';

export function ItemDetailScreen() {
  const { slug } = useLocalSearchParams<{ slug: string }>();
  const item = getItemBySlug(slug);
  return item ? <ItemPage key={slug} item={item} /> : <NoSuchMyth />;
}

function ItemPage({ item }: { item: MagicItem }) {
  const { slug, relatedHeroSlug, relatedCreatureSlug } = item;
  const t = useLanguageStore((state) => state.t);
  const tc = useTc();
  const isFound = useMythStore((state) => state.isItemDiscovered(slug));
  const tales = useLoaded(loadItemTales);
  const relatives = useRelatives({ heroSlug: relatedHeroSlug, creatureSlug: relatedCreatureSlug });
  const model = entry(ITEM_AR_MODELS, slug);
  return (
    <MythPage
      banner={model ? undefined : mythPicture(ITEM_BANNERS[slug]!)}
      height={model ? 0 : 580}
      shade={model ? 0 : 0.35}
      head={
        <View style={styles.head}>
          {model && <ItemModel name={tc(item.nameBg)} model={model} banner={ITEM_BANNERS[slug]!} />}
          <MythPill centred rarity={item.rarity} />
          <Text kind="brand" color={colors.white} center style={styles.name}>
            {tc(item.nameBg)}
          </Text>
          <Text color={colors.cream} style={{ fontStyle: 'italic' }}>
            {itemTypeName(item.itemType, t)}
          </Text>
          {isFound && <FoundMark />}
        </View>
      }
      testID="myth-item"
    >
      <Told tale={tales}>{(talesBySlug) => <ItemTexts tale={talesBySlug[slug]} />}</Told>
      <View style={{ marginTop: space.m }}>
        <NightTitle text={t.myths.connected} />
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
      <NightCard tint="power" style={styles.power}>
        <Icon name="bolt" size={24} color={NIGHT.gold} />
        <Text kind="name" color={NIGHT.gold} style={{ flex: 1 }}>
          {tc(tale.powerBg)}
        </Text>
      </NightCard>
      <NightCard title={description}>{tc(tale.descriptionBg)}</NightCard>
      <LegendPage text={tc(tale.loreBg)} />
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
      picture={mythPicture(banner, 720)}
      label={name}
    />
    <Press label={`${name}: AR`} onPress={() => router.push('/ar-view')} testID="to-ar" style={styles.ar}>
      <Icon name="view-in-ar" size={18} color={colors.white} />
      <Text kind="labelStrong" color={colors.white}>
        AR
      </Text>
    </Press>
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
    backgroundColor: NIGHT.purple,
  },
  power: { flexDirection: 'row', alignItems: 'center', gap: space.m },
});
