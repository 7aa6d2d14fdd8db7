import { nikolaVaptsarov } from './001-nikola-vaptsarov';
import { neofitRilski } from './002-neofit-rilski';
import { velyanovaKashta } from './003-velyanova-kashta';
import { banskaShkola } from './004-banska-shkola';
import { svetaTroitsa } from './005-sveta-troitsa';
import { rilskiManastir } from './064-rilski-manastir';
import { batak } from './085-batak';
import { erma } from './086-erma';
import { plevenMavzoley } from './088-pleven-mavzoley';
import { vasilLevski } from './097-vasil-levski';
import { todorKableshkov } from './103-todor-kableshkov';
import type { NTOContent } from './types';

const PAGES = [
  nikolaVaptsarov,
  neofitRilski,
  velyanovaKashta,
  banskaShkola,
  svetaTroitsa,
  rilskiManastir,
  batak,
  erma,
  plevenMavzoley,
  vasilLevski,
  todorKableshkov,
];

/** What the pages of single sites tell beyond the visitor's details. Load it when a page opens. */
export const NTO_CONTENT: Readonly<Record<number, NTOContent>> = Object.fromEntries(
  PAGES.map((page) => [page.id, page]),
);

export const getNTOContent = (siteId: number): NTOContent | null => NTO_CONTENT[siteId] ?? null;
