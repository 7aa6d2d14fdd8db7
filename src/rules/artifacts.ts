import {
  ARTIFACT_DEFS,
  type ArtifactDef,
  COLLECTION_BONUS_XP,
  getArtifactDef,
} from '@/data/artifacts/definitions';
import { getSiteById } from '@/data/sites';

export const getArtifactsOfSite = (siteId: number): ArtifactDef[] =>
  ARTIFACT_DEFS.filter((artifact) => artifact.placeIds.includes(siteId));

/** A `visit_combo` artifact needs visits to all of its sites, any other artifact only one. */
export const isArtifactComplete = (
  { unlockType, placeIds }: ArtifactDef,
  visitedIds: ReadonlySet<number>,
): boolean =>
  unlockType === 'visit_combo'
    ? placeIds.every((site) => visitedIds.has(site))
    : placeIds.some((site) => visitedIds.has(site));

/**
 * XP for new finds, with the bonus of each collection that they complete. `foundSlugs` already contains the new finds.
 */
export function getArtifactXPRewards(newFinds: readonly ArtifactDef[], foundSlugs: ReadonlySet<string>) {
  const collections = Object.entries(COLLECTION_BONUS_XP).filter(([collection]) => {
    const isPiece = ({ collectionSlug }: ArtifactDef) => collectionSlug === collection;
    return newFinds.some(isPiece) && ARTIFACT_DEFS.filter(isPiece).every(({ slug }) => foundSlugs.has(slug));
  });
  return [
    ...newFinds.map(({ slug, xpReward }) => ({ id: `artifact:${slug}`, xp: xpReward })),
    ...collections.map(([collection, xp]) => ({ id: `collection:${collection}`, xp })),
  ];
}

/** All but `hintUnknown` have a `{places}` placeholder for the names of the sites. */
export interface ArtifactHintTexts {
  hintVisit: string;
  hintCombo: string;
  hintChance: string;
  hintUnknown: string;
}

export function getArtifactHint(
  slug: string,
  words: ArtifactHintTexts,
  translate: (name: string) => string = (name) => name,
): string {
  const artifact = getArtifactDef(slug);
  if (!artifact) return words.hintUnknown;
  const names = artifact.placeIds.map((site) => translate(getSiteById(site)?.name ?? `Обект #${site}`));
  const fillPlaces = (text: string, places: string) => text.replace('{places}', () => places);
  if (artifact.unlockType === 'random_drop') return fillPlaces(words.hintChance, names[0]!);
  return fillPlaces(names.length === 1 ? words.hintVisit : words.hintCombo, names.join(' + '));
}
