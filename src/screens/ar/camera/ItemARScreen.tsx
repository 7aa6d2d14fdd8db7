import { useLocalSearchParams } from 'expo-router';

import { MOODS } from '@/components/ar/moods';
import { newView } from '@/components/model/view';
import { ITEM_AR_MODELS } from '@/data/artifacts/models';
import { entry } from '@/data/entry';
import { MAGIC_ITEMS } from '@/data/myths/items';
import { cdnUrl } from '@/services/media';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

import { CameraPage } from './CameraPage';

const view = newView();

/** A magic item, floating in the air. */
export function ItemARScreen() {
  const { slug } = useLocalSearchParams<{ slug: string }>();
  const t = useLanguageStore((state) => state.t.ar);
  const tc = useTc();
  const model = entry(ITEM_AR_MODELS, slug);
  return (
    <CameraPage
      uri={model && cdnUrl(model)}
      name={tc(MAGIC_ITEMS.find((item) => item.slug === slug)?.nameBg ?? slug)}
      nameIcon="auto-fix-high"
      badge={t.badgeItem}
      mood={MOODS.item}
      view={view}
      standing="air"
    />
  );
}
