import { mixColors } from '../kit';

/**
 * What a color becomes on a stamp, which has only these two. Figures are drawn once, in daylight colors: stamps replace
 * each color by ink or paper, and landscapes tint it with the light of an hour.
 */
type Print = 'ink' | 'paper';

/** Colors for which lightness alone would choose the wrong print, such as small bright things on dark ones. */
const prints = new Map<string, Print>();

export const registerPrintColor = (color: string, print: Print) => {
  prints.set(color.toUpperCase(), print);
  return color;
};

/** The shaded side of a wall or rock. It prints as ink, otherwise stamps would show no corners. */
export const shadeColor = (color: string, depth = 0.34) =>
  registerPrintColor(mixColors(color, '#4A2430', depth), 'ink');

/** A light stroke on a dark surface. Prints as paper. */
export const lightStrokeColor = (color: string, share = 0.45) =>
  registerPrintColor(mixColors(color, '#F6D9A0', share), 'paper');

/** A dark stroke on a light surface. Prints as ink. */
export const darkStrokeColor = (color: string, share = 0.35) =>
  registerPrintColor(mixColors(color, '#3A2320', share), 'ink');

export const inkColor = '#2B1F22';
export const cream = '#F1DDAE';
export const white = '#F7EBCB';
export const roseColor = '#C9694A';
export const red = registerPrintColor('#8E2F26', 'ink');
export const blue = registerPrintColor('#3C5F86', 'ink');
export const stoneColor = registerPrintColor('#B99A74', 'paper');
export const paleStoneColor = '#D8C49A';
export const brickColor = registerPrintColor('#A8533A', 'ink');
export const roofTileColor = registerPrintColor('#A8432C', 'ink');
export const roofTileHighlight = registerPrintColor('#E08E58', 'paper');
export const slateColor = registerPrintColor('#6E6258', 'ink');
export const slateHighlight = registerPrintColor('#A99A86', 'paper');
export const copperColor = registerPrintColor('#4E7A68', 'ink');
export const copperHighlight = registerPrintColor('#9CC0A4', 'paper');
export const goldColor = registerPrintColor('#D9A93A', 'ink');
export const goldHighlight = registerPrintColor('#FBE7A0', 'paper');
export const woodColor = registerPrintColor('#5A3628', 'ink');
export const woodHighlight = registerPrintColor('#A9744C', 'paper');
export const leafColor = registerPrintColor('#4F6B3C', 'ink');
export const leafHighlight = registerPrintColor('#9DB072', 'paper');
export const ironColor = registerPrintColor('#4A4E58', 'ink');
export const ironHighlight = registerPrintColor('#A9B0B4', 'paper');

export const petalColor = registerPrintColor('#D8607A', 'paper');

/** The color of lit windows, which stays the same at night. */
export const litWindowColor = '#FFD56B';

const everyColor = /#[0-9A-Fa-f]{6}\b/g;

const lightness = (color: string) => {
  const [r, g, b] = [1, 3, 5].map((i) => parseInt(color.slice(i, i + 2), 16));
  return (0.299 * r! + 0.587 * g! + 0.114 * b!) / 255;
};

export const replaceColors = (drawing: string, change: (color: string) => string) => {
  const known = new Map<string, string>();
  return drawing.replace(everyColor, (color) => {
    let changed = known.get(color);
    if (!changed) known.set(color, (changed = change(color)));
    return changed;
  });
};

const printOf = (color: string): Print =>
  prints.get(color.toUpperCase()) ?? (lightness(color) < 0.58 ? 'ink' : 'paper');

const TRANSPARENT_PATH = '<path fill="none" stroke="none"';
/** A hole in a dark shape: transparent in a landscape, paper-colored on a stamp. */
export const drawTransparentHole = (hole: string) => `${TRANSPARENT_PATH} d="${hole}"/>`;

/** A figure as a stamp shows it, with every color replaced by ink or paper. */
export function convertToStampColors(drawing: string, inkColor: string, paperColor: string): string {
  // a dark outline would disappear around a shape that prints as ink, so it becomes white
  const parted = drawing
    .replaceAll(TRANSPARENT_PATH, `<path fill="${white}" stroke="none"`)
    .replace(/fill="(#[0-9A-Fa-f]{6})" stroke="#2B1F22"/g, (whole, color: string) =>
      printOf(color) === 'ink' ? `fill="${color}" stroke="${white}"` : whole,
    );
  return replaceColors(parted, (color) => (printOf(color) === 'ink' ? inkColor : paperColor));
}

/** A figure in the light of an hour: each color is multiplied by the color of the light. */
export function tintWithLight(drawing: string, light: string): string {
  const [lr, lg, lb] = [1, 3, 5].map((i) => parseInt(light.slice(i, i + 2), 16) / 255);
  return replaceColors(drawing, (color) => {
    if (color === litWindowColor) return color;
    const channel = (at: number, by: number) =>
      Math.min(255, Math.round(parseInt(color.slice(at, at + 2), 16) * by))
        .toString(16)
        .padStart(2, '0');
    return `#${channel(1, lr!)}${channel(3, lg!)}${channel(5, lb!)}`;
  });
}
