import { router } from 'expo-router';

import { isARAvailable, openInAR } from '@/services/phone/sceneViewer';

import type { GalleryThing } from './useGallery';

const THEMES = {
  artifact: 'gold',
  scene: 'gold',
  route: 'gold',
  creature: 'purple',
  unique: 'monument',
} as const;

/** Sets a thing into the room: with the phone's own AR viewer, and where there is none over our own camera. */
export function showInRoom({ kind, slug, name, modelUrl }: GalleryThing): void {
  const overCamera = () =>
    router.push({
      pathname: '/ar-viewer',
      params: { slug, theme: THEMES[kind], title: name, from: 'gallery' },
    });
  if (isARAvailable()) openInAR(modelUrl, name).catch(overCamera);
  else overCamera();
}
