import { useIsFocused } from 'expo-router';
import { useState } from 'react';

import { RARITY_COLORS, rarityName } from '@/components/myths/night';
import { type SlotReward, StampDrop, Veil, XPSlotMachine } from '@/components/reveal';
import { useTakesStage } from '@/components/reveal/useTakesStage';
import type { IconName } from '@/data/icons';
import { getCreatureBySlug } from '@/data/myths/creatures';
import { getItemBySlug } from '@/data/myths/items';
import { MYTH_PLACE_STAMP_SOUNDS, MYTH_STAMP_IMAGES, MYTH_STAMP_SOUND } from '@/data/myths/media';
import type { MysticalPlace } from '@/data/myths/places';
import type { Boost } from '@/rules/checkinRewards';
import { cdnImage, cdnUrl } from '@/services/media';
import { dueOf, payBoost, sumOf } from '@/stores/payReward';
import { discoverMyths, mythWins } from '@/stores/progress/visitRewards';
import { useAuthStore } from '@/stores/useAuthStore';
import { useMythStampStore } from '@/stores/useMythStampStore';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';
import { type Dictionary, useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';
import { useWording } from '@/translations/useWording';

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
  const { labelled } = useWording();
  const [won, setWon] = useState<{ rewards: SlotReward[]; boost?: Boost }>();
  if (won) {
    // The stamp is kept last: whoever loses the app before that gets it again, and no XP twice.
    const take = () => void useMythStampStore.getState().take(place.slug);
    return <XPSlotMachine visible mythTheme {...won} onComplete={take} />;
  }
  function pay() {
    const rewards = rowsOf(place, t, (label, name) => labelled(label, tc(name)));
    const worth = sumOf(mythWins(place));
    setWon({ rewards, boost: payBoost(`myth:${place.slug}`, worth) });
    void discoverMyths(place);
  }
  return (
    <StampDrop
      visible
      mythTheme
      noClip
      siteId={place.ntoId}
      image={cdnImage(MYTH_STAMP_IMAGES[place.slug]!)}
      placeName={tc(place.nameBg)}
      subtitle={tc(place.region)}
      badgeText={rarityName(place.rarity, t)}
      badgeColor={RARITY_COLORS[place.rarity]}
      audio={{ uri: cdnUrl(MYTH_STAMP_SOUND) }}
      extraAudio={{ uri: cdnUrl(MYTH_PLACE_STAMP_SOUNDS[place.slug]!) }}
      staysDark
      onComplete={pay}
    />
  );
}

/** What the check-in at the place has paid already is there once more, without a number. */
function rowsOf(
  place: MysticalPlace,
  { myths }: Dictionary,
  named: (label: string, nameBg: string) => string,
): SlotReward[] {
  const creature = getCreatureBySlug(place.creatureSlug);
  const item = place.magicItemSlug ? getItemBySlug(place.magicItemSlug) : undefined;
  const labels: [IconName, string | undefined][] = [
    ['explore', myths.tabPlaces],
    ['pets', creature && named(myths.tabCreatures, creature.nameBg)],
    ['auto-fix-high', item && named(myths.tabItems, item.nameBg)],
  ];
  return mythWins(place).map((win, index) => {
    const [icon, label = ''] = labels[index]!;
    return { icon, label, xp: sumOf(dueOf([win])) };
  });
}
