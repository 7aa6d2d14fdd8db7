import type { NTOContent } from './types';

type Page = () => Promise<{ page: NTOContent }>;

/** What the pages of single sites tell beyond the visitor's details, one file a site, each loaded when it opens. */
export const NTO_CONTENT: Readonly<Record<number, Page>> = {
  1: () => import('./001-nikola-vaptsarov'),
  2: () => import('./002-neofit-rilski'),
  3: () => import('./003-velyanova-kashta'),
  4: () => import('./004-banska-shkola'),
  5: () => import('./005-sveta-troitsa'),
  64: () => import('./064-rilski-manastir'),
  85: () => import('./085-batak'),
  86: () => import('./086-erma'),
  88: () => import('./088-pleven-mavzoley'),
  97: () => import('./097-vasil-levski'),
  103: () => import('./103-todor-kableshkov'),
};

export const getNTOContent = async (siteId: number): Promise<NTOContent | null> =>
  (await NTO_CONTENT[siteId]?.())?.page ?? null;
