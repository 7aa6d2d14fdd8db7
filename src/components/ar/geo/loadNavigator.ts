import { supportedCpuArchitectures } from 'expo-device';
import { NativeModules } from 'react-native';

/**
 * The AR library with its scene. Where its native part is missing it would show nothing, and on the processor of an
 * emulator it would end the app, so both are told beforehand.
 */
export async function loadNavigator() {
  if (!NativeModules.VRTARSceneNavigatorModule) throw new Error('built without the AR library');
  if (!supportedCpuArchitectures?.[0]?.startsWith('arm')) throw new Error('no AR on this processor');
  return import('./GeoARNavigator');
}
