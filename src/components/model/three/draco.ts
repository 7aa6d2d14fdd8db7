import { BufferAttribute, BufferGeometry, type ColorSpace } from 'three';
import createDecoder, {
  type DecoderModule,
  type Pointer,
} from 'three/examples/jsm/libs/draco/gltf/draco_decoder.js';

const arrays = { Float32Array, Int8Array, Uint8Array, Int16Array, Uint16Array, Int32Array, Uint32Array };
type ArrayName = keyof typeof arrays;

const kindOf: Record<ArrayName, keyof DecoderModule> = {
  Float32Array: 'DT_FLOAT32',
  Int8Array: 'DT_INT8',
  Uint8Array: 'DT_UINT8',
  Int16Array: 'DT_INT16',
  Uint16Array: 'DT_UINT16',
  Int32Array: 'DT_INT32',
  Uint32Array: 'DT_UINT32',
};

/** What the decoder writes into its own memory, as an array of ours. */
function taken(
  draco: DecoderModule,
  name: ArrayName,
  length: number,
  write: (at: Pointer, size: number) => void,
) {
  const size = length * arrays[name].BYTES_PER_ELEMENT;
  const at = draco._malloc(size);
  try {
    write(at, size);
    return new arrays[name](draco.HEAPF32.buffer, at, length).slice();
  } finally {
    draco._free(at);
  }
}

function unpack(
  draco: DecoderModule,
  packed: ArrayBuffer,
  ids: Record<string, number>,
  types: Record<string, string>,
): BufferGeometry {
  const decoder = new draco.Decoder();
  const mesh = new draco.Mesh();
  try {
    const status = decoder.DecodeArrayToMesh(new Int8Array(packed), packed.byteLength, mesh);
    if (!status.ok()) throw new Error(`Draco: ${status.error_msg()}`);
    const geometry = new BufferGeometry();
    for (const [name, id] of Object.entries(ids)) {
      const type = types[name] as ArrayName;
      const attribute = decoder.GetAttributeByUniqueId(mesh, id);
      const parts = attribute.num_components();
      const array = taken(draco, type, mesh.num_points() * parts, (at, size) =>
        decoder.GetAttributeDataArrayForAllPoints(mesh, attribute, draco[kindOf[type]], size, at),
      );
      geometry.setAttribute(name, new BufferAttribute(array, parts));
    }
    const index = taken(draco, 'Uint32Array', mesh.num_faces() * 3, (at, size) =>
      decoder.GetTrianglesUInt32Array(mesh, size, at),
    );
    return geometry.setIndex(new BufferAttribute(index, 1));
  } finally {
    draco.destroy(mesh);
    draco.destroy(decoder);
  }
}

let ready: Promise<DecoderModule> | undefined;
/** Parts are unpacked one after the other with a breath between, since this runs where the app draws. */
let last: Promise<unknown> = Promise.resolve();

/**
 * Stands in for three's own DRACOLoader, which wants a Worker made from a Blob: a phone has neither.
 * In browsers it was no faster either.
 */
export const dracoLoader = {
  preload() {
    ready ??= createDecoder();
    return this;
  },

  decodeDracoFile(
    packed: ArrayBuffer,
    done: (geometry: BufferGeometry) => void,
    ids: Record<string, number>,
    types: Record<string, string>,
    _space: ColorSpace,
    failed: (error: unknown) => void,
  ) {
    last = last
      .then(() => new Promise((rest) => setTimeout(rest)))
      .then(() => this.preload() && ready!)
      .then((draco) => done(unpack(draco, packed, ids, types)))
      .catch(failed);
  },
};
