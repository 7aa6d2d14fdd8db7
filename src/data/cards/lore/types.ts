/** What a card tells about itself once somebody opens it. */
export interface CardLore {
  /** Negative before the common era. */
  yearFrom: number;
  yearTo: number | null;
  abilityBg: string;
  loreBg: string;
}
