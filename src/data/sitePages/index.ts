import type { NTOContent } from './types';

type Page = () => Promise<{ page: NTOContent }>;

/** What the pages of single sites tell beyond the visitor's details, one file a site, each loaded when it opens. */
export const NTO_CONTENT: Readonly<Record<number, Page>> = {
  1: () => import('./001-nikola-vaptsarov'),
  2: () => import('./002-neofit-rilski'),
  3: () => import('./003-velyanova-kashta'),
  4: () => import('./004-banska-shkola'),
  5: () => import('./005-sveta-troitsa'),
  6: () => import('./006-vihren'),
  9: () => import('./009-kordopulova-kashta'),
  10: () => import('./010-rozhenski-manastir'),
  12: () => import('./012-samuilova-krepost'),
  13: () => import('./013-nesebar'),
  19: () => import('./019-petrova-niva'),
  20: () => import('./020-sozopol-muzey'),
  22: () => import('./022-voennomorski-muzey'),
  23: () => import('./023-varna-muzey'),
  24: () => import('./024-devnya-mozayki'),
  25: () => import('./025-tsarevets'),
  29: () => import('./029-baba-vida'),
  31: () => import('./031-magurata'),
  32: () => import('./032-belogradchik'),
  36: () => import('./036-okolchitsa'),
  37: () => import('./037-radetski'),
  39: () => import('./039-etar'),
  44: () => import('./044-tryavna-darvorezba'),
  45: () => import('./045-dryanovski-manastir'),
  50: () => import('./050-dvoretsa-balchik'),
  52: () => import('./052-kaliakra'),
  55: () => import('./055-perperikon'),
  64: () => import('./064-rilski-manastir'),
  85: () => import('./085-batak'),
  86: () => import('./086-erma'),
  88: () => import('./088-pleven-mavzoley'),
  97: () => import('./097-vasil-levski'),
  103: () => import('./103-todor-kableshkov'),
};

export const getNTOContent = async (siteId: number): Promise<NTOContent | null> =>
  (await NTO_CONTENT[siteId]?.())?.page ?? null;
