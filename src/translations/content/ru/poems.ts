import type { NamesOf } from '../names';

export const poems: NamesOf<'poems'> = {
  poems: {
    'botev-elegiya': { titleBg: 'Элегия' },
    'botev-majce-si': { titleBg: 'Моей матери' },
    'botev-do-moeto-parvo-libe': { titleBg: 'Моей первой любви' },
    'koga-zashumyat': { titleBg: 'Когда зашумят листья' },
    'karvavoto-pismo': { titleBg: 'Кровавое письмо' },
    'po-patya-dreven': { titleBg: 'По древнему пути' },
  },
};
