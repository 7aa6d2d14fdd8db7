import { BufferAttribute, BufferGeometry, type ColorSpace } from 'three';
import createDecoder, {
  type DecoderModule,
  type Pointer,
} from 'three/examples/jsm/libs/draco/gltf/draco_decoder.js';

const ARRAY_TYPES = { Float32Array, Int8Array, Uint8Array, Int16Array, Uint16Array, Int32Array, Uint32Array };
type ArrayName = keyof typeof ARRAY_TYPES;

const DRACO_TYPES: Record<ArrayName, keyof DecoderModule> = {
  Float32Array: 'DT_FLOAT32',
  Int8Array: 'DT_INT8',
  Uint8Array: 'DT_UINT8',
  Int16Array: 'DT_INT16',
  Uint16Array: 'DT_UINT16',
  Int32Array: 'DT_INT32',
  Uint32Array: 'DT_UINT32',
};

/** Lets the decoder write into its own memory, and returns a copy as a typed array. */
function readFromDecoder(
  draco: DecoderModule,
  name: ArrayName,
  length: number,
  write: (pointer: Pointer, size: number) => void,
) {
  const size = length * ARRAY_TYPES[name].BYTES_PER_ELEMENT;
  const pointer = draco._malloc(size);
  try {
    write(pointer, size);
    return new ARRAY_TYPES[name](draco.HEAPF32.buffer, pointer, length).slice();
  } finally {
    draco._free(pointer);
  }
}

function decodeGeometry(
  draco: DecoderModule,
  compressed: ArrayBuffer,
  ids: Record<string, number>,
  types: Record<string, string>,
): BufferGeometry {
  const decoder = new draco.Decoder();
  const mesh = new draco.Mesh();
  try {
    const status = decoder.DecodeArrayToMesh(new Int8Array(compressed), compressed.byteLength, mesh);
    if (!status.ok()) throw new Error(`Draco: ${status.error_msg()}`);
    const geometry = new BufferGeometry();
    for (const [name, id] of Object.entries(ids)) {
      const type = types[name] as ArrayName;
      const attribute = decoder.GetAttributeByUniqueId(mesh, id);
      const componentCount = attribute.num_components();
      const array = readFromDecoder(draco, type, mesh.num_points() * componentCount, (pointer, size) =>
        decoder.GetAttributeDataArrayForAllPoints(mesh, attribute, draco[DRACO_TYPES[type]], size, pointer),
      );
      geometry.setAttribute(name, new BufferAttribute(array, componentCount));
    }
    const index = readFromDecoder(draco, 'Uint32Array', mesh.num_faces() * 3, (pointer, size) =>
      decoder.GetTrianglesUInt32Array(mesh, size, pointer),
    );
    return geometry.setIndex(new BufferAttribute(index, 1));
  } finally {
    draco.destroy(mesh);
    draco.destroy(decoder);
  }
}

let decoderModule: Promise<DecoderModule> | undefined;
/** Geometries are decoded one at a time with a pause between them, because this runs on the UI thread. */
let lastTask: Promise<unknown> = Promise.resolve();

/**
 * Replaces the DRACOLoader of three.js, which needs a Worker created from a Blob. React Native has neither, and in browsers
 * the original loader was not faster.
 */
export const dracoLoader = {
  preload() {
    decoderModule ??= createDecoder();
    return this;
  },

  decodeDracoFile(
    compressed: ArrayBuffer,
    onDecoded: (geometry: BufferGeometry) => void,
    ids: Record<string, number>,
    types: Record<string, string>,
    _space: ColorSpace,
    onError: (error: unknown) => void,
  ) {
    lastTask = lastTask
      .then(() => new Promise((resolve) => setTimeout(resolve)))
      .then(() => this.preload() && decoderModule!)
      .then((draco) => onDecoded(decodeGeometry(draco, compressed, ids, types)))
      .catch(onError);
  },
};
