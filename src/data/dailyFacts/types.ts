/** A fact about a site or a hero, with the text of a link to the page of that site or hero. */
export interface DailyFact {
  readonly text: string;
  readonly cta: string;
  readonly ntoId?: number;
  readonly heroSlug?: string;
}

/** Facts by date, such as "3-14" for 14 March. */
export type FactsByDate = Readonly<Record<string, DailyFact>>;
