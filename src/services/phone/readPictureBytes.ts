import type { ReadPictureBytes } from './readPictureBytes.types';

/** On phones the picker has already cropped and compressed the picture. */
export const readPictureBytes: ReadPictureBytes = async (uri) => (await fetch(uri)).arrayBuffer();
