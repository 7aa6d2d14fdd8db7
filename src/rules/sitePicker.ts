import { NTO_100, type NTOSite } from '@/data/sites';

const SHORTEST = 2;
const MOST = 8;

/** Sites whose name or city holds the text, or whose number it is. None for a single letter. */
export function sitesFor(text: string): NTOSite[] {
  const number = text.trim();
  if (number.length < SHORTEST) return [];
  const part = text.toLowerCase();
  return NTO_100.filter(
    ({ id, name, city }) =>
      name.toLowerCase().includes(part) || city.toLowerCase().includes(part) || String(id) === number,
  ).slice(0, MOST);
}
