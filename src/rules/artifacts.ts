import { ARTIFACT_DEFS, type ArtifactDef, getArtifactDef } from '@/data/artifacts/definitions';
import { siteById } from '@/data/sites';

export const artifactsOfSite = (siteId: number): ArtifactDef[] =>
  ARTIFACT_DEFS.filter((artifact) => artifact.placeIds.includes(siteId));

/** Whether a check-in at one of its sites wins the artifact now. `visitedIds` holds that site already. */
export const isArtifactComplete = (
  { unlockType, placeIds }: ArtifactDef,
  visitedIds: ReadonlySet<number>,
): boolean => unlockType !== 'visit_combo' || placeIds.every((site) => visitedIds.has(site));

/** Tells how to win a locked artifact. */
export function getArtifactHint(slug: string): string {
  const artifact = getArtifactDef(slug);
  if (!artifact) return '📍 Посети свързания обект';
  const names = artifact.placeIds.map((site) => siteById(site)?.name ?? `Обект #${site}`);
  if (artifact.unlockType === 'random_drop') return `🎲 Случаен шанс при чекин: ${names[0]}`;
  return names.length === 1 ? `📍 Посети ${names[0]}` : `🗺️ Комбо: Посети ${names.join(' + ')}`;
}
