import { blagoevgrad } from './blagoevgrad';
import { burgas } from './burgas';
import { dobrich } from './dobrich';
import { gabrovo } from './gabrovo';
import { haskovo } from './haskovo';
import { kardzhali } from './kardzhali';
import { kyustendil } from './kyustendil';
import { lovech } from './lovech';
import { montana } from './montana';
import { pazardzhik } from './pazardzhik';
import { pernik } from './pernik';
import { pleven } from './pleven';
import { plovdiv } from './plovdiv';
import { ruse } from './ruse';
import { shumen } from './shumen';
import { sliven } from './sliven';
import { smolyan } from './smolyan';
import { sofia } from './sofia';
import { staraZagora } from './staraZagora';
import { targovishte } from './targovishte';
import { varna } from './varna';
import { velikoTarnovo } from './velikoTarnovo';
import { vidin } from './vidin';
import { vratsa } from './vratsa';
import type { NTODetail } from './types';

export type { NTODetail } from './types';

/**
 * Practical information by site id. Some sites have none. These are about 200 kB of text: load them with `import()`
 * when a screen needs them, and never at the top of a module.
 */
export const NTO_DETAILS: Readonly<Record<number, NTODetail | undefined>> = {
  ...blagoevgrad,
  ...burgas,
  ...dobrich,
  ...gabrovo,
  ...haskovo,
  ...kardzhali,
  ...kyustendil,
  ...lovech,
  ...montana,
  ...pazardzhik,
  ...pernik,
  ...pleven,
  ...plovdiv,
  ...ruse,
  ...shumen,
  ...sliven,
  ...smolyan,
  ...sofia,
  ...staraZagora,
  ...targovishte,
  ...varna,
  ...velikoTarnovo,
  ...vidin,
  ...vratsa,
};
