const placeId = (siteId: number) => `a0000000-0000-4000-8000-${String(siteId).padStart(12, '0')}`;

const numbers = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, index) => first + index);

/** The backend's id of each site. It also knows places outside the catalogue: 220 to 224 and 1001 to 1008. */
export const NTO_TO_PLACE_ID: Readonly<Record<number, string>> = Object.fromEntries(
  [...numbers(1, 224), ...numbers(1001, 1008)].map((siteId) => [siteId, placeId(siteId)]),
);

/** The sites whose first check-in pays the UNESCO bonus. */
export const UNESCO_NTO_IDS: ReadonlySet<number> = new Set([13, 64, 121, 148, 180, 211]);
