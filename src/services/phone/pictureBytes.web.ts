import type { PictureBytes } from './pictureBytes.types';

const QUALITY = 0.7;

/** A browser's picker gives the file as it is: here it becomes what a phone would send, cut to its shape and small. */
export const pictureBytes: PictureBytes = async (uri, contentType, { width, aspect }) => {
  const file = await (await fetch(uri)).blob();
  const picture = await createImageBitmap(file);
  const cutWidth = Math.min(picture.width, picture.height * aspect);
  const cutHeight = cutWidth / aspect;
  const canvas = document.createElement('canvas');
  canvas.width = Math.min(cutWidth, width);
  canvas.height = canvas.width / aspect;
  const [left, top] = [(picture.width - cutWidth) / 2, (picture.height - cutHeight) / 2];
  canvas
    .getContext('2d')!
    .drawImage(picture, left, top, cutWidth, cutHeight, 0, 0, canvas.width, canvas.height);
  const small = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, contentType, QUALITY));
  return (small ?? file).arrayBuffer();
};
