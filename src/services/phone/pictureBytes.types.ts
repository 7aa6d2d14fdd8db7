/** How a picked picture goes up: its greatest width in pixels, and its width for a height of 1. */
export type PictureShape = { width: number; aspect: number };

export type PictureBytes = (uri: string, contentType: string, shape: PictureShape) => Promise<ArrayBuffer>;
