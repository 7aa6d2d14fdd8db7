import { getNTOInCity, NTO_100, type NTOSite } from '@/data/sites';

import type { Position } from '../distance';
import { getNearestSites, type NavigatorContext } from './context';
import type { Subject } from './names';
import { OF_A_PLACE, type Question } from './understand';
import type { Reply } from './voice';

/** Kilometres. "The museum" is one that is in sight. */
const NEAR = 2;
const LISTED = { first: 0, second: 1, third: 2, last: -1 } as const;

const siteOf = (record: NTOSite | undefined): Subject | undefined => record && { kind: 'site', record };

export interface Meant {
  /** What the question names, or points at. */
  readonly named?: Subject;
  /** The same, else what the talk was about, else where one stands. */
  readonly about?: Subject;
  /** Around which place one looks. */
  readonly from: Position | null;
}

/** Who asks this means one site. */
export const isOfOneSite = (wish: Question['wish']): boolean =>
  wish === 'facts' || wish === 'life' || (OF_A_PLACE.has(wish) && wish !== 'way');

/** The site that is meant by the name of its town: "the tomb in Kazanlak", "when did Tarnovo fall" on its walls. */
function siteOfTown(
  { subject, sort, wish, telling }: Question,
  here: NTOSite | undefined,
): NTOSite | undefined {
  if (subject?.kind !== 'town') return undefined;
  const all = getNTOInCity(subject.record.city);
  const fitting = sort ? all.filter(sort) : all;
  // The museum in Rila is the monastery's.
  const sites = fitting.length || !OF_A_PLACE.has(wish) ? fitting : all;
  const isOne = wish ? isOfOneSite(wish) : telling.length > 0;
  const standing = isOne ? sites.find(({ id }) => id === here?.id) : undefined;
  return standing ?? (sort && (isOne || sites.length === 1) ? sites[0] : undefined);
}

export function meantBy(
  question: Question,
  last: Reply | undefined,
  { location, here }: NavigatorContext,
): Meant {
  const { subject, sort, pointer, wish } = question;
  const listed = pointer && pointer !== 'there' ? last?.sites?.at(LISTED[pointer]) : undefined;
  const named =
    siteOf(siteOfTown(question, here) ?? (subject ? undefined : listed)) ??
    subject ??
    (pointer === 'there' ? last?.about : undefined);
  const nearest = sort && location ? getNearestSites(location, NTO_100.length).find(sort) : undefined;
  const fits = ({ record }: Subject) =>
    'city' in record ? !sort || sort(record) : !sort && !OF_A_PLACE.has(wish);
  const known = [last?.about, siteOf(here), siteOf(nearest && nearest.distance < NEAR ? nearest : undefined)];
  return {
    named,
    about: named ?? known.find((one) => one && fits(one)) ?? siteOf(here),
    from: named && 'latitude' in named.record ? named.record : location,
  };
}
