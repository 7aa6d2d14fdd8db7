/** Loads the file of a 3D model. Rejects when that fails. */
export type LoadModelFile = (uri: string) => Promise<ArrayBuffer>;
