import type { LoadedContent } from './loaded.types';

/** The tables lie in the app. A phone set to Bulgarian never opens them. */
export const { loadContent, content } = {
  loadContent: async () => {},
  content: () => require('./tables') as typeof import('./tables'),
} satisfies LoadedContent;
