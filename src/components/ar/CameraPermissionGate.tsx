import { CameraView } from 'expo-camera';
import { View } from 'react-native';

import { useCameraAccess } from '@/components/camera/useCameraAccess';
import { useAsyncData } from '@/components/ui/useAsyncData';
import { colors } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { ARMessagePanel } from './ARMessagePanel';
import type { ARTheme } from './arThemes';

export type CameraPermissionGateProps = {
  theme: ARTheme;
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
export function CameraPermissionGate({
  theme,
  title,
  text,
  action,
  isBroken,
  children,
}: CameraPermissionGateProps) {
  const t = useLanguageStore((state) => state.t.ar);
  const { isGranted, ask, refused } = useCameraAccess();
  const { value: isAvailable = true } = useAsyncData(hasCamera);
  if (isGranted === undefined) return <View style={{ flex: 1, backgroundColor: colors.black }} />;
  if (!isAvailable || isBroken) {
    return (
      <ARMessagePanel
        theme={theme}
        icon="no-photography"
        title={title}
        text={t.noCamera}
        testID="ar-no-camera"
      />
    );
  }
  if (isGranted) return children;
  return (
    <ARMessagePanel
      theme={theme}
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
