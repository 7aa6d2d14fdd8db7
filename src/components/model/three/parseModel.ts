import type { Group } from 'three';
import { GLTFLoader, type GLTFLoaderPlugin, type GLTFParser } from 'three/examples/jsm/loaders/GLTFLoader.js';

import { dracoLoader } from './draco';

// React Native's navigator has no userAgent, but GLTFLoader reads it for every model. Fixed in three 0.183.
if (typeof navigator !== 'undefined') (navigator as { userAgent?: string }).userAgent ??= '';

/** A .gltf file contains its buffers as data URLs, which React Native cannot fetch. */
function decodeDataUrlBuffers({ json }: GLTFParser): GLTFLoaderPlugin {
  const buffers = new Map<number, Uint8Array<ArrayBuffer>>();
  return {
    name: 'data URL buffers',
    loadBufferView(index) {
      const { buffer, byteOffset = 0, byteLength } = json.bufferViews[index];
      const uri: string | undefined = json.buffers[buffer].uri;
      if (!uri?.startsWith('data:')) return null;
      let bytes = buffers.get(buffer);
      if (!bytes) {
        const binary = atob(uri.slice(uri.indexOf(',') + 1));
        bytes = Uint8Array.from(binary, (character) => character.charCodeAt(0));
        buffers.set(buffer, bytes);
      }
      return Promise.resolve(bytes.buffer.slice(byteOffset, byteOffset + byteLength));
    },
  };
}

const loader = new GLTFLoader();
loader.setDRACOLoader(dracoLoader as never);
loader.register(decodeDataUrlBuffers);

/** Creates a new object each time, because an object can have only one parent in three.js. */
export async function parseModel(bytes: ArrayBuffer): Promise<Group> {
  return (await loader.parseAsync(bytes, '')).scene;
}
