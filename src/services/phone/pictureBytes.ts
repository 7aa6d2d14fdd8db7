import type { PictureBytes } from './pictureBytes.types';

/** The phone's picker has cut it to its shape and made it small already. */
export const pictureBytes: PictureBytes = async (uri) => (await fetch(uri)).arrayBuffer();
