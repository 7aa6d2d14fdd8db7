import { avatarBytes } from './avatarBytes';
import { pictureType, uploadBytes } from './files';

/** The address of a picked picture may be a blob or a data text: only a short plain ending is an extension. */
export function extensionOf(uri: string, mimeType?: string): string {
  const ending = uri.split('.').pop()?.toLowerCase() ?? '';
  if (uri.includes('.') && /^[a-z0-9]{1,5}$/.test(ending)) return ending;
  const [, kind = ''] = /^image\/([a-z0-9]{1,5})$/.exec(mimeType ?? '') ?? [];
  return kind || 'jpg';
}

/** Lets the player choose a picture and puts it into the own folder. Null when none was chosen. */
export async function pickAndUploadAvatar(userId: string): Promise<string | null> {
  const picker = await import('expo-image-picker');
  const permission = await picker.requestMediaLibraryPermissionsAsync();
  if (permission.status !== 'granted') throw new Error('Нужен е достъп до галерията за качване на снимка.');
  const picked = await picker.launchImageLibraryAsync({
    mediaTypes: ['images'],
    allowsEditing: true,
    aspect: [1, 1],
    quality: 0.7,
  });
  const picture = picked.canceled ? undefined : picked.assets[0];
  if (!picture) return null;

  const name = `${userId}/avatar.${extensionOf(picture.uri, picture.mimeType)}`;
  const bytes = await avatarBytes(picture.uri, pictureType(name));
  return uploadBytes('avatars', name, bytes, { cacheControl: '60' });
}
