import { NTO_100, type NTOSite } from '@/data/sites';

const MIN_QUERY_LENGTH = 2;
const MAX_RESULTS = 8;

/** Finds sites by a part of their name or city, or by their number. A single letter or digit finds nothing. */
export function searchSites(text: string): NTOSite[] {
  const query = text.trim();
  if (query.length < MIN_QUERY_LENGTH) return [];
  const lowerCaseText = text.toLowerCase();
  return NTO_100.filter(
    ({ id, name, city }) =>
      name.toLowerCase().includes(lowerCaseText) ||
      city.toLowerCase().includes(lowerCaseText) ||
      String(id) === query,
  ).slice(0, MAX_RESULTS);
}
