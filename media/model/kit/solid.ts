import {
  type BufferAttribute,
  BufferGeometry,
  CatmullRomCurve3,
  CylinderGeometry,
  ExtrudeGeometry,
  IcosahedronGeometry,
  LatheGeometry,
  Matrix4,
  Path,
  Shape,
  Vector2,
  Vector3,
} from 'three';
import type { MaterialName } from './materials';

/** A mesh of one material. */
interface Piece {
  geometry: BufferGeometry;
  paint: MaterialName;
}

/** A model made of meshes. Y points up, and the front faces along Z. */
export type SolidModel = readonly Piece[];

/** Points written as one flat list of numbers. Most shapes take two numbers for each point, tubes take four. */
export type NumberList = readonly number[];

interface NumberGroups {
  2: [number, number];
  3: [number, number, number];
  4: [number, number, number, number];
  6: [number, number, number, number, number, number];
}

/** Splits a flat list of numbers into groups of `count`. */
export const splitIntoGroups = <N extends keyof NumberGroups>(
  count: N,
  numbers: NumberList,
): NumberGroups[N][] =>
  Array.from(
    { length: numbers.length / count },
    (_, i) => numbers.slice(i * count, (i + 1) * count) as NumberGroups[N],
  );
export type Point3D = readonly [x: number, y: number, z: number];

/** How finely round shapes are divided in the model that is being built. 1 is the usual value. */
let fineness = 1;

export function buildWithDetailLevel<T>(value: number, make: () => T): T {
  const before = fineness;
  fineness = value;
  try {
    return make();
  } finally {
    fineness = before;
  }
}

/** Builds with fewer triangles, for small parts that appear many times. */
export const buildWithLessDetail = (make: () => SolidModel): SolidModel =>
  buildWithDetailLevel(fineness * 0.45, make);

/** The number of sides of a round shape at the current level of detail. */
const getRoundSideCount = (usual: number) => Math.max(4, Math.round(usual * fineness));

export const hasFullDetail = () => fineness >= 1;

function createSolid(geometry: BufferGeometry, paint: MaterialName): SolidModel {
  const plain = geometry.index ? geometry.toNonIndexed() : geometry;
  const only = new BufferGeometry();
  only.setAttribute('position', plain.getAttribute('position'));
  return [{ geometry: only, paint }];
}

export const joinSolids = (...solids: readonly SolidModel[]): SolidModel => solids.flat();

function transformSolid(solid: SolidModel, matrix: Matrix4): SolidModel {
  const inside = matrix.determinant() < 0;
  return solid.map(({ geometry, paint }) => {
    const copy = geometry.clone().applyMatrix4(matrix);
    if (inside) {
      // mirroring turns triangles inside out, so two corners of each change places
      const { array } = copy.getAttribute('position') as BufferAttribute;
      for (let i = 0; i < array.length; i += 9)
        for (let k = 0; k < 3; k++) [array[i + k], array[i + 3 + k]] = [array[i + 3 + k]!, array[i + k]!];
    }
    return { geometry: copy, paint };
  });
}

export const moveSolid = (solid: SolidModel, x = 0, y = 0, z = 0) =>
  transformSolid(solid, new Matrix4().makeTranslation(x, y, z));

/** Rotates about the X, Y and Z axis, in this order, in degrees. */
export function rotateSolid(solid: SolidModel, x = 0, y = 0, z = 0): SolidModel {
  const [rx, ry, rz] = [x, y, z].map((degrees) => (degrees * Math.PI) / 180) as [number, number, number];
  const matrix = new Matrix4().makeRotationZ(rz);
  matrix.multiply(new Matrix4().makeRotationY(ry)).multiply(new Matrix4().makeRotationX(rx));
  return transformSolid(solid, matrix);
}

export const scaleSolid = (solid: SolidModel, x: number, y = x, z = x) =>
  transformSolid(solid, new Matrix4().makeScale(x, y, z));

/** A model together with its mirror image on the other side of X = 0. */
export const withMirroredCopy = (...solids: SolidModel[]) =>
  joinSolids(...solids, scaleSolid(joinSolids(...solids), -1, 1, 1));

/** Copies arranged in a circle around the Y axis. `make` can also be a function that builds each copy. */
export function repeatInCircle(
  count: number,
  make: SolidModel | ((index: number) => SolidModel),
  from = 0,
): SolidModel {
  return Array.from({ length: count }, (_, i) =>
    rotateSolid(typeof make === 'function' ? make(i) : make, 0, from + (i * 360) / count),
  ).flat();
}

/** A shape turned around the Y axis. The profile lists radius and height from bottom to top. */
export const createLatheShape = (
  paint: MaterialName,
  profile: NumberList,
  round = 24,
  turn = 360,
): SolidModel =>
  createSolid(
    new LatheGeometry(
      splitIntoGroups(2, profile).map(([r, y]) => new Vector2(Math.max(r, 0), y)),
      getRoundSideCount((round * turn) / 360),
      0,
      (turn * Math.PI) / 180,
    ),
    paint,
  );

/** A rod, cone or disc that stands on Y = 0. */
export const createRod = (
  paint: MaterialName,
  low: number,
  high: number,
  height: number,
  round = 14,
): SolidModel =>
  createSolid(
    new CylinderGeometry(high, low, height, getRoundSideCount(round)).translate(0, height / 2, 0),
    paint,
  );

/** A box that stands on Y = 0. With `top` below 1 it gets narrower towards the top. */
export function createBox(
  paint: MaterialName,
  width: number,
  height: number,
  depth: number,
  top = 1,
): SolidModel {
  const solid = new CylinderGeometry(Math.SQRT1_2 * top, Math.SQRT1_2, 1, 4)
    .rotateY(Math.PI / 4)
    .translate(0, 0.5, 0)
    .scale(width, height, depth);
  return createSolid(solid, paint);
}

/** A ball made of facets, or an ellipsoid if the three radii differ. */
export const createBall = (paint: MaterialName, x: number, y = x, z = x, facets = 2): SolidModel =>
  createSolid(new IcosahedronGeometry(1, Math.round(facets * fineness)).scale(x, y, z), paint);

/** A flat board cut along an outline in X and Y, with rounded edges if `bevel` is given. */
export function createBoard(
  paint: MaterialName,
  outline: NumberList,
  thick: number,
  { bevel = 0, holes = [] }: { bevel?: number; holes?: readonly NumberList[] } = {},
): SolidModel {
  const path = (points: NumberList) => splitIntoGroups(2, points).map(([x, y]) => new Vector2(x, y));
  const shape = new Shape(path(outline));
  shape.holes = holes.map((hole) => new Path(path(hole)));
  const soft = hasFullDetail() ? bevel : 0;
  const geometry = new ExtrudeGeometry(shape, {
    depth: Math.max(0.0001, thick - 2 * soft),
    bevelEnabled: soft > 0,
    bevelThickness: soft,
    bevelSize: soft,
    bevelOffset: -soft,
    bevelSegments: 1,
  });
  return createSolid(geometry.translate(0, 0, soft - thick / 2), paint);
}

/** A cone that points up. */
export const createSpike = (paint: MaterialName, radius: number, height: number, round = 6): SolidModel =>
  createRod(paint, radius, 0.001, height, round);

/**
 * A tube along a line: limbs, horns, tails, ropes. Each joint takes four numbers, X, Y, Z and the radius there. `flat`
 * below 1 squeezes the cross-section.
 */
export function createTube(
  paint: MaterialName,
  line: NumberList,
  round = 8,
  flat = 1,
  smooth = 4,
): SolidModel {
  const joints = splitIntoGroups(4, line);
  const curve = new CatmullRomCurve3(joints.map(([x, y, z]) => new Vector3(x, y, z)));
  const steps = Math.max(
    joints.length - 1,
    Math.round((joints.length - 1) * smooth * Math.min(1.3, fineness)),
  );
  const around = getRoundSideCount(round);
  const points: Vector3[][] = [];
  // the thin side of the cross-section first faces the viewer and then follows the line, so the tube does not twist
  let thin = new Vector3(0, 0, 1);
  for (let i = 0; i <= steps; i++) {
    const t = i / steps;
    const along = curve.getTangent(t);
    if (i === 0 && Math.abs(along.z) > 0.9) thin = new Vector3(0, 1, 0);
    thin = thin.addScaledVector(along, -thin.dot(along)).normalize();
    const wide = along.clone().cross(thin);
    const place = curve.getPoint(t);
    const joint = t * (joints.length - 1);
    const low = Math.min(joints.length - 2, Math.floor(joint));
    const part = joint - low;
    const ease = part * part * (3 - 2 * part);
    const thick = joints[low]![3] * (1 - ease) + joints[low + 1]![3] * ease;
    points.push(
      Array.from({ length: around }, (_, k) => {
        const angle = (2 * Math.PI * k) / around;
        return place
          .clone()
          .addScaledVector(thin, Math.cos(angle) * thick * flat)
          .addScaledVector(wide, Math.sin(angle) * thick);
      }),
    );
  }
  const corners: Vector3[] = [];
  for (let i = 0; i < steps; i++)
    for (let k = 0; k < around; k++) {
      const next = (k + 1) % around;
      const [a, b, c, d] = [points[i]![k]!, points[i]![next]!, points[i + 1]![k]!, points[i + 1]![next]!];
      corners.push(a, b, d, a, d, c);
    }
  for (const [ring, first] of [
    [points[0]!, true],
    [points[steps]!, false],
  ] as const) {
    const middle = ring.reduce((sum, point) => sum.add(point), new Vector3()).divideScalar(around);
    for (let k = 0; k < around; k++) {
      const next = ring[(k + 1) % around]!;
      corners.push(middle, ...(first ? [next, ring[k]!] : [ring[k]!, next]));
    }
  }
  return [{ geometry: new BufferGeometry().setFromPoints(corners), paint }];
}

/** A ring that lies flat. `radius` is measured from its centre to the middle of the tube. */
export function createRing(
  paint: MaterialName,
  radius: number,
  thick: number,
  round = 28,
  high = thick,
): SolidModel {
  const section = [0, 1, 2, 3, 4, 5, 6].flatMap((k) => {
    const angle = (k / 6) * 2 * Math.PI - Math.PI;
    return [radius + Math.cos(angle) * thick, Math.sin(angle) * high];
  });
  return createLatheShape(paint, section, round);
}

export const createJewel = (paint: MaterialName, radius: number, high = radius * 0.7): SolidModel =>
  createLatheShape(paint, [0, -high, radius, 0, radius * 0.62, high * 0.62, 0, high * 0.62], 8);

/** Flattens a model against its background, like the picture on a coin. */
export const flattenSolid = (solid: SolidModel, depth = 0.16, paint?: MaterialName): SolidModel =>
  scaleSolid(
    solid.map((piece) => ({ ...piece, paint: paint ?? piece.paint })),
    1,
    1,
    depth,
  );
