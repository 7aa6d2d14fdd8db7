import type { NamesOf } from '../names';

export const poems: NamesOf<'poems'> = {
  poems: {
    'karvavoto-pismo': { titleBg: 'Кровавое письмо' },
  },
};
