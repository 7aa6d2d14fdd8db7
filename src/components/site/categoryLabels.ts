import type { SiteCategory } from '@/data/sites';
import type { Dictionary } from '@/translations/useLanguageStore';

/** In the order in which menus show them. */
export const getCategoryLabels = ({ nto }: Dictionary): Record<SiteCategory, string> => ({
  museum: nto.categoryMuseum,
  church: nto.categoryChurch,
  monument: nto.categoryMonument,
  nature: nto.categoryNature,
  fortress: nto.categoryFortress,
  historic_house: nto.categoryHistoricHouse,
  other: nto.categoryOther,
});
