import { useLocalSearchParams } from 'expo-router';

import { ARMessagePanel } from '@/components/ar/ARMessagePanel';
import { AR_THEMES } from '@/components/ar/arThemes';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

import { MonumentCamera } from './MonumentCamera';
import { resolveModel, resolveName } from './arModels';

export function ARMonumentScreen() {
  const { slug = '' } = useLocalSearchParams<{ slug?: string }>();
  const { ar, camera } = useLanguageStore((state) => state.t);
  const tc = useTc();
  if (!resolveModel(slug, 'monument')) {
    return (
      <ARMessagePanel
        theme={AR_THEMES.monument}
        icon="error-outline"
        title={ar.modelNotFound}
        testID="ar-no-model"
      />
    );
  }
  return (
    <MonumentCamera slug={slug} name={tc(resolveName(slug, 'monument', ar))} action={camera.allowCamera} />
  );
}
