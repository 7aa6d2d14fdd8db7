/** The colors that all pictures share. */
export const paletteColors = {
  parchment: '#E9DBB8',
  parchmentLight: '#F4E9CC',
  ink: '#2A1916',
  oak: '#3E2723',
  oakLight: '#4A2C24',
  goldDark: '#8A6A24',
  gold: '#C8A84E',
  goldLight: '#E8CF83',
  madderDark: '#6E1A16',
  madder: '#9B2D20',
  madderLight: '#C9583C',
  forestDark: '#263B27',
  forest: '#3F5A36',
  indigo: '#23345A',
  indigoLight: '#3E5688',
  sea: '#2F6570',
  seaLight: '#6FA39A',
  plum: '#4A2748',
} as const;

export const stampInkColors = {
  madder: '#7A1F1A',
  indigo: '#26355C',
  forest: '#2F4A2C',
  plum: '#4A2360',
} as const;
export type StampInk = keyof typeof stampInkColors;

const parseChannels = (hex: string) => [1, 3, 5].map((i) => parseInt(hex.slice(i, i + 2), 16));

/** Blends two colors: a share of 0 gives the first one, 1 the second. */
export function mixColors(from: string, to: string, share: number): string {
  const a = parseChannels(from);
  const b = parseChannels(to);
  return (
    '#' +
    a
      .map((v, i) =>
        Math.round(v + (b[i]! - v) * share)
          .toString(16)
          .padStart(2, '0'),
      )
      .join('')
  );
}

/** Blends every color of a finished drawing towards one color. */
export function tintDrawing(drawing: string, color: string, share: number): string {
  const known = new Map<string, string>();
  return drawing.replace(/#[0-9A-Fa-f]{6}\b/g, (from) => {
    let to = known.get(from);
    if (!to) known.set(from, (to = mixColors(from, color, share)));
    return to;
  });
}
