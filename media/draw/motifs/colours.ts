import { mixColours } from '../kit';

/**
 * Figures are drawn once, in daylight colours. Landscapes then tint them with the light of an hour, and stamps reduce
 * them to two colours, ink and paper.
 */
type Print = 'ink' | 'paper';

/** Colours for which lightness alone would choose the wrong print, such as small bright things on dark ones. */
const prints = new Map<string, Print>();

export const registerPrintColour = (colour: string, print: Print) => {
  prints.set(colour.toUpperCase(), print);
  return colour;
};

/** The shaded side of a wall or rock. It prints as ink, otherwise stamps would show no corners. */
export const shadeColour = (colour: string, depth = 0.34) =>
  registerPrintColour(mixColours(colour, '#4A2430', depth), 'ink');

/** A light stroke on a dark surface. Prints as paper. */
export const lightStrokeColour = (colour: string, share = 0.45) =>
  registerPrintColour(mixColours(colour, '#F6D9A0', share), 'paper');

/** A dark stroke on a light surface. Prints as ink. */
export const darkStrokeColour = (colour: string, share = 0.35) =>
  registerPrintColour(mixColours(colour, '#3A2320', share), 'ink');

export const inkColour = '#2B1F22';
export const cream = '#F1DDAE';
export const white = '#F7EBCB';
export const ochre = '#DDAA52';
export const roseColour = '#C9694A';
export const red = registerPrintColour('#8E2F26', 'ink');
export const blue = registerPrintColour('#3C5F86', 'ink');
export const stoneColour = registerPrintColour('#B99A74', 'paper');
export const paleStoneColour = '#D8C49A';
export const brickColour = registerPrintColour('#A8533A', 'ink');
export const roofTileColour = registerPrintColour('#A8432C', 'ink');
export const roofTileHighlight = registerPrintColour('#E08E58', 'paper');
export const slateColour = registerPrintColour('#6E6258', 'ink');
export const slateHighlight = registerPrintColour('#A99A86', 'paper');
export const copperColour = registerPrintColour('#4E7A68', 'ink');
export const copperHighlight = registerPrintColour('#9CC0A4', 'paper');
export const goldColour = registerPrintColour('#D9A93A', 'ink');
export const goldHighlight = registerPrintColour('#FBE7A0', 'paper');
export const woodColour = registerPrintColour('#5A3628', 'ink');
export const woodHighlight = registerPrintColour('#A9744C', 'paper');
export const leafColour = registerPrintColour('#4F6B3C', 'ink');
export const leafHighlight = registerPrintColour('#9DB072', 'paper');
export const ironColour = registerPrintColour('#4A4E58', 'ink');
export const ironHighlight = registerPrintColour('#A9B0B4', 'paper');

export const petalColour = registerPrintColour('#D8607A', 'paper');

/** The colour of lit windows, which stays the same at night. */
export const litWindowColour = '#FFD56B';

const everyColour = /#[0-9A-Fa-f]{6}\b/g;

const lightness = (colour: string) => {
  const [r, g, b] = [1, 3, 5].map((i) => parseInt(colour.slice(i, i + 2), 16));
  return (0.299 * r! + 0.587 * g! + 0.114 * b!) / 255;
};

export const replaceColours = (drawing: string, change: (colour: string) => string) => {
  const known = new Map<string, string>();
  return drawing.replace(everyColour, (colour) => {
    let changed = known.get(colour);
    if (!changed) known.set(colour, (changed = change(colour)));
    return changed;
  });
};

const printOf = (colour: string): Print =>
  prints.get(colour.toUpperCase()) ?? (lightness(colour) < 0.58 ? 'ink' : 'paper');

const TRANSPARENT_PATH = '<path fill="none" stroke="none"';
/** A hole in a dark shape: transparent in a landscape, paper-coloured on a stamp. */
export const drawHole = (hole: string) => `${TRANSPARENT_PATH} d="${hole}"/>`;

/** A figure as a stamp shows it, with every colour replaced by ink or paper. */
export function convertToStampColours(drawing: string, inkColour: string, paperColour: string): string {
  // a dark outline would disappear around a shape that prints as ink, so it becomes white
  const parted = drawing
    .replaceAll(TRANSPARENT_PATH, `<path fill="${white}" stroke="none"`)
    .replace(/fill="(#[0-9A-Fa-f]{6})" stroke="#2B1F22"/g, (whole, colour: string) =>
      printOf(colour) === 'ink' ? `fill="${colour}" stroke="${white}"` : whole,
    );
  return replaceColours(parted, (colour) => (printOf(colour) === 'ink' ? inkColour : paperColour));
}

/** A figure in the light of an hour: each colour is multiplied by the colour of the light. */
export function tintWithLight(drawing: string, light: string): string {
  const [lr, lg, lb] = [1, 3, 5].map((i) => parseInt(light.slice(i, i + 2), 16) / 255);
  return replaceColours(drawing, (colour) => {
    if (colour === litWindowColour) return colour;
    const channel = (at: number, by: number) =>
      Math.min(255, Math.round(parseInt(colour.slice(at, at + 2), 16) * by))
        .toString(16)
        .padStart(2, '0');
    return `#${channel(1, lr!)}${channel(3, lg!)}${channel(5, lb!)}`;
  });
}
