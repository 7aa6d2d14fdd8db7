import type { SiteCategory } from '@/data/sites';
import type { Dictionary } from '@/translations/useLanguageStore';

/** What each kind of site is called, in the order of menus. */
export const getCategoryLabels = ({ nto }: Dictionary): Record<SiteCategory, string> => ({
  museum: nto.categoryMuseum,
  church: nto.categoryChurch,
  monument: nto.categoryMonument,
  nature: nto.categoryNature,
  fortress: nto.categoryFortress,
  historic_house: nto.categoryHistoricHouse,
  other: nto.categoryOther,
});
