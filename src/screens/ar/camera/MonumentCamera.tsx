import { CameraBar } from '@/components/ar/CameraBar';
import { CameraStage } from '@/components/ar/CameraStage';
import { DarkPanel } from '@/components/ar/DarkPanel';
import { Monument } from '@/components/ar/Monument';
import { MOODS } from '@/components/ar/moods';
import { getARConfig } from '@/data/artifacts/models';
import { fill } from '@/translations/fill';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { resolveModel } from './resolve';

type Props = { slug: string; name: string; action?: string };

/** One of the five unique rewards as a monument on the horizon. */
export function MonumentCamera({ slug, name, action }: Props) {
  const t = useLanguageStore((state) => state.t.ar);
  const uri = resolveModel(slug, 'monument');
  return (
    <CameraStage
      mood={MOODS.monument}
      title={t.monumentTitle}
      text={fill(t.monumentNeeded, { name, distance: getARConfig(slug).distance })}
      action={action}
      missing={
        !uri && (
          <DarkPanel mood={MOODS.monument} icon="error-outline" title={t.noModel} testID="ar-no-model" />
        )
      }
    >
      {uri && <Monument uri={uri} slug={slug} name={name} />}
      <CameraBar mood={MOODS.monument} badge={t.badgeMonument} />
    </CameraStage>
  );
}
