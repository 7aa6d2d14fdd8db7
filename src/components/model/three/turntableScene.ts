import { Group, type Object3D, PerspectiveCamera, Scene } from 'three';

import type { ModelViewState } from '../modelViewState';

import type { SceneLighting } from './lighting';
import { disposeObject } from './prepareModel';
import { ENVIRONMENT_INTENSITY } from './environmentMap';

/** An object with its own animation, such as particles. */
export interface AnimatedEffect {
  object: Object3D;
  /** `time` is in seconds since the start of the scene, `deltaSeconds` since the last update. */
  update(time: number, deltaSeconds: number): void;
}

export interface TurntableSceneOptions {
  view: ModelViewState;
  lighting: SceneLighting;
  /** The speed of the automatic rotation, in radians per second. */
  speed: number;
  /** The height of the camera, and of the point at which it looks. */
  camera?: { height: number; targetHeight: number };
}

/** A scene with a model that rotates as `ModelViewState` says. */
export interface TurntableScene {
  scene: Scene;
  lighting: SceneLighting;
  camera: PerspectiveCamera;
  /** Adds a model to the turntable. The returned function removes and disposes it. */
  addModel(model: Object3D): () => void;
  /** Adds an animated object that does not rotate with the model. */
  addEffect(effect: AnimatedEffect): () => void;
  /** Runs the animations. Returns whether the scene has to be rendered again. */
  update(deltaSeconds: number): boolean;
}

export function createTurntableScene({
  view,
  lighting,
  speed,
  camera: cameraOptions,
}: TurntableSceneOptions): TurntableScene {
  const scene = new Scene();
  const camera = new PerspectiveCamera(45, 1, 0.1, 1000);
  const turntable = new Group();
  const effects = new Set<AnimatedEffect>();
  let time = 0;
  let renderedView = '';
  scene.add(turntable);
  scene.environmentIntensity = ENVIRONMENT_INTENSITY;
  if (cameraOptions) camera.position.y = cameraOptions.height;

  const remove = (object: Object3D) => {
    object.removeFromParent();
    disposeObject(object);
  };

  return {
    scene,
    lighting,
    camera,
    addModel(model) {
      turntable.add(model);
      renderedView = '';
      return () => remove(model);
    },
    addEffect(effect) {
      scene.add(effect.object);
      effects.add(effect);
      return () => {
        effects.delete(effect);
        remove(effect.object);
      };
    },
    update(deltaSeconds) {
      time += deltaSeconds;
      if (view.autoRotate) view.rotY += deltaSeconds * speed;
      turntable.rotation.set(view.rotX, view.rotY, 0);
      camera.position.z = view.zoom;
      camera.lookAt(0, cameraOptions?.targetHeight ?? 0, 0);
      for (const effect of effects) effect.update(time, deltaSeconds);
      const currentView = `${view.rotX} ${view.rotY} ${view.zoom}`;
      const hasChanged = effects.size > 0 || currentView !== renderedView;
      renderedView = currentView;
      return hasChanged;
    },
  };
}
