/** Whether the traveller lets us use the camera. Asks them when they have not said yet. */
export async function cameraAllowed(): Promise<boolean> {
  const { Camera } = await import('expo-camera');
  const { granted } = await Camera.requestCameraPermissionsAsync();
  return granted;
}
