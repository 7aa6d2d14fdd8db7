import { useLocalSearchParams } from 'expo-router';

import { AR_THEMES, type ARTheme } from '@/components/ar/arThemes';
import { createModelViewState } from '@/components/model/modelViewState';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

import { ArtifactCamera } from './ArtifactCamera';
import { CameraPage } from './CameraPage';
import { CreatureCamera } from './CreatureCamera';
import { MonumentCamera } from './MonumentCamera';
import { resolveModel, resolveName } from './arModels';

const view = createModelViewState();

const GOLD_WITHOUT_PARTICLES: ARTheme = { ...AR_THEMES.gold, particles: [] };

type Params = { slug?: string; theme?: string; title?: string; from?: string };

/** A model over the live camera, in one of three themes: "/ar-viewer?slug=oborishte-scene&theme=gold". */
export function ARViewerScreen() {
  const { slug = '', theme = 'gold', title, from } = useLocalSearchParams<Params>();
  const t = useLanguageStore((state) => state.t.ar);
  const tc = useTc();
  const name = tc(resolveName(slug, theme, t, title));
  if (theme === 'monument') return <MonumentCamera slug={slug} name={name} />;
  if (theme === 'purple') {
    return <CreatureCamera slug={slug} name={name} view={view} isFromGallery={from === 'gallery'} />;
  }
  if (theme === 'gold') return <ArtifactCamera slug={slug} name={name} view={view} />;
  const uri = resolveModel(slug, theme);
  return (
    <CameraPage
      uri={uri}
      name={name}
      badge={t.badgeArtifact}
      theme={GOLD_WITHOUT_PARTICLES}
      view={view}
      standing="ground"
    />
  );
}
