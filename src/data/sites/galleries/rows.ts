/** A picture in the media folder of the site. See `SiteGalleryItem` for `position`. */
type Row = readonly [file: string, caption: string, position?: 'top'];

export type GalleryRowsBySite = Readonly<Record<number, readonly Row[]>>;
