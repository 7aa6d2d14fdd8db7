import { AdditiveBlending, DoubleSide, Group, Mesh, MeshBasicMaterial, PlaneGeometry } from 'three';

import type { Moving } from './stage';

const COUNT = 20;
const BRIGHTEST = 0.12;

/** Thin curtains of light that fade in and out, each on its own beat. */
export function godRays(): Moving {
  const thing = new Group();
  const beats = Array.from({ length: COUNT }, () => {
    const material = new MeshBasicMaterial({
      side: DoubleSide,
      transparent: true,
      opacity: 0,
      blending: AdditiveBlending,
      depthWrite: false,
    });
    const size = [0.02 + Math.random() * 0.04, 4 + Math.random() * 3] as const;
    const ray = new Mesh(new PlaneGeometry(...size), material);
    ray.position.set((Math.random() - 0.5) * 0.6, 3, (Math.random() - 0.5) * 0.6);
    ray.rotation.y = Math.random() * Math.PI;
    thing.add(ray);
    return { material, speed: 0.3 + Math.random(), offset: Math.random() * Math.PI * 2 };
  });
  return {
    thing,
    move(time) {
      thing.rotation.y = time * 0.05;
      for (const { material, speed, offset } of beats)
        material.opacity = Math.max(0, Math.sin(time * speed + offset)) ** 2 * BRIGHTEST;
    },
  };
}
