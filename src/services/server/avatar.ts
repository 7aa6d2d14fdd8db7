import { pickPicture } from '@/services/phone/gallery';
import { pictureBytes } from '@/services/phone/pictureBytes';
import { BACKEND_URL } from '@/services/settings';

import { backend } from './backend';
import { pictureType, uploadBytes } from './files';

export { NO_GALLERY } from '@/services/phone/gallery';

const SQUARE = { width: 640, aspect: 1 };

/** The address of a picked picture may be a blob or a data text: only a short plain ending is an extension. */
export function extensionOf(uri: string, mimeType?: string): string {
  const ending = uri.split('.').pop()?.toLowerCase() ?? '';
  if (uri.includes('.') && /^[a-z0-9]{1,5}$/.test(ending)) return ending;
  const [, kind = ''] = /^image\/([a-z0-9]{1,5})$/.exec(mimeType ?? '') ?? [];
  return kind || 'jpg';
}

/** Lets the player choose a picture and puts it into the own folder. Null when none was chosen. */
export async function pickAndUploadAvatar(userId: string): Promise<string | null> {
  const picture = await pickPicture([1, 1], 0.7);
  if (!picture) return null;

  const name = `${userId}/avatar.${extensionOf(picture.uri, picture.mimeType)}`;
  const bytes = await pictureBytes(picture.uri, pictureType(name), SQUARE);
  const address = await uploadBytes('avatars', name, bytes, { cacheControl: '60' });
  removeOthers(userId, name).catch((error: unknown) => console.warn('Old picture not removed:', error));
  return address;
}

/** A picture of another type has another name, and the one before would stay public. */
async function removeOthers(userId: string, name: string): Promise<void> {
  const files = (await backend()).storage.from('avatars');
  const { data } = await files.list(userId);
  const others = (data ?? []).map((file) => `${userId}/${file.name}`).filter((other) => other !== name);
  if (others.length) await files.remove(others);
}

const STORED = `${BACKEND_URL}/storage/v1/object/public/avatars/`;
const PROVIDER = /^https:\/\/([a-z0-9-]+\.)*(facebook\.com|fbcdn\.net|fbsbx\.com)\//;

/**
 * The picture of any player, if it comes from our own storage or from the provider of their sign-in. Another address
 * would tell its owner who is looking.
 */
export const pictureOf = ({ avatar_url: address }: { avatar_url: string | null }): string | null =>
  address && (address.startsWith(STORED) || PROVIDER.test(address)) ? address : null;
