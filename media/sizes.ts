import sharp from 'sharp';
import { MEDIA_WIDTHS, type MediaWidth } from '@/data/media';

const sized = new RegExp(`^(.+)@(${MEDIA_WIDTHS.join('|')})(\\.(?:webp|png))$`);

/** The picture of which a path names a smaller copy, and the copy's width. */
export function smallerCopy(path: string): { of: string; width: MediaWidth } | undefined {
  const parts = sized.exec(path);
  return parts ? { of: parts[1]! + parts[3]!, width: Number(parts[2]) as MediaWidth } : undefined;
}

/** A finished picture made narrower, never wider. Small ones lose fine cuts, so they are pressed less. */
export async function narrowed(picture: Uint8Array, width: MediaWidth): Promise<Buffer> {
  const image = sharp(picture);
  const { format, width: whole } = await image.metadata();
  if (whole <= width) return Buffer.from(picture);
  image.resize(width);
  return format === 'png'
    ? image.png({ palette: true, colours: 128, effort: 7 }).toBuffer()
    : image.webp({ quality: width < 400 ? 80 : 74, alphaQuality: 60, effort: 4 }).toBuffer();
}
