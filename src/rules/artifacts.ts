import {
  ARTIFACT_DEFS,
  type ArtifactDef,
  COLLECTION_BONUS_XP,
  getArtifactDef,
} from '@/data/artifacts/definitions';
import { siteById } from '@/data/sites';

export const artifactsOfSite = (siteId: number): ArtifactDef[] =>
  ARTIFACT_DEFS.filter((artifact) => artifact.placeIds.includes(siteId));

/** Whether these visits win the artifact: one of its sites is enough, or all of them for a combination. */
export const isArtifactComplete = (
  { unlockType, placeIds }: ArtifactDef,
  visitedIds: ReadonlySet<number>,
): boolean =>
  unlockType === 'visit_combo'
    ? placeIds.every((site) => visitedIds.has(site))
    : placeIds.some((site) => visitedIds.has(site));

/** What finds pay, with the bonus of each collection that they complete. `found` holds them already. */
export function artifactWins(finds: readonly ArtifactDef[], found: ReadonlySet<string>) {
  const collections = Object.entries(COLLECTION_BONUS_XP).filter(([collection]) => {
    const isPiece = ({ collectionSlug }: ArtifactDef) => collectionSlug === collection;
    return finds.some(isPiece) && ARTIFACT_DEFS.filter(isPiece).every(({ slug }) => found.has(slug));
  });
  return [
    ...finds.map(({ slug, xpReward }) => ({ id: `artifact:${slug}`, xp: xpReward })),
    ...collections.map(([collection, xp]) => ({ id: `collection:${collection}`, xp })),
  ];
}

/** Each holds a place for the names of sites, but the last. */
export interface HintWords {
  hintVisit: string;
  hintCombo: string;
  hintChance: string;
  hintUnknown: string;
}

/** Tells how to win a locked artifact. */
export function getArtifactHint(
  slug: string,
  words: HintWords,
  translated: (name: string) => string = (name) => name,
): string {
  const artifact = getArtifactDef(slug);
  if (!artifact) return words.hintUnknown;
  const names = artifact.placeIds.map((site) => translated(siteById(site)?.name ?? `Обект #${site}`));
  const say = (text: string, places: string) => text.replace('{places}', () => places);
  if (artifact.unlockType === 'random_drop') return say(words.hintChance, names[0]!);
  return say(names.length === 1 ? words.hintVisit : words.hintCombo, names.join(' + '));
}
