import { AdditiveBlending, DoubleSide, Group, Mesh, MeshBasicMaterial, PlaneGeometry } from 'three';

import type { AnimatedEffect } from './turntableScene';

const RAY_COUNT = 20;
const MAX_OPACITY = 0.12;

/** Thin vertical light rays that fade in and out independently. */
export function createGodRaysEffect(): AnimatedEffect {
  const group = new Group();
  const rays = Array.from({ length: RAY_COUNT }, () => {
    const material = new MeshBasicMaterial({
      side: DoubleSide,
      transparent: true,
      opacity: 0,
      blending: AdditiveBlending,
      depthWrite: false,
    });
    const width = 0.02 + Math.random() * 0.04;
    const height = 4 + Math.random() * 3;
    const ray = new Mesh(new PlaneGeometry(width, height), material);
    ray.position.set((Math.random() - 0.5) * 0.6, 3, (Math.random() - 0.5) * 0.6);
    ray.rotation.y = Math.random() * Math.PI;
    group.add(ray);
    return { material, speed: 0.3 + Math.random(), offset: Math.random() * Math.PI * 2 };
  });
  return {
    object: group,
    update(time) {
      group.rotation.y = time * 0.05;
      for (const { material, speed, offset } of rays)
        material.opacity = Math.max(0, Math.sin(time * speed + offset)) ** 2 * MAX_OPACITY;
    },
  };
}
