import { Document, NodeIO, type Extension, type Material } from '@gltf-transform/core';
import { draco } from '@gltf-transform/functions';
import { Box3, BufferAttribute, type BufferGeometry, Color, Vector3 } from 'three';
import {
  mergeGeometries,
  mergeVertices,
  toCreasedNormals,
} from 'three/examples/jsm/utils/BufferGeometryUtils.js';
import { getMaterial, type MaterialName } from './materials';
import type { SolidModel } from './solid';

/** `draco3dgltf` has no type declarations. */
const draco3d = require('draco3dgltf') as { createEncoderModule(): Promise<unknown> };

/** Sharpest angle between two faces that is still shaded as one smooth surface, in radians. */
const CREASE_ANGLE = (32 * Math.PI) / 180;

/**
 * Shading is built into the vertex colors: each facet gets one of four tones, depending on its angle to a lamp at the
 * upper left. This matches the pictures, and keeps models readable in the flat light of a phone's camera.
 */
const tones = [0.56, 0.74, 0.9, 1];
const lampDirection = new Vector3(-0.45, 0.75, 0.55).normalize();

function createFacetShades(geometry: BufferGeometry): Uint8Array {
  const normals = geometry.getAttribute('normal');
  const colors = new Uint8Array(normals.count * 4).fill(255);
  const normal = new Vector3();
  for (let i = 0; i < normals.count; i += 3) {
    normal.set(0, 0, 0);
    for (let k = 0; k < 3; k++) normal.add(new Vector3().fromBufferAttribute(normals, i + k));
    const lit = (normal.normalize().dot(lampDirection) + 1) / 2;
    const tone = Math.round(255 * tones[Math.min(3, Math.floor(lit * 4.4))]!);
    for (let k = 0; k < 3; k++) colors.fill(tone, (i + k) * 4, (i + k) * 4 + 3);
  }
  return colors;
}

const COLOR_FACTOR = 0.55;

function createMaterial(document: Document, name: MaterialName): Material {
  const { color, metal = 0, rough = 0.8, glow, clear = 1 } = getMaterial(name);
  const linear = (hex: string) => new Color(hex).toArray() as [number, number, number];
  const made = document.createMaterial(name).setMetallicFactor(metal).setRoughnessFactor(rough);
  // phones light models strongly, so colors are darker here than in the pictures
  made.setBaseColorFactor([
    ...(linear(color).map((part) => part * (metal ? 1 : COLOR_FACTOR)) as [number, number, number]),
    clear,
  ]);
  if (glow) made.setEmissiveFactor(linear(glow));
  if (clear < 1) made.setAlphaMode('BLEND');
  return made;
}

/** Moves a model to the origin and scales its longest side to one metre. */
function centreAndScale(solid: SolidModel): SolidModel {
  const bounds = new Box3();
  for (const { geometry } of solid) {
    geometry.computeBoundingBox();
    bounds.union(geometry.boundingBox!);
  }
  const middle = bounds.getCenter(new Vector3());
  const scale = 1 / Math.max(...bounds.getSize(new Vector3()).toArray());
  return solid.map(({ geometry, paint }) => ({
    paint,
    geometry: geometry.clone().translate(-middle.x, -middle.y, -middle.z).scale(scale, scale, scale),
  }));
}

function createDocument(name: string, solid: SolidModel): Document {
  const document = new Document();
  const buffer = document.createBuffer();
  const mesh = document.createMesh(name);
  const whole = centreAndScale(solid);
  for (const paint of new Set(whole.map((piece) => piece.paint))) {
    const merged = mergeGeometries(
      whole.filter((piece) => piece.paint === paint).map(({ geometry }) => geometry),
    );
    const creased = toCreasedNormals(merged, CREASE_ANGLE);
    creased.setAttribute('color', new BufferAttribute(createFacetShades(creased), 4, true));
    const welded = mergeVertices(creased, 1e-5);
    const accessor = (key: string, type: 'VEC3' | 'VEC4') =>
      document
        .createAccessor()
        .setType(type)
        .setArray(welded.getAttribute(key).array as Float32Array<ArrayBuffer>)
        .setNormalized(key === 'color')
        .setBuffer(buffer);
    const count = welded.getAttribute('position').count;
    const index = count < 65536 ? new Uint16Array(welded.index!.array) : new Uint32Array(welded.index!.array);
    mesh.addPrimitive(
      document
        .createPrimitive()
        .setMaterial(createMaterial(document, paint))
        .setAttribute('POSITION', accessor('position', 'VEC3'))
        .setAttribute('NORMAL', accessor('normal', 'VEC3'))
        .setAttribute('COLOR_0', accessor('color', 'VEC4'))
        .setIndices(document.createAccessor().setType('SCALAR').setArray(index).setBuffer(buffer)),
    );
  }
  document.createScene(name).addChild(document.createNode(name).setMesh(mesh));
  return document;
}

interface FileOptions {
  /** Draco compression makes the file four times smaller, but only some screens can unpack it. */
  compressed?: boolean;
  /** Writes a ".gltf" text file with all data inside it. */
  text?: boolean;
}

export async function createModelFile(
  name: string,
  solid: SolidModel,
  { compressed, text }: FileOptions = {},
): Promise<Buffer> {
  const document = createDocument(name, solid);
  const io = new NodeIO();
  if (compressed) {
    await document.transform(draco());
    const extensions = document.getRoot().listExtensionsUsed();
    io.registerExtensions(extensions.map(({ constructor }) => constructor as typeof Extension));
    io.registerDependencies({ 'draco3d.encoder': await draco3d.createEncoderModule() });
  }
  if (!text) return Buffer.from(await io.writeBinary(document));
  const { json, resources } = await io.writeJSON(document);
  for (const buffer of json.buffers ?? [])
    buffer.uri = `data:application/octet-stream;base64,${Buffer.from(resources[buffer.uri!]!).toString('base64')}`;
  return Buffer.from(JSON.stringify(json));
}
