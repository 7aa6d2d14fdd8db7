import { useCameraPermissions } from 'expo-camera';
import { Linking, Platform } from 'react-native';

import { useLanguageStore } from '@/translations/useLanguageStore';

const IN_BROWSER = Platform.OS === 'web';

/** The camera permission, and how the player can grant it after refusing it. */
export function useCameraAccess() {
  const t = useLanguageStore((state) => state.t.ar);
  const [permission, ask] = useCameraPermissions();
  // Browsers set `canAskAgain` to true even when they will not ask again.
  const isRefused = permission?.status === 'denied' && (IN_BROWSER || !permission.canAskAgain);
  return {
    /** Undefined until the permission is known. */
    isGranted: permission?.granted,
    ask: () => void ask().catch(() => undefined),
    /** Set when the phone will not ask again. There is no action in browsers, because no link opens their settings. */
    refused: isRefused && {
      text: IN_BROWSER ? t.cameraBlocked : t.cameraRefused,
      action: IN_BROWSER ? undefined : t.openSettings,
      onAction: () => void Linking.openSettings().catch(() => undefined),
    },
  };
}
