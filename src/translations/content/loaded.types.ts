export type LoadedContent = {
  /** Fetches the tables, where they have to be fetched. */
  loadContent: () => Promise<void>;
  /** The tables, or nothing as long as they are not there. */
  content: () => typeof import('./tables') | undefined;
};
