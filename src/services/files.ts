import { backend } from './backend';

/** A file as base64, without the head that a browser's data address has. */
export async function readBase64(uri: string): Promise<string> {
  if (uri.startsWith('data:')) return uri.slice(uri.indexOf(',') + 1);
  const { File } = await import('expo-file-system');
  return new File(uri).base64();
}

/** Puts a picture where everybody can see it, and answers with its address. */
export async function uploadPicture(bucket: string, name: string, uri: string): Promise<string> {
  const bytes = await (await fetch(uri)).arrayBuffer();
  const files = (await backend()).storage.from(bucket);
  const contentType = name.endsWith('.png') ? 'image/png' : 'image/jpeg';
  const { error } = await files.upload(name, bytes, { contentType, upsert: true });
  if (error) throw error;
  return files.getPublicUrl(name).data.publicUrl;
}
