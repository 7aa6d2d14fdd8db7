import { paletteColours } from '../../draw/kit/palette';

interface Paint {
  colour: string;
  /** Usually 0 or 1. Gold stays below 1, because the camera view gives it nothing to reflect. */
  metal?: number;
  rough?: number;
  glow?: string;
  /** Opacity, below 1 for glass and water. */
  clear?: number;
}

export const materials = {
  gold: { colour: '#CB8F22', metal: 0.7, rough: 0.32 },
  goldDark: { colour: '#8F5A14', metal: 0.7, rough: 0.4 },
  silver: { colour: '#C9CCD0', metal: 0.85, rough: 0.3 },
  steel: { colour: '#8F969E', metal: 0.8, rough: 0.36 },
  iron: { colour: '#4B4A4C', metal: 0.6, rough: 0.5 },
  bronze: { colour: '#9A6432', metal: 0.75, rough: 0.38 },
  oldBronze: { colour: '#53452A', metal: 0.55, rough: 0.5 },
  ruby: { colour: '#A3141E', rough: 0.12 },
  emerald: { colour: '#13663C', rough: 0.12 },
  sapphire: { colour: '#1E3F96', rough: 0.12 },
  amethyst: { colour: '#6C3D8C', rough: 0.14 },
  crystal: { colour: '#B9C7E8', rough: 0.1, clear: 0.86 },
  pearl: { colour: '#F1EBDD', rough: 0.25 },
  wood: { colour: '#8A5630', rough: 0.75 },
  woodLight: { colour: '#B98A52', rough: 0.78 },
  oak: { colour: paletteColours.oakLight, rough: 0.78 },
  leather: { colour: '#6B3F24', rough: 0.7 },
  parchment: { colour: paletteColours.parchment, rough: 0.85 },
  linen: { colour: '#E6DABF', rough: 0.9 },
  wool: { colour: '#CFC3A8', rough: 0.95 },
  madder: { colour: paletteColours.madder, rough: 0.8 },
  madderDark: { colour: paletteColours.madderDark, rough: 0.82 },
  roof: { colour: '#A9472F', rough: 0.8 },
  forest: { colour: paletteColours.forest, rough: 0.85 },
  leaf: { colour: '#5F7F3F', rough: 0.85 },
  indigo: { colour: paletteColours.indigo, rough: 0.8 },
  blue: { colour: '#35558F', rough: 0.78 },
  plum: { colour: paletteColours.plum, rough: 0.8 },
  rose: { colour: '#A94B7C', rough: 0.75 },
  teal: { colour: '#2A8080', rough: 0.75 },
  slate: { colour: '#5E7F92', rough: 0.7 },
  ink: { colour: paletteColours.ink, rough: 0.7 },
  stone: { colour: '#A3957B', rough: 0.92 },
  stoneDark: { colour: '#6E6355', rough: 0.92 },
  rock: { colour: '#A4553C', rough: 0.92 },
  plaster: { colour: '#D9CBAA', rough: 0.9 },
  earth: { colour: '#6A5236', rough: 0.95 },
  skin: { colour: '#C98E66', rough: 0.7 },
  skinPale: { colour: '#C9CBC0', rough: 0.7 },
  bone: { colour: '#E6DABD', rough: 0.6 },
  hair: { colour: '#3A2418', rough: 0.8 },
  hairWhite: { colour: '#DCD6C8', rough: 0.85 },
  hairGold: { colour: '#C79A45', rough: 0.8 },
  water: { colour: paletteColours.sea, rough: 0.15, clear: 0.9 },
  foam: { colour: '#DCEAE6', rough: 0.6 },
  fire: { colour: '#F08A24', rough: 0.6, glow: '#D8560C' },
  fireLight: { colour: '#FFD36A', rough: 0.6, glow: '#F2A52C' },
  ghost: { colour: '#AFC7CF', rough: 0.5, clear: 0.72, glow: '#24404A' },
  eye: { colour: '#FFE27A', rough: 0.3, glow: '#E0A020' },
} satisfies Record<string, Paint>;

export type MaterialName = keyof typeof materials;

export const getMaterial = (name: MaterialName): Paint => materials[name];
