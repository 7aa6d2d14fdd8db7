import { pickPicture } from '@/services/phone/pickPicture';
import { readPictureBytes } from '@/services/phone/readPictureBytes';
import { BACKEND_URL } from '@/services/settings';

import { getBackendClient } from './backend';
import { getPictureMimeType, uploadBytes } from './files';

export { GALLERY_ACCESS_DENIED } from '@/services/phone/pickPicture';

const AVATAR_SHAPE = { width: 640, aspect: 1 };

/** The URI may be a blob or data URL, so only a short ending with letters and digits counts as an extension. */
export function getFileExtension(uri: string, mimeType?: string): string {
  const extension = uri.split('.').pop()?.toLowerCase() ?? '';
  if (uri.includes('.') && /^[a-z0-9]{1,5}$/.test(extension)) return extension;
  const [, imageType = ''] = /^image\/([a-z0-9]{1,5})$/.exec(mimeType ?? '') ?? [];
  return imageType || 'jpg';
}

/** Returns the URL of the uploaded picture, or null when the player cancels. */
export async function pickAndUploadAvatar(userId: string): Promise<string | null> {
  const picture = await pickPicture([1, 1], 0.7);
  if (!picture) return null;

  const name = `${userId}/avatar.${getFileExtension(picture.uri, picture.mimeType)}`;
  const bytes = await readPictureBytes(picture.uri, getPictureMimeType(name), AVATAR_SHAPE);
  const url = await uploadBytes('avatars', name, bytes, { cacheControl: '60' });
  removeOtherAvatars(userId, name).catch((error: unknown) => console.warn('Old picture not removed:', error));
  return url;
}

/** A picture of another type has another file name, so the previous one would stay publicly available. */
async function removeOtherAvatars(userId: string, name: string): Promise<void> {
  const files = (await getBackendClient()).storage.from('avatars');
  const { data } = await files.list(userId);
  const others = (data ?? []).map((file) => `${userId}/${file.name}`).filter((other) => other !== name);
  if (others.length) await files.remove(others);
}

const AVATAR_STORAGE_URL = `${BACKEND_URL}/storage/v1/object/public/avatars/`;
const FACEBOOK_PICTURE_URL = /^https:\/\/([a-z0-9-]+\.)*(facebook\.com|fbcdn\.net|fbsbx\.com)\//;

/**
 * The avatar of a player, if it is in our own storage or on Facebook. Pictures from other servers are not loaded, because
 * their owners would see who views the profile.
 */
export const getAvatarUrl = ({ avatar_url: url }: { avatar_url: string | null }): string | null => {
  const isTrusted = !!url && (url.startsWith(AVATAR_STORAGE_URL) || FACEBOOK_PICTURE_URL.test(url));
  return isTrusted ? url : null;
};
