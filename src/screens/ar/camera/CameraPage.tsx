import { CameraBar } from '@/components/ar/CameraBar';
import { CameraStage } from '@/components/ar/CameraStage';
import { DarkPanel } from '@/components/ar/DarkPanel';
import { ModelInRoom } from '@/components/ar/ModelInRoom';
import type { Mood } from '@/components/ar/moods';
import type { Standing } from '@/components/model/three/CameraScene';
import type { ModelView } from '@/components/model/view';
import type { IconName } from '@/components/ui/Icon';
import { useLanguageStore } from '@/translations/useLanguageStore';

type Props = {
  uri: string | undefined;
  name: string;
  nameIcon?: IconName;
  badge: string;
  mood: Mood;
  view: ModelView;
  distance?: number;
  surrounds?: boolean;
  standing: Standing;
  speed?: number;
  /** Explains a missing model. */
  missing?: string;
  /** At the right end of the bar. */
  right?: React.ReactNode;
};

/** A 3D model over the live camera, for the AR screens of artifacts, creatures and items. */
export function CameraPage({ uri, badge, mood, missing, right, distance = 4, ...model }: Props) {
  const ar = useLanguageStore((state) => state.t.ar);
  const title = useLanguageStore((state) => state.t.nto.arMode);
  const missingModel = (
    <DarkPanel mood={mood} icon="error-outline" title={ar.noModel} text={missing} testID="ar-no-model" />
  );
  return (
    <CameraStage mood={mood} title={title} text={ar.cameraNeeded} missing={!uri && missingModel}>
      {uri && <ModelInRoom key={uri} {...model} uri={uri} mood={mood} distance={distance} />}
      <CameraBar mood={mood} badge={badge} right={right} />
    </CameraStage>
  );
}
