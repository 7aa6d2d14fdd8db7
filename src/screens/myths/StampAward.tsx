import { useIsFocused } from 'expo-router';
import { useState } from 'react';

import { RARITY_COLORS, rarityName } from '@/components/myths/night';
import { type SlotReward, StampDrop, Veil, XPSlotMachine } from '@/components/reveal';
import { useTakesStage } from '@/components/reveal/useTakesStage';
import { getCreatureBySlug } from '@/data/myths/creatures';
import { getItemBySlug } from '@/data/myths/items';
import { MYTH_PLACE_STAMP_SOUNDS, MYTH_STAMP_IMAGES, MYTH_STAMP_SOUND } from '@/data/myths/media';
import type { MysticalPlace } from '@/data/myths/places';
import { MYTH_LISTS } from '@/rules/mythProgress';
import { cdnImage, cdnUrl } from '@/services/media';
import { useAuthStore } from '@/stores/useAuthStore';
import { useMythStampStore } from '@/stores/useMythStampStore';
import { useMythStore } from '@/stores/useMythStore';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';
import { type Dictionary, useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

/** Once somebody has been at the site, the place gives its stamp, and all that belongs to it. */
export function StampAward({ place }: { place: MysticalPlace }) {
  const isMember = useAuthStore((state) => state.isAuthenticated);
  const isVisited = useNTOVisitStore((state) => state.visitedIds.has(place.ntoId));
  const isWaiting = useMythStampStore(({ taken }) => taken !== undefined && !taken.has(place.slug));
  // The same place may lie open twice, one page on the other.
  const isInFront = useIsFocused();
  const isDue = isMember && isVisited && isWaiting && isInFront;
  return (
    <>
      <Veil visible={isDue} />
      {isDue && <Award place={place} />}
    </>
  );
}

function Award({ place }: { place: MysticalPlace }) {
  useTakesStage(true);
  const t = useLanguageStore((state) => state.t);
  const tc = useTc();
  const [isStamped, setStamped] = useState(false);
  if (isStamped) {
    return (
      <XPSlotMachine visible mythTheme rewards={rowsOf(place, t, tc)} onComplete={() => void take(place)} />
    );
  }
  return (
    <StampDrop
      visible
      mythTheme
      noClip
      image={cdnImage(MYTH_STAMP_IMAGES[place.slug]!)}
      placeName={tc(place.nameBg)}
      subtitle={tc(place.region)}
      badgeText={rarityName(place.rarity, t)}
      badgeColor={RARITY_COLORS[place.rarity]}
      audio={{ uri: cdnUrl(MYTH_STAMP_SOUND) }}
      extraAudio={{ uri: cdnUrl(MYTH_PLACE_STAMP_SOUNDS[place.slug]!) }}
      staysDark
      onComplete={() => setStamped(true)}
    />
  );
}

function rowsOf(place: MysticalPlace, { myths }: Dictionary, tc: (text: string) => string): SlotReward[] {
  const creature = getCreatureBySlug(place.creatureSlug);
  const item = place.magicItemSlug ? getItemBySlug(place.magicItemSlug) : undefined;
  const rows: (SlotReward | undefined)[] = [
    { label: myths.tabPlaces, icon: 'explore', xp: MYTH_LISTS.places_visited.xp },
    creature && {
      label: `${myths.tabCreatures}: ${tc(creature.nameBg)}`,
      icon: 'pets',
      xp: MYTH_LISTS.creatures_discovered.xp,
    },
    item && {
      label: `${myths.tabItems}: ${tc(item.nameBg)}`,
      icon: 'auto-fix-high',
      xp: MYTH_LISTS.items_discovered.xp,
    },
  ];
  return rows.filter((row) => row !== undefined);
}

/** The stamp is kept last: whoever loses the app before that gets it again, and no XP twice. */
async function take({ slug, creatureSlug, magicItemSlug }: MysticalPlace): Promise<void> {
  const { visitPlace, discoverCreature, discoverItem } = useMythStore.getState();
  await visitPlace(slug);
  await discoverCreature(creatureSlug);
  if (magicItemSlug) await discoverItem(magicItemSlug);
  await useMythStampStore.getState().take(slug);
}
