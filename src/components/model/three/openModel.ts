import type { Group } from 'three';
import { GLTFLoader, type GLTFLoaderPlugin, type GLTFParser } from 'three/examples/jsm/loaders/GLTFLoader.js';

import { dracoLoader } from './draco';

// React Native's navigator has no userAgent, and GLTFLoader reads it for every model. Mended in three 0.183.
if (typeof navigator !== 'undefined') (navigator as { userAgent?: string }).userAgent ??= '';

/** A ".gltf" holds its buffers as "data:" addresses, which a phone cannot fetch. */
function withBuffersInside({ json }: GLTFParser): GLTFLoaderPlugin {
  const buffers = new Map<number, Uint8Array<ArrayBuffer>>();
  return {
    name: 'buffers inside the file',
    loadBufferView(index) {
      const { buffer, byteOffset = 0, byteLength } = json.bufferViews[index];
      const uri: string | undefined = json.buffers[buffer].uri;
      if (!uri?.startsWith('data:')) return null;
      const text = () => atob(uri.slice(uri.indexOf(',') + 1));
      const bytes = buffers.get(buffer) ?? Uint8Array.from(text(), (letter) => letter.charCodeAt(0));
      buffers.set(buffer, bytes);
      return Promise.resolve(bytes.buffer.slice(byteOffset, byteOffset + byteLength));
    },
  };
}

const loader = new GLTFLoader();
loader.setDRACOLoader(dracoLoader as never);
loader.register(withBuffersInside);

/** A model from its bytes, each time a new one: a thing in a scene has one parent only. */
export async function openModel(bytes: ArrayBuffer): Promise<Group> {
  return (await loader.parseAsync(bytes, '')).scene;
}
