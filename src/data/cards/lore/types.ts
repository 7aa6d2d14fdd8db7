/** The story and the ability on the back of a card. */
export interface CardLore {
  /** Years BC are negative. */
  yearFrom: number;
  yearTo: number | null;
  abilityBg: string;
  loreBg: string;
}
