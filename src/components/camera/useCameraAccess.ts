import { useCameraPermissions } from 'expo-camera';
import { Linking, Platform } from 'react-native';

import { useLanguageStore } from '@/translations/useLanguageStore';

const IN_BROWSER = Platform.OS === 'web';

/** Whether the camera may be used, and what somebody who has refused it can do about that. */
export function useCameraAccess() {
  const t = useLanguageStore((state) => state.t.ar);
  const [permission, ask] = useCameraPermissions();
  // A browser says that one can ask again, and then does not ask.
  const isRefused = permission?.status === 'denied' && (IN_BROWSER || !permission.canAskAgain);
  return {
    /** Undefined until the phone has answered. */
    isGranted: permission?.granted,
    ask: () => void ask().catch(() => undefined),
    /** Nobody will be asked again. A browser has no link to its settings. */
    refused: isRefused && {
      text: IN_BROWSER ? t.cameraBlocked : t.cameraRefused,
      action: IN_BROWSER ? undefined : t.openSettings,
      onAction: () => void Linking.openSettings().catch(() => undefined),
    },
  };
}
