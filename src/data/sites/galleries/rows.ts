/** A picture in the site's folder; `top` keeps the upper part of a tall subject in the small picture. */
type Row = readonly [file: string, caption: string, position?: 'top'];

export type GalleryRows = Readonly<Record<number, readonly Row[]>>;
