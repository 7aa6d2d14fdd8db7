import type { LoadedContent } from './loaded.types';

let tables: typeof import('./tables') | undefined;

/** A browser fetches the tables together with the first language other than Bulgarian. */
export const { loadContent, content } = {
  loadContent: async () => {
    tables ??= await import('./tables');
  },
  content: () => tables,
} satisfies LoadedContent;
