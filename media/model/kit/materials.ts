import { paletteColors } from '../../draw/kit/palette';

interface Paint {
  color: string;
  /** Usually 0 or 1. Gold stays below 1, because the camera view gives it nothing to reflect. */
  metal?: number;
  rough?: number;
  glow?: string;
  /** Opacity, below 1 for glass and water. */
  clear?: number;
}

export const materials = {
  gold: { color: '#CB8F22', metal: 0.7, rough: 0.32 },
  goldDark: { color: '#8F5A14', metal: 0.7, rough: 0.4 },
  silver: { color: '#C9CCD0', metal: 0.85, rough: 0.3 },
  steel: { color: '#8F969E', metal: 0.8, rough: 0.36 },
  iron: { color: '#4B4A4C', metal: 0.6, rough: 0.5 },
  bronze: { color: '#9A6432', metal: 0.75, rough: 0.38 },
  oldBronze: { color: '#53452A', metal: 0.55, rough: 0.5 },
  ruby: { color: '#A3141E', rough: 0.12 },
  emerald: { color: '#13663C', rough: 0.12 },
  sapphire: { color: '#1E3F96', rough: 0.12 },
  amethyst: { color: '#6C3D8C', rough: 0.14 },
  crystal: { color: '#B9C7E8', rough: 0.1, clear: 0.86 },
  pearl: { color: '#F1EBDD', rough: 0.25 },
  wood: { color: '#8A5630', rough: 0.75 },
  woodLight: { color: '#B98A52', rough: 0.78 },
  oak: { color: paletteColors.oakLight, rough: 0.78 },
  leather: { color: '#6B3F24', rough: 0.7 },
  parchment: { color: paletteColors.parchment, rough: 0.85 },
  linen: { color: '#E6DABF', rough: 0.9 },
  wool: { color: '#CFC3A8', rough: 0.95 },
  madder: { color: paletteColors.madder, rough: 0.8 },
  madderDark: { color: paletteColors.madderDark, rough: 0.82 },
  roof: { color: '#A9472F', rough: 0.8 },
  forest: { color: paletteColors.forest, rough: 0.85 },
  leaf: { color: '#5F7F3F', rough: 0.85 },
  indigo: { color: paletteColors.indigo, rough: 0.8 },
  blue: { color: '#35558F', rough: 0.78 },
  plum: { color: paletteColors.plum, rough: 0.8 },
  rose: { color: '#A94B7C', rough: 0.75 },
  teal: { color: '#2A8080', rough: 0.75 },
  slate: { color: '#5E7F92', rough: 0.7 },
  ink: { color: paletteColors.ink, rough: 0.7 },
  stone: { color: '#A3957B', rough: 0.92 },
  stoneDark: { color: '#6E6355', rough: 0.92 },
  rock: { color: '#A4553C', rough: 0.92 },
  plaster: { color: '#D9CBAA', rough: 0.9 },
  earth: { color: '#6A5236', rough: 0.95 },
  skin: { color: '#C98E66', rough: 0.7 },
  skinPale: { color: '#C9CBC0', rough: 0.7 },
  bone: { color: '#E6DABD', rough: 0.6 },
  hair: { color: '#3A2418', rough: 0.8 },
  hairWhite: { color: '#DCD6C8', rough: 0.85 },
  hairGold: { color: '#C79A45', rough: 0.8 },
  water: { color: paletteColors.sea, rough: 0.15, clear: 0.9 },
  foam: { color: '#DCEAE6', rough: 0.6 },
  fire: { color: '#F08A24', rough: 0.6, glow: '#D8560C' },
  fireLight: { color: '#FFD36A', rough: 0.6, glow: '#F2A52C' },
  ghost: { color: '#AFC7CF', rough: 0.5, clear: 0.72, glow: '#24404A' },
  eye: { color: '#FFE27A', rough: 0.3, glow: '#E0A020' },
} satisfies Record<string, Paint>;

export type MaterialName = keyof typeof materials;

export const getMaterial = (name: MaterialName): Paint => materials[name];
