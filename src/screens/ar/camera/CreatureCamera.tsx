import { AR_THEMES } from '@/components/ar/arThemes';
import type { ModelViewState } from '@/components/model/modelViewState';
import { SKY_MODE_SLUGS } from '@/data/artifacts/camera';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { CameraPage } from './CameraPage';
import { resolveModel } from './arModels';

type Props = { slug: string; name: string; view: ModelViewState; isFromGallery?: boolean };

/** A creature in violet dust: most stand on the ground, some fly. */
export function CreatureCamera({ slug, name, view, isFromGallery }: Props) {
  const t = useLanguageStore((state) => state.t.ar);
  const isFlying = SKY_MODE_SLUGS.has(slug);
  return (
    <CameraPage
      uri={resolveModel(slug, 'purple', isFromGallery)}
      name={name}
      badge={t.badgeCreature}
      theme={AR_THEMES.purple}
      view={view}
      distance={isFlying ? 5 : 4}
      standing={isFlying ? 'sky' : 'ground'}
    />
  );
}
