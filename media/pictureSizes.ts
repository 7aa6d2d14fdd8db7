import sharp from 'sharp';
import { MEDIA_WIDTHS, type MediaWidth } from '@/data/media';

const smallerCopyPath = new RegExp(`^(.+)@(${MEDIA_WIDTHS.join('|')})(\\.(?:webp|png))$`);

/** Splits the path of a smaller copy ("…@320.webp") into the path of the full picture and the width of the copy. */
export function parseResizedPicturePath(path: string): { of: string; width: MediaWidth } | undefined {
  const parts = smallerCopyPath.exec(path);
  return parts ? { of: parts[1]! + parts[3]!, width: Number(parts[2]) as MediaWidth } : undefined;
}

/** Scales a picture down to a width, never up. Small copies are compressed less, since they lose fine lines. */
export async function scalePictureDown(picture: Uint8Array, width: MediaWidth): Promise<Buffer> {
  const image = sharp(picture);
  const { format, width: fullWidth } = await image.metadata();
  if (fullWidth <= width) return Buffer.from(picture);
  image.resize(width);
  return format === 'png'
    ? image.png({ palette: true, colors: 128, effort: 7 }).toBuffer()
    : image.webp({ quality: width < 400 ? 80 : 74, alphaQuality: 60, effort: 4 }).toBuffer();
}
