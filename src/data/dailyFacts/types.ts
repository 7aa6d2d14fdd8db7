/** A fact for the breakfast table, with the page of the site or hero that it is about. */
export interface DailyFact {
  readonly text: string;
  readonly cta: string;
  readonly ntoId?: number;
  readonly heroSlug?: string;
}

/** By month and day, without leading zeros. */
export type Days = Readonly<Record<string, DailyFact>>;
