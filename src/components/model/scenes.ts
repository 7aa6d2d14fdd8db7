/**
 * Everything that draws with three.js, and the one door to it: `import('./scenes')`. A second door would make the
 * bundler load the library when the app starts.
 */
export { CameraScene } from './three/CameraScene';
export { GeoScene } from './three/GeoScene';
export { ModelScene } from './three/ModelScene';
