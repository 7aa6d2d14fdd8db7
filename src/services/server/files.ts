import { getBackendClient } from './backend';

/** `String.fromCharCode` fails with too many arguments, so the bytes are converted in chunks. */
const CHUNK_SIZE = 0x8000;

/** Without the prefix of a data URL. */
export async function readBase64(uri: string): Promise<string> {
  if (uri.startsWith('data:')) return uri.slice(uri.indexOf(',') + 1);
  const bytes = new Uint8Array(await (await fetch(uri)).arrayBuffer());
  let binary = '';
  for (let start = 0; start < bytes.length; start += CHUNK_SIZE) {
    binary += String.fromCharCode(...bytes.subarray(start, start + CHUNK_SIZE));
  }
  return btoa(binary);
}

export const getPictureMimeType = (name: string): string =>
  name.endsWith('.png') ? 'image/png' : 'image/jpeg';

/** Uploads a picture to a public bucket and returns its URL. */
export async function uploadBytes(
  bucket: string,
  name: string,
  bytes: ArrayBuffer,
  options: { cacheControl?: string; upsert?: boolean } = {},
): Promise<string> {
  const files = (await getBackendClient()).storage.from(bucket);
  const contentType = getPictureMimeType(name);
  const { error } = await files.upload(name, bytes, { contentType, upsert: true, ...options });
  if (error) throw error;
  return files.getPublicUrl(name).data.publicUrl;
}

export const uploadPicture = async (bucket: string, name: string, uri: string): Promise<string> =>
  uploadBytes(bucket, name, await (await fetch(uri)).arrayBuffer());
