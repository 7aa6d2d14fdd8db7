import type { ReadPictureBytes } from './readPictureBytes.types';

const JPEG_QUALITY = 0.7;

/** In browsers the picker returns the original file, so it is cropped and scaled here. */
export const readPictureBytes: ReadPictureBytes = async (uri, contentType, { width, aspect }) => {
  const file = await (await fetch(uri)).blob();
  const picture = await createImageBitmap(file);
  const cropWidth = Math.min(picture.width, picture.height * aspect);
  const cropHeight = cropWidth / aspect;
  const canvas = document.createElement('canvas');
  canvas.width = Math.min(cropWidth, width);
  canvas.height = canvas.width / aspect;
  const left = (picture.width - cropWidth) / 2;
  const top = (picture.height - cropHeight) / 2;
  canvas
    .getContext('2d')!
    .drawImage(picture, left, top, cropWidth, cropHeight, 0, 0, canvas.width, canvas.height);
  const compressed = await new Promise<Blob | null>((resolve) =>
    canvas.toBlob(resolve, contentType, JPEG_QUALITY),
  );
  return (compressed ?? file).arrayBuffer();
};
