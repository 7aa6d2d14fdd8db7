/**
 * Everything that draws with three.js, and the one door to it: `import('./scenes')`. A second door would make the
 * bundler load the library when the app starts.
 */
export { ModelScene } from './three/ModelScene';
