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

/** Returns the scale for a model of the given size, and the height of its centre above the centre of the scene. */
export type ModelFitFunction = (size: Vector3) => { scale: number; height?: number };

const getLargestSide = ({ x, y, z }: Vector3) => Math.max(x, y, z) || 1;

export const createCubeFit =
  (side: number): ModelFitFunction =>
  (size) => ({ scale: side / getLargestSide(size) });

export const createHeightFit =
  (height: number): ModelFitFunction =>
  ({ x, y, z }) => ({ scale: height / (y || Math.max(x, z) || 1) });

export const createGroundFit =
  (side: number, ground: number): ModelFitFunction =>
  (size) => {
    const scale = side / getLargestSide(size);
    return { scale, height: ground + (size.y * scale) / 2 };
  };

export const createAirFit =
  (side: number, height: number): ModelFitFunction =>
  (size) => ({ scale: side / getLargestSide(size), height });

/** Puts the model into a group that scales and moves it. The model itself is not changed. */
export function createFittedGroup(model: Object3D, fit: ModelFitFunction): Group {
  const box = new Box3().setFromObject(model);
  const { scale, height = 0 } = fit(box.getSize(new Vector3()));
  const group = new Group();
  group.scale.setScalar(scale);
  group.position.copy(box.getCenter(new Vector3())).multiplyScalar(-scale);
  group.position.y += height;
  return group.add(model);
}

const GOLD_MATERIAL = new MeshStandardMaterial({
  color: '#B8860B',
  metalness: 0.85,
  roughness: 0.3,
  envMapIntensity: 1.5,
});

/** These textures are in the sRGB color space. The others contain plain numbers. */
const COLOR_MAPS = ['map', 'emissiveMap', 'aoMap'] as const;
const ALL_MAPS = [...COLOR_MAPS, 'normalMap', 'metalnessMap', 'roughnessMap'] as const;

function fixTextures(material: MeshStandardMaterial): MeshStandardMaterial {
  for (const name of COLOR_MAPS) {
    const map = material[name];
    if (!map) continue;
    map.colorSpace = SRGBColorSpace;
    map.needsUpdate = true;
  }
  if (material.map) material.color.set('#FFFFFF');
  material.needsUpdate = true;
  return material;
}

/** The default grey of parts that have no material of their own. */
const isPlaceholderGrey = ({ r, g, b }: Color) => r === g && g === b && r > 0.6 && r < 0.9;

/** Keeps materials with textures. Placeholder grey becomes gold, and `tint` colors everything without a texture. */
function getDisplayMaterial(material: MeshStandardMaterial, tint?: string): MeshStandardMaterial {
  if (ALL_MAPS.some((name) => material[name])) return fixTextures(material);
  const isGrey = !!material.color && isPlaceholderGrey(material.color);
  const displayed = isGrey ? GOLD_MATERIAL.clone() : material;
  if (isGrey) material.dispose();
  if (tint && displayed.color) displayed.color.set(tint);
  return displayed;
}

const replaceMaterials = (
  model: Object3D,
  replace: (material: MeshStandardMaterial) => MeshStandardMaterial,
) =>
  model.traverse((part) => {
    if (!(part instanceof Mesh) || !part.material) return;
    part.material = Array.isArray(part.material) ? part.material.map(replace) : replace(part.material);
  });

export const prepareMaterials = (model: Object3D, tint?: string) =>
  replaceMaterials(model, (material) => getDisplayMaterial(material, tint));

export const prepareTextures = (model: Object3D) => replaceMaterials(model, fixTextures);

/** Frees the graphics memory of an object. three.js does not do this automatically. */
export function disposeObject(object: Object3D): void {
  object.traverse((part) => {
    if (!(part instanceof Mesh || part instanceof Points)) return;
    part.geometry.dispose();
    for (const material of [part.material].flat() as Material[]) {
      for (const value of Object.values(material)) if (value instanceof Texture) value.dispose();
      material.dispose();
    }
  });
}
