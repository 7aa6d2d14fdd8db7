import { requireOptionalNativeModule } from 'expo';

interface KeepAwakeModule {
  activate(tag: string): Promise<void>;
  deactivate(tag: string): Promise<void>;
}

/**
 * Keeps the phone from turning its screen off, as long as it is on for at least one `reason`. Does nothing in browsers. The
 * native module comes with Expo.
 */
export function keepScreenOn(reason: string, isOn: boolean): void {
  const phone = requireOptionalNativeModule<KeepAwakeModule>('ExpoKeepAwake');
  phone?.[isOn ? 'activate' : 'deactivate'](reason).catch(() => undefined);
}
