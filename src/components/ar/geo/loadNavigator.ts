import { supportedCpuArchitectures } from 'expo-device';
import { NativeModules } from 'react-native';

/**
 * The AR library with its scene. Where its native part or Google's AR services are missing it would show nothing, and
 * on the processor of an emulator it would end the app, so all three are told beforehand.
 */
export async function loadNavigator() {
  const { VRTARSceneNavigatorModule: library } = NativeModules;
  if (!library) throw new Error('built without the AR library');
  if (!supportedCpuArchitectures?.[0]?.startsWith('arm')) throw new Error('no AR on this processor');
  const support = await new Promise((tell) => library.isARSupportedOnDevice(tell));
  // "UNKNOWN" and "TRANSIENT" are said by phones that can do it too.
  if (support === 'UNSUPPORTED') throw new Error('no AR on this phone');
  return import('./GeoARNavigator');
}
