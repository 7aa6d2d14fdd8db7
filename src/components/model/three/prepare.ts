import {
  Box3,
  type Color,
  Group,
  type Material,
  Mesh,
  MeshStandardMaterial,
  type Object3D,
  Points,
  SRGBColorSpace,
  Texture,
  Vector3,
} from 'three';

/** How large a model of this size is shown, and how far above the middle of the scene its own middle is. */
export type Fit = (size: Vector3) => { scale: number; height?: number };

const largestSide = ({ x, y, z }: Vector3) => Math.max(x, y, z) || 1;

export const inCube =
  (side: number): Fit =>
  (size) => ({ scale: side / largestSide(size) });

export const asHighAs =
  (height: number): Fit =>
  ({ x, y, z }) => ({ scale: height / (y || Math.max(x, z) || 1) });

export const standingAt =
  (side: number, ground: number): Fit =>
  (size) => {
    const scale = side / largestSide(size);
    return { scale, height: ground + (size.y * scale) / 2 };
  };

export const floatingAt =
  (side: number, height: number): Fit =>
  (size) => ({ scale: side / largestSide(size), height });

/** A holder that shows the model where it fits. The model itself keeps its measures. */
export function fitted(model: Object3D, fit: Fit): Group {
  const box = new Box3().setFromObject(model);
  const { scale, height = 0 } = fit(box.getSize(new Vector3()));
  const holder = new Group();
  holder.scale.setScalar(scale);
  holder.position.copy(box.getCenter(new Vector3())).multiplyScalar(-scale);
  holder.position.y += height;
  return holder.add(model);
}

const GOLD = new MeshStandardMaterial({
  color: '#B8860B',
  metalness: 0.85,
  roughness: 0.3,
  envMapIntensity: 1.5,
});

/** Colours are stored for eyes, the other maps hold plain numbers. */
const colourMaps = ['map', 'emissiveMap', 'aoMap'] as const;
const maps = [...colourMaps, 'normalMap', 'metalnessMap', 'roughnessMap'] as const;

function textured(material: MeshStandardMaterial): MeshStandardMaterial {
  for (const name of colourMaps) {
    const map = material[name];
    if (!map) continue;
    map.colorSpace = SRGBColorSpace;
    map.needsUpdate = true;
  }
  if (material.map) material.color.set('#FFFFFF');
  material.needsUpdate = true;
  return material;
}

const isPlaceholder = ({ r, g, b }: Color) => r === g && g === b && r > 0.6 && r < 0.9;

/** Textures are shown as they are; the grey of a thing that nobody has painted becomes gold. */
function polished(material: MeshStandardMaterial, tint?: string): MeshStandardMaterial {
  if (maps.some((name) => material[name])) return textured(material);
  const isGrey = !!material.color && isPlaceholder(material.color);
  const shown = isGrey ? GOLD.clone() : material;
  if (isGrey) material.dispose();
  if (tint && shown.color) shown.color.set(tint);
  return shown;
}

export const repaint = (model: Object3D, paint: (material: MeshStandardMaterial) => MeshStandardMaterial) =>
  model.traverse((part) => {
    if (!(part instanceof Mesh) || !part.material) return;
    part.material = Array.isArray(part.material) ? part.material.map(paint) : paint(part.material);
  });

export const polish = (model: Object3D, tint?: string) =>
  repaint(model, (material) => polished(material, tint));

export const showTextures = (model: Object3D) => repaint(model, textured);

/** Gives back what a thing holds in the graphics memory: three.js never does by itself. */
export function release(thing: Object3D): void {
  thing.traverse((part) => {
    if (!(part instanceof Mesh || part instanceof Points)) return;
    part.geometry.dispose();
    for (const material of [part.material].flat() as Material[]) {
      for (const value of Object.values(material)) if (value instanceof Texture) value.dispose();
      material.dispose();
    }
  });
}
