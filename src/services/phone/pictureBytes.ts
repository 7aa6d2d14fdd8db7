import type { PictureBytes } from './pictureBytes.types';

/** On phones the picker has already cropped and compressed the picture. */
export const pictureBytes: PictureBytes = async (uri) => (await fetch(uri)).arrayBuffer();
