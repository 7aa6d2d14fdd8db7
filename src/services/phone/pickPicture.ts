import type { ImagePickerAsset } from 'expo-image-picker';

/** The message of the error that means: the user has to allow access in the phone's settings. */
export const GALLERY_ACCESS_DENIED = 'no access to the gallery';

/** Lets the user choose and crop a picture. Null when the user cancels. */
export async function pickPicture(
  aspect: [width: number, height: number],
  quality: number,
): Promise<ImagePickerAsset | null> {
  const picker = await import('expo-image-picker');
  const permission = await picker.requestMediaLibraryPermissionsAsync();
  if (permission.status !== 'granted') throw new Error(GALLERY_ACCESS_DENIED);
  const picked = await picker.launchImageLibraryAsync({
    mediaTypes: ['images'],
    allowsEditing: true,
    aspect,
    quality,
  });
  return picked.canceled ? null : (picked.assets[0] ?? null);
}
