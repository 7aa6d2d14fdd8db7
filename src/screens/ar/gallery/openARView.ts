import { router } from 'expo-router';

import { isARAvailable, openInAR } from '@/services/phone/sceneViewer';

import type { GalleryCardItem } from './useGallery';

const THEMES = {
  artifact: 'gold',
  scene: 'gold',
  route: 'gold',
  creature: 'purple',
  unique: 'monument',
} as const;

/** Opens the phone's own AR viewer or, where there is none, our camera screen. */
export function openARView({ kind, slug, name, modelUrl }: GalleryCardItem): void {
  const overCamera = () =>
    router.push({
      pathname: '/ar-viewer',
      params: { slug, theme: THEMES[kind], title: name, from: 'gallery' },
    });
  if (isARAvailable()) openInAR(modelUrl, name).catch(overCamera);
  else overCamera();
}
