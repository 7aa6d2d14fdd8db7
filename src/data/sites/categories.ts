import type { SiteCategory } from '.';

type ByCategory = Readonly<Record<SiteCategory, string>>;

/** Names of the icon font. */
export const CATEGORY_ICONS: ByCategory = {
  museum: 'museum',
  church: 'church',
  monument: 'star',
  nature: 'park',
  fortress: 'fort',
  historic_house: 'home',
  other: 'place',
};

/** "#RRGGBB". Some can only be read on a dark ground: `groundFor` of the theme tells which. */
export const CATEGORY_COLORS: ByCategory = {
  museum: '#1565C0',
  church: '#F9A825',
  monument: '#C62828',
  nature: '#2E7D32',
  fortress: '#4527A0',
  historic_house: '#6D4C41',
  other: '#757575',
};
