/**
 * The only module through which three.js may be loaded, with `import('./scenes')`. If another file imported it directly, the
 * bundler would include the library in the initial bundle.
 */
export { CameraScene } from './three/CameraScene';
export { GeoScene } from './three/GeoScene';
export { ModelScene } from './three/ModelScene';
