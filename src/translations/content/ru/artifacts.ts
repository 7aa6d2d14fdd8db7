import type { NamesOf } from '../names';

export const artifacts: NamesOf<'artifacts'> = {
  artifacts: {
    'trakijski-jrec': { nameBg: 'Фракийский жрец' },
  },
  collections: {},
};
