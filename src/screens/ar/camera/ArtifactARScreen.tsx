import { useLocalSearchParams } from 'expo-router';

import { createModelViewState } from '@/components/model/modelViewState';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

import { ArtifactCamera } from './ArtifactCamera';
import { resolveName } from './arModels';

const view = createModelViewState(3);

export function ArtifactARScreen() {
  const { slug } = useLocalSearchParams<{ slug: string }>();
  const t = useLanguageStore((state) => state.t.ar);
  const tc = useTc();
  return (
    <ArtifactCamera
      slug={slug}
      name={tc(resolveName(slug, 'gold', t))}
      view={view}
      missing={t.noArtifactModel}
    />
  );
}
