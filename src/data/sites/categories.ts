import type { IconName } from '@/data/icons';

import type { SiteCategory } from '.';

type ByCategory<T> = Readonly<Record<SiteCategory, T>>;

export const CATEGORY_ICONS: ByCategory<IconName> = {
  museum: 'museum',
  church: 'church',
  monument: 'star',
  nature: 'park',
  fortress: 'fort',
  historic_house: 'home',
  other: 'place',
};

/** "#RRGGBB". Some of them need a dark background, which `getReadableBackground` chooses. */
export const CATEGORY_COLORS: ByCategory<string> = {
  museum: '#1565C0',
  church: '#F9A825',
  monument: '#C62828',
  nature: '#2E7D32',
  fortress: '#4527A0',
  historic_house: '#6D4C41',
  other: '#757575',
};
