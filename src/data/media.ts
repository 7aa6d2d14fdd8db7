/**
 * Every picture of the media set also lies beside itself in these widths, in pixels: "stamp.webp" as
 * "stamp@160.webp". A picture that is narrower keeps its own width.
 */
export const MEDIA_WIDTHS = [160, 320, 720] as const;
export type MediaWidth = (typeof MEDIA_WIDTHS)[number];

export const sizedPath = (path: string, width: MediaWidth) =>
  path.replace(/(\.(?:webp|png))$/, `@${width}$1`);
