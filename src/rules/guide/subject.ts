import { OF_A_PLACE, OF_ONE } from '@/data/guide/wishes';
import { NTO_100, type NTOSite } from '@/data/sites';

import { getNearestSites, type NavigatorContext } from './context';
import { placeOf, type Subject } from './names';
import type { Question } from './understand';
import type { Reply } from './voice';

/** Kilometres. "The museum" is one that is in sight. */
const NEAR = 2;
/** Who asks "is it worth it" on the way there means the next one. */
const AHEAD = 5;
const LISTED = { first: 0, second: 1, third: 2, last: -1 } as const;

const siteOf = (record?: NTOSite): Subject | undefined => record && { kind: 'site', record };

export type Meant = ReturnType<typeof meantBy>;

/** What a question names, what it is about, and around which place one looks. */
export function meantBy(
  { subject, sort, pointer, wish, isMany }: Question,
  last: Reply | undefined,
  { location, here }: NavigatorContext,
): { named?: Subject; about?: Subject; from: NavigatorContext['location'] } {
  const named =
    subject ?? (pointer && (pointer === 'there' ? last?.about : siteOf(last?.sites?.at(LISTED[pointer]))));
  const from = (named && placeOf(named)) ?? location;
  const town = named?.kind === 'town' ? named.record.city : undefined;
  if (named && !town) return { named, about: named, from };

  // What the talk was about, else where one stands, else what is in sight.
  const nearest = sort && from ? getNearestSites(from, NTO_100.length).find(sort) : undefined;
  const [next] = !sort && OF_ONE.has(wish) && from ? getNearestSites(from, 1) : [];
  const known = [
    last?.about,
    siteOf(here),
    siteOf(nearest && nearest.distance < NEAR ? nearest : undefined),
    siteOf(next && next.distance < AHEAD ? next : undefined),
  ];
  const found = known.find((one) => {
    const place = one && placeOf(one);
    return place
      ? (!sort || sort(place)) && (!town || town === place.city)
      : !sort && !town && !OF_A_PLACE.has(wish);
  });
  // "The tomb in Kazanlak", "when did Tarnovo fall" on its walls. Museums in Plovdiv are many.
  const isList = sort && (isMany || !OF_ONE.has(wish));
  if (sort && isMany && nearest && nearest.distance < AHEAD) return { from };
  if (!town) return { about: found ?? (isList ? undefined : siteOf(here)), from };
  const one = isList && wish !== 'way' ? undefined : (OF_ONE.has(wish) && found) || named;
  return { named: one, about: one, from };
}
