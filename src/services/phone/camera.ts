/** Asks the user for permission to use the camera if necessary. */
export async function requestCameraPermission(): Promise<boolean> {
  const { Camera } = await import('expo-camera');
  const { granted } = await Camera.requestCameraPermissionsAsync();
  return granted;
}
