import { supportedCpuArchitectures } from 'expo-device';
import { NativeModules } from 'react-native';

/**
 * Loads the AR library after checking that the phone supports it. Without its native module or Google's AR services the
 * library would show nothing, and on the processor of an emulator it would crash the app.
 */
export async function loadGeoARNavigator() {
  const { VRTARSceneNavigatorModule: library } = NativeModules;
  if (!library) throw new Error('built without the AR library');
  if (!supportedCpuArchitectures?.[0]?.startsWith('arm')) throw new Error('no AR on this processor');
  const support = await new Promise((resolve) => library.isARSupportedOnDevice(resolve));
  // Some phones that support AR answer "UNKNOWN" or "TRANSIENT".
  if (support === 'UNSUPPORTED') throw new Error('no AR on this phone');
  return import('./GeoARNavigator');
}
