import type { Story } from '@/rules/guide/stories';
import { loadCreatureTales, loadPlaceTale } from '@/translations/loadContent';

const FIELDS = { legend: 'legendBg', folkTale: 'folkTaleBg', belief: 'beliefsBg' } as const;

/** Loads the Bulgarian text of a story. `tc` translates it. */
export async function loadStoryText({ source, of }: Story): Promise<string> {
  if (source === 'creature') return (await loadCreatureTales())[of.slug]!.loreBg;
  return (await loadPlaceTale(of.slug))[FIELDS[source]];
}
