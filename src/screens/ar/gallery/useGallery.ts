import { useMemo } from 'react';

import type { IconName } from '@/components/ui/Icon';
import { RARITY_CONFIG } from '@/data/rarity';
import { getArtifactHint } from '@/rules/artifacts';
import { galleryItems, type GalleryItem } from '@/rules/gallery';
import { cdnUrl } from '@/services/media';
import { useArtifactStore } from '@/stores/useArtifactStore';
import { useMythStore } from '@/stores/useMythStore';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';
import { fill } from '@/translations/fill';
import { type Dictionary, useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

/** A thing as its card shows it. */
export interface GalleryThing extends Omit<GalleryItem, 'nameBg' | 'hintBg' | 'model' | 'rarity'> {
  name: string;
  modelUrl: string;
  pill: { text: string; color: string };
  /** Why it cannot be turned yet, and what to do about it. */
  locked: { title: string; hint: string };
}

export interface GallerySection {
  key: keyof ReturnType<typeof galleryItems>;
  title: string;
  icon: IconName;
  color: string;
  /** The first thing stands alone above the others. */
  featuredFirst?: boolean;
  things: GalleryThing[];
}

const SECTIONS = [
  { key: 'artifacts', icon: 'auto-awesome', color: '#C8A84E' },
  { key: 'creatures', icon: 'pets', color: '#9C27B0' },
  { key: 'scenes', icon: 'movie', color: '#7B1FA2' },
  { key: 'uniqueRewards', icon: 'emoji-events', color: '#FF9800', featuredFirst: true },
  { key: 'routeRewards', icon: 'map', color: '#8B6914' },
] as const;

const PILLS = { creature: '#9C27B0', scene: '#7B1FA2', unique: '#FF9800', route: '#C62828' } as const;

function titlesOf({ ar, myths }: Dictionary) {
  return {
    sections: {
      artifacts: ar.artifacts,
      creatures: myths.tabCreatures,
      scenes: ar.scenes,
      uniqueRewards: ar.uniqueRewards,
      routeRewards: ar.routeRewards,
    },
    pills: { creature: myths.tabCreatures, scene: ar.scene, unique: ar.unique, route: ar.route },
    locked: {
      artifact: ar.lockedArtifact,
      creature: ar.lockedCreature,
      scene: ar.lockedScene,
      unique: ar.lockedReward,
      route: ar.lockedReward,
    },
  };
}

/** The five drawers, worked out anew from what the traveller has done. */
export function useGallery(): GallerySection[] {
  const t = useLanguageStore((state) => state.t);
  const tc = useTc();
  const foundSlugs = useArtifactStore((state) => state.foundSlugs);
  const visitedIds = useNTOVisitStore((state) => state.visitedIds);
  const met = useMythStore((state) => state.userProgress.creatures_discovered);

  return useMemo(() => {
    const titles = titlesOf(t);
    const hintOf = ({ kind, slug, nameBg, hintBg }: GalleryItem) => {
      if (kind === 'artifact') return getArtifactHint(slug, t.ar, tc);
      return kind === 'route' ? fill(t.ar.hintRoute, { name: tc(nameBg) }) : tc(hintBg!);
    };
    const pillOf = ({ kind, rarity = 'common' }: GalleryItem) =>
      kind === 'artifact'
        ? { text: tc(RARITY_CONFIG[rarity].labelBg), color: RARITY_CONFIG[rarity].color }
        : { text: titles.pills[kind], color: PILLS[kind] };
    const items = galleryItems({ foundSlugs, visitedIds, creatures: new Set(met) });
    return SECTIONS.map((section) => ({
      ...section,
      title: titles.sections[section.key],
      things: items[section.key].map((item) => ({
        ...item,
        name: tc(item.nameBg),
        modelUrl: cdnUrl(item.model),
        pill: pillOf(item),
        locked: { title: titles.locked[item.kind], hint: hintOf(item) },
      })),
    }));
  }, [t, tc, foundSlugs, visitedIds, met]);
}
