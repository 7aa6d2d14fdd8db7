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
  /** The title of the permission request. */
  title: string;
  text: string;
  action?: string;
  /** The camera exists, but shows no picture. */
  isBroken?: boolean;
  children: React.ReactNode;
};

/** `isAvailableAsync` only works in browsers. Phones always have a camera. */
const hasCamera = () => CameraView.isAvailableAsync().catch(() => true);

/**
 * Shows its children when the camera can be used. Otherwise it asks for permission, or explains that access was refused or
 * that there is no camera.
 */
export function CameraGate({ mood, title, text, action, isBroken, children }: CameraGateProps) {
  const t = useLanguageStore((state) => state.t.ar);
  const { isGranted, ask, refused } = useCameraAccess();
  const { value: isAvailable = true } = useLoaded(hasCamera);
  if (isGranted === undefined) return <View style={{ flex: 1, backgroundColor: colors.black }} />;
  if (!isAvailable || isBroken) {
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
