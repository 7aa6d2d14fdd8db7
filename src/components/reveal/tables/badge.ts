import type { Rarity } from '@/data/rarity';

import { filmOf } from '../motion/film';
import { burst, circle, fly, makeFireworks, makeSparkles, type RayShape } from '../motion/particles';
import { at, shake, spring, to, track } from '../motion/timeline';

/** With fireworks. The badge falls and lands after 650 ms. */
// prettier-ignore
export const FULL = {
  overlayOpacity: track(0, at(0, to(1, 300))),
  badgeOpacity: track(0, at(200, to(1, 100))),
  badgeY: track(-500, at(200, to(0, 450, 'inQuad')), at(650, to(-25, 100, 'outQuad'), spring(0, 10, 250))),
  badgeScale: track(1.6, at(200, to(1, 450, 'inQuad'))),
  badgeRotate: track(-10, at(200, to(2, 450)), at(650, to(-1, 100), spring(0, 10, 200))),
  shakeX: track(0, at(650, ...shake(10, -8, 6, -4, 2, 0))),
  impactScale: track(0, at(650, to(3, 600, 'outCubic'))),
  impactOpacity: track(0, at(650, to(0.9, 100), to(0, 500, 'outCubic'))),
  rayOpacity: track(0, at(650, to(1, 400), to(0.6, 2000), to(0, 1000))),
  rayRotation: track(0, at(650, to(45, 3000, 'outQuad'))),
  rayPulse: track(0, at(650, to(1, 1500), to(0, 1500))),
  bloomOpacity: track(0, at(700, to(0.5, 600), to(0.3, 1500), to(0, 1000))),
  bloomScale: track(0.6, at(700, spring(1.1, 8, 60), to(1, 2000))),
  haloScale: track(0, at(800, spring(1.15, 6, 80), to(1.05, 800), to(1.1, 800))),
  haloOpacity: track(0, at(800, to(0.6, 400), to(0.3, 800), to(0, 1000))),
  glowOpacity: track(0, at(900, to(0.8, 400), to(0.5, 800))),
  glowScale: track(0.5, at(900, spring(1.3, 8, 80))),
  sparkleProgress: track(0, at(1000, to(1, 3000, 'outCubic'))),
  textOpacity: track(0, at(1100, to(1, 500))),
  textY: track(20, at(1100, spring(0, 12, 120))),
  rarityBadgeScale: track(0, at(1600, spring(1, 8, 100))),
};

/** Without fireworks. The badge springs into its place. */
// prettier-ignore
export const QUIET: typeof FULL = {
  overlayOpacity: track(0, at(0, to(1, 300))),
  badgeOpacity: track(0, at(200, to(1, 100))),
  badgeY: track(-500, at(200, spring(0, 14, 120))),
  badgeScale: track(1.6, at(200, spring(1, 14, 120))),
  badgeRotate: track(-10, at(200, to(0, 400))),
  shakeX: track(0),
  impactScale: track(0),
  impactOpacity: track(0),
  rayOpacity: track(0, at(400, to(0.8, 400), to(0.5, 1500))),
  rayRotation: track(0, at(400, to(30, 3000, 'outQuad'))),
  rayPulse: track(0, at(400, to(0.6, 1500), to(0, 1500))),
  bloomOpacity: track(0, at(400, to(0.4, 500), to(0.2, 2000))),
  bloomScale: track(0.6, at(400, spring(1.05, 10, 60))),
  haloScale: track(0, at(500, spring(1.1, 8, 80), to(1.05, 800))),
  haloOpacity: track(0, at(500, to(0.5, 400), to(0.2, 1000))),
  glowOpacity: track(0, at(400, to(0.4, 500))),
  glowScale: track(0.5, at(400, spring(1.2, 10, 80))),
  sparkleProgress: track(0, at(600, to(1, 3000, 'outCubic'))),
  textOpacity: track(0, at(500, to(1, 400))),
  textY: track(20, at(500, spring(0, 12, 120))),
  rarityBadgeScale: track(0, at(800, spring(1, 8, 100))),
};

// prettier-ignore
const RAY_SHAPES: RayShape[] = [{"widthCore": 6, "widthMid": 4, "widthTip": 2, "heightMul": 1.5, "baseOpacity": 0.55}, {"widthCore": 3, "widthMid": 2, "widthTip": 1, "heightMul": 0.85, "baseOpacity": 0.3}, {"widthCore": 5, "widthMid": 3, "widthTip": 2, "heightMul": 1.2, "baseOpacity": 0.42}, {"widthCore": 2, "widthMid": 1, "widthTip": 1, "heightMul": 0.65, "baseOpacity": 0.22}];

export const SPARKLES = makeSparkles(10, [144, 192], [-12, 25]);

const createAll = (T: typeof FULL) => ({
  overlay: filmOf({ opacity: T.overlayOpacity }),
  shake: filmOf({ x: T.shakeX }),
  badge: filmOf({ y: T.badgeY, rotate: T.badgeRotate, scale: T.badgeScale, opacity: T.badgeOpacity }),
  burst: burst(T, RAY_SHAPES),
  text: filmOf({ y: T.textY, opacity: T.textOpacity }),
  pill: filmOf({ scale: T.rarityBadgeScale, opacity: T.rarityBadgeScale }),
  sparkles: SPARKLES.map((def) => circle(def, T.sparkleProgress)),
});

export const FILMS = { full: createAll(FULL), quiet: createAll(QUIET) };

const waves = [0, 1, 2, 3].map((wave) => track(0, at(680 + 60 * wave, to(1, 1500, 'outCubic'))));

export const FIREWORKS = makeFireworks({
  count: 60,
  waves: 4,
  distance: [80, 450],
  star: [22, 14],
  spark: [8, 10],
}).map((def) => ({ def, animation: fly(def, waves[def.wave]!) }));

// prettier-ignore
export const RARITY_PARTICLE_COLORS: Record<Rarity, string[]> = {"common": ["#C0C0C0", "#A8A8A8", "#D4D4D4", "#B8B8B8", "#E0E0E0"], "uncommon": ["#4CAF50", "#66BB6A", "#81C784", "#A5D6A7", "#388E3C"], "rare": ["#2196F3", "#42A5F5", "#64B5F6", "#90CAF9", "#1976D2"], "epic": ["#9C27B0", "#AB47BC", "#CE93D8", "#E1BEE7", "#7B1FA2"], "legendary": ["#FFD700", "#C8A84E", "#E8D48B", "#DAA520", "#FFEC8B"]};

// prettier-ignore
const METALS = {
  gold: { color: '#FFD700', particles: ["#FFD700", "#FFC107", "#FFEB3B", "#FFF176", "#E8D48B"] },
  silver: { color: '#C0C0C0', particles: ["#C0C0C0", "#D4D4D4", "#B0BEC5", "#CFD8DC", "#E0E0E0"] },
  bronze: { color: '#CD7F32', particles: ["#CD7F32", "#D4A056", "#B87333", "#C9915E", "#A0522D"] },
};

export const metalOf = (rarity: Rarity) =>
  METALS[rarity === 'legendary' || rarity === 'epic' ? 'gold' : rarity === 'rare' ? 'silver' : 'bronze'];
