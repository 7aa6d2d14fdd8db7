import type { AvatarBytes } from './avatarBytes.types';

const SIDE = 640;
const QUALITY = 0.7;

/** A browser's picker gives the file as it is: here it becomes what a phone would send, a small square. */
export const avatarBytes: AvatarBytes = async (uri, contentType) => {
  const file = await (await fetch(uri)).blob();
  const picture = await createImageBitmap(file);
  const short = Math.min(picture.width, picture.height);
  const canvas = document.createElement('canvas');
  canvas.width = canvas.height = Math.min(short, SIDE);
  const [left, top] = [(picture.width - short) / 2, (picture.height - short) / 2];
  canvas.getContext('2d')!.drawImage(picture, left, top, short, short, 0, 0, canvas.width, canvas.height);
  const small = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, contentType, QUALITY));
  return (small ?? file).arrayBuffer();
};
