/** The maximum width in pixels, and the ratio of width to height. */
export type PictureWidthAndAspect = { width: number; aspect: number };

export type ReadPictureBytes = (
  uri: string,
  contentType: string,
  shape: PictureWidthAndAspect,
) => Promise<ArrayBuffer>;
