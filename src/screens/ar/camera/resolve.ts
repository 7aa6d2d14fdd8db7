import { ARTIFACT_AR_NAMES, MONUMENT_AR_NAMES } from '@/data/artifacts/camera';
import { GALLERY_CREATURES, LATER_FINDS } from '@/data/artifacts/gallery';
import { CREATURE_AR_MODELS, ROUTE_REWARD_MODELS, UNIQUE_REWARD_MODELS } from '@/data/artifacts/models';
import { entry } from '@/data/entry';
import { CREATURES } from '@/data/myths/creatures';
import { cdnUrl } from '@/services/media';
import { getModelUrl } from '@/services/treasureMedia';
import type { Dictionary } from '@/translations/useLanguageStore';

const urlOf = (path: string | undefined) => path && cdnUrl(path);

const galleryModel = (slug: string) => GALLERY_CREATURES.find((one) => one.slug === slug)?.model;

/**
 * The address of what a theme shows under this name. Any other theme than the three shows artifacts. Who comes from
 * the gallery sees the creature that stood there.
 */
export function resolveModel(slug: string, theme: string, isFromGallery = false): string | undefined {
  if (theme === 'monument') return urlOf(entry(UNIQUE_REWARD_MODELS, slug));
  if (theme === 'purple') {
    return urlOf((!isFromGallery && entry(CREATURE_AR_MODELS, slug)) || galleryModel(slug));
  }
  return getModelUrl(slug) ?? urlOf(entry(LATER_FINDS, slug)?.model ?? entry(ROUTE_REWARD_MODELS, slug));
}

/** A Bulgarian name from the tables, or a word of the interface. */
export function resolveName(slug: string, theme: string, words: Dictionary['ar'], title?: string): string {
  if (title) return title;
  if (theme === 'monument') return entry(MONUMENT_AR_NAMES, slug) ?? words.monument;
  if (theme === 'purple') return CREATURES.find((creature) => creature.slug === slug)?.nameBg ?? slug;
  return entry(ARTIFACT_AR_NAMES, slug) ?? words.artifact;
}
