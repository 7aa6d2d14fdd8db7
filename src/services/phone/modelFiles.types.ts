/** The bytes of a 3D model. Rejects when they cannot be had. */
export type ModelBytes = (uri: string) => Promise<ArrayBuffer>;
