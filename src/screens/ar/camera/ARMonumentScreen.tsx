import { useLocalSearchParams } from 'expo-router';

import { DarkPanel } from '@/components/ar/DarkPanel';
import { MOODS } from '@/components/ar/moods';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

import { MonumentCamera } from './MonumentCamera';
import { resolveModel, resolveName } from './resolve';

export function ARMonumentScreen() {
  const { slug = '' } = useLocalSearchParams<{ slug?: string }>();
  const { ar, camera } = useLanguageStore((state) => state.t);
  const tc = useTc();
  if (!resolveModel(slug, 'monument')) {
    return (
      <DarkPanel mood={MOODS.monument} icon="error-outline" title={ar.modelNotFound} testID="ar-no-model" />
    );
  }
  return (
    <MonumentCamera slug={slug} name={tc(resolveName(slug, 'monument', ar))} action={camera.allowCamera} />
  );
}
