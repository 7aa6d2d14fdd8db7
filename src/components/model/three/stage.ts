import { Group, type Object3D, PerspectiveCamera, Scene } from 'three';

import type { ModelView } from '../view';

import type { Room } from './lamps';
import { release } from './prepare';
import { BRIGHTEST } from './room';

/** Something in a scene that moves by itself. */
export interface Moving {
  thing: Object3D;
  /** At `time` seconds since the scene began, `step` seconds after the last time. */
  move(time: number, step: number): void;
}

export interface StageOptions {
  view: ModelView;
  room: Room;
  /** Radians a second while the model turns by itself. */
  speed: number;
  /** How high the eye stands, and at what height it looks. */
  eye?: { height: number; looksAt: number };
}

export interface Stage {
  scene: Scene;
  room: Room;
  camera: PerspectiveCamera;
  /** Puts a thing on the turntable. The answer takes it off again and releases it. */
  show(thing: Object3D): () => void;
  /** Puts something beside the turntable that moves by itself. */
  add(part: Moving): () => void;
  /** Moves on. Answers whether anything looks different now: a scene at rest need not be drawn. */
  advance(step: number): boolean;
}

export function createStage({ view, room, speed, eye }: StageOptions): Stage {
  const scene = new Scene();
  const camera = new PerspectiveCamera(45, 1, 0.1, 1000);
  const table = new Group();
  const moving = new Set<Moving>();
  let time = 0;
  let drawn = '';
  scene.add(table);
  scene.environmentIntensity = BRIGHTEST;
  if (eye) camera.position.y = eye.height;

  const off = (thing: Object3D) => () => {
    thing.removeFromParent();
    release(thing);
  };

  return {
    scene,
    room,
    camera,
    show(thing) {
      table.add(thing);
      drawn = '';
      return off(thing);
    },
    add(part) {
      scene.add(part.thing);
      moving.add(part);
      return () => {
        moving.delete(part);
        off(part.thing)();
      };
    },
    advance(step) {
      time += step;
      if (view.autoRotate) view.rotY += step * speed;
      table.rotation.set(view.rotX, view.rotY, 0);
      camera.position.z = view.zoom;
      camera.lookAt(0, eye?.looksAt ?? 0, 0);
      for (const part of moving) part.move(time, step);
      const now = `${view.rotX} ${view.rotY} ${view.zoom}`;
      const changed = moving.size > 0 || now !== drawn;
      drawn = now;
      return changed;
    },
  };
}
