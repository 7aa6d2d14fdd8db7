import { router } from 'expo-router';

import { getCreatureBySlug } from '@/data/myths/creatures';
import { getItemBySlug } from '@/data/myths/items';
import { getPlaceBySlug, MYSTICAL_PLACES } from '@/data/myths/places';
import { siteById } from '@/data/sites';
import { appAlert } from '@/stores/useAlertStore';
import { tc } from '@/translations/tc';
import { useLanguageStore } from '@/translations/useLanguageStore';

import type { MythKind } from './useMythTiles';

/** The place whose site reveals it. */
const placeWith = {
  place: getPlaceBySlug,
  creature: (slug: string) => MYSTICAL_PLACES.find((place) => place.creatureSlug === slug),
  item: (slug: string) => MYSTICAL_PLACES.find((place) => place.magicItemSlug === slug),
} as const;

/** Says where to go for what nobody has found yet, and leads there. */
export function showHowToUnlock(kind: MythKind, slug: string): void {
  const { t, locale } = useLanguageStore.getState();
  const place = placeWith[kind](slug);
  if (!place) return;
  const { myths, common, nto } = t;
  const thing = { place, creature: getCreatureBySlug(slug), item: getItemBySlug(slug) }[kind];
  const hint = { place: myths.placeLocked, creature: myths.creatureLocked, item: myths.itemLocked }[kind];
  const where = kind === 'place' ? siteById(place.ntoId)?.name : place.nameBg;
  appAlert(
    `🔒 ${tc(thing?.nameBg ?? slug, locale)}`,
    `${hint}\n\n📍 ${tc(where, locale) ?? `${myths.siteNumber} #${place.ntoId}`}`,
    [
      { text: common.cancel, style: 'cancel' },
      { text: nto.navigateTo, onPress: () => router.push(`/nto/${place.ntoId}`) },
    ],
  );
}
