import { backend } from './backend';

/** At most so many letters at once: more arguments than that are too many for a call. */
const PIECE = 0x8000;

/** A file as base64, without the head that a browser's data address has. */
export async function readBase64(uri: string): Promise<string> {
  if (uri.startsWith('data:')) return uri.slice(uri.indexOf(',') + 1);
  const bytes = new Uint8Array(await (await fetch(uri)).arrayBuffer());
  let letters = '';
  for (let at = 0; at < bytes.length; at += PIECE) {
    letters += String.fromCharCode(...bytes.subarray(at, at + PIECE));
  }
  return btoa(letters);
}

export const pictureType = (name: string): string => (name.endsWith('.png') ? 'image/png' : 'image/jpeg');

/** Puts a picture where everybody can see it, and answers with its address. */
export async function uploadBytes(
  bucket: string,
  name: string,
  bytes: ArrayBuffer,
  options: { cacheControl?: string; upsert?: boolean } = {},
): Promise<string> {
  const files = (await backend()).storage.from(bucket);
  const contentType = pictureType(name);
  const { error } = await files.upload(name, bytes, { contentType, upsert: true, ...options });
  if (error) throw error;
  return files.getPublicUrl(name).data.publicUrl;
}

export const uploadPicture = async (bucket: string, name: string, uri: string): Promise<string> =>
  uploadBytes(bucket, name, await (await fetch(uri)).arrayBuffer());
