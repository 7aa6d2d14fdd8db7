import { formatSvgNumber } from './svg';

const escapes: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;' };
const escapeXml = (text: string) => text.replace(/[&<>]/g, (c) => escapes[c]!);

export interface TextStyle {
  size: number;
  color: string;
  weight?: 400 | 500 | 700 | 800 | 900;
  italic?: boolean;
  /** Letter spacing as a share of the font size. */
  spacing?: number;
}

const textAttributes = ({ size, color, weight = 800, italic, spacing = 0 }: TextStyle) =>
  `font-family="Alegreya" font-weight="${weight}" font-size="${formatSvgNumber(size)}" fill="${color}" text-anchor="middle"` +
  (italic ? ' font-style="italic"' : '') +
  (spacing ? ` letter-spacing="${formatSvgNumber(size * spacing)}"` : '');

/** Text centred on a point of its baseline. */
export const drawText = (x: number, y: number, text: string, style: TextStyle) =>
  `<text x="${formatSvgNumber(x)}" y="${formatSvgNumber(y)}" ${textAttributes(style)}>${escapeXml(text)}</text>`;

/** The font size at which a text in capitals fills a width, at most `largest`. */
export const fitFontSize = (text: string, width: number, largest: number, spacing = 0) =>
  Math.min(largest, width / (text.length * (0.62 + spacing)));

let arcCount = 0;
/** Text on a circle around the origin, along its top or its foot, always reading from left to right. */
export function drawTextOnArc(text: string, radius: number, side: 'top' | 'foot', style: TextStyle): string {
  const id = `arc${(arcCount = (arcCount + 1) % 1e6)}`;
  const r = formatSvgNumber(radius);
  const sweep = side === 'top' ? 1 : 0;
  return (
    `<defs><path id="${id}" d="M-${r} 0A${r} ${r} 0 0 ${sweep} ${r} 0"/></defs>` +
    `<text ${textAttributes(style)}><textPath href="#${id}" startOffset="50%">${escapeXml(text)}</textPath></text>`
  );
}
