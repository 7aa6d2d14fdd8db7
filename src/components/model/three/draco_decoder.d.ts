/** Types for the parts of the decoder that the app uses. It is included in three.js without types. */
declare module 'three/examples/jsm/libs/draco/gltf/draco_decoder.js' {
  export type Pointer = number;

  interface Attribute {
    num_components(): number;
  }

  interface Mesh {
    num_points(): number;
    num_faces(): number;
  }

  interface Decoder {
    DecodeArrayToMesh(bytes: Int8Array, length: number, mesh: Mesh): { ok(): boolean; error_msg(): string };
    GetAttributeByUniqueId(mesh: Mesh, id: number): Attribute;
    GetAttributeDataArrayForAllPoints(
      mesh: Mesh,
      attribute: Attribute,
      type: unknown,
      size: number,
      at: Pointer,
    ): boolean;
    GetTrianglesUInt32Array(mesh: Mesh, size: number, at: Pointer): boolean;
  }

  type DataType = `DT_${'FLOAT32' | 'INT8' | 'UINT8' | 'INT16' | 'UINT16' | 'INT32' | 'UINT32'}`;

  export type DecoderModule = Record<DataType, number> & {
    Decoder: new () => Decoder;
    Mesh: new () => Mesh;
    HEAPF32: Float32Array<ArrayBuffer>;
    _malloc(size: number): Pointer;
    _free(at: Pointer): void;
    destroy(thing: object): void;
  };

  export default function createDecoder(): Promise<DecoderModule>;
}
