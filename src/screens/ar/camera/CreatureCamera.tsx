import { MOODS } from '@/components/ar/moods';
import type { ModelView } from '@/components/model/view';
import { SKY_MODE_SLUGS } from '@/data/artifacts/camera';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { CameraPage } from './CameraPage';
import { resolveModel } from './resolve';

type Props = { slug: string; name: string; view: ModelView; isFromGallery?: boolean };

/** A creature in violet dust: most stand on the ground, some fly. */
export function CreatureCamera({ slug, name, view, isFromGallery }: Props) {
  const t = useLanguageStore((state) => state.t.ar);
  const isFlying = SKY_MODE_SLUGS.has(slug);
  return (
    <CameraPage
      uri={resolveModel(slug, 'purple', isFromGallery)}
      name={name}
      badge={t.badgeCreature}
      mood={MOODS.purple}
      view={view}
      distance={isFlying ? 5 : 4}
      standing={isFlying ? 'sky' : 'ground'}
    />
  );
}
