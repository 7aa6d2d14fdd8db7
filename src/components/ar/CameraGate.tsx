import { CameraView } from 'expo-camera';
import { View } from 'react-native';

import { useCameraAccess } from '@/components/camera/useCameraAccess';
import { useLoaded } from '@/components/ui/useLoaded';
import { colors } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { DarkPanel } from './DarkPanel';
import type { Mood } from './moods';

export type CameraGateProps = {
  mood: Mood;
  /** On the question for the camera. */
  title: string;
  text: string;
  action?: string;
  /** The camera is there and gives no picture. */
  isBroken?: boolean;
  children: React.ReactNode;
};

/** A phone always has one. */
const hasCamera = () => CameraView.isAvailableAsync().catch(() => true);

/**
 * What needs the camera stands behind this gate. As long as it is shut it says why: nobody has allowed the camera
 * yet, somebody has refused it, or there is none.
 */
export function CameraGate({ mood, title, text, action, isBroken, children }: CameraGateProps) {
  const t = useLanguageStore((state) => state.t.ar);
  const { isGranted, ask, refused } = useCameraAccess();
  const { value: isThere = true } = useLoaded(hasCamera);
  if (isGranted === undefined) return <View style={{ flex: 1, backgroundColor: colors.black }} />;
  if (!isThere || isBroken) {
    return (
      <DarkPanel mood={mood} icon="no-photography" title={title} text={t.noCamera} testID="ar-no-camera" />
    );
  }
  if (isGranted) return children;
  return (
    <DarkPanel
      mood={mood}
      icon="view-in-ar"
      title={title}
      text={text}
      action={action ?? t.allowCamera}
      onAction={ask}
      {...refused}
      testID="ar-permission"
    />
  );
}
