import { getSiteById } from '@/data/sites';
import { pluralize } from '@/rules/textFormat';
import { fillPlaceholders } from '@/translations/fillPlaceholders';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

/** Names the site to visit for a locked work, and how many are missing if it is not the only one. */
export function useUnlockHint(siteId: number | undefined, missingVisits = 1): string | undefined {
  const t = useLanguageStore((state) => state.t);
  const locale = useLanguageStore((state) => state.locale);
  const tc = useTc();
  if (siteId === undefined) return undefined;
  const site = getSiteById(siteId);
  const name = tc(site?.name) ?? `${t.nto.objectNumber}${siteId}`;
  const city = tc(site?.city);
  // Many names already contain the town.
  const place = city && !name.includes(city) ? `${name} — ${city}` : name;
  const missing = pluralize(t.badges.missingSites, missingVisits, locale);
  const rest = missingVisits > 1 ? `\n(${fillPlaceholders(missing, { count: missingVisits })})` : '';
  return `${t.heroes.visitToUnlock}\n\n📍 ${place}${rest}`;
}
