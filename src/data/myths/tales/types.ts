/** What is told about a mystical place. */
export interface PlaceTale {
  readonly slug: string;
  readonly legendBg: string;
  readonly historyBg: string;
  readonly funFactBg: string;
  readonly folkTaleBg: string;
  readonly beliefsBg: string;
}

export interface CreatureTale {
  readonly descriptionBg: string;
  /** Three paragraphs. */
  readonly loreBg: string;
  /** How the grandmothers warned of it, in their own words. */
  readonly oldTaleBg: string;
  readonly weaknessBg: string;
}

export interface ItemTale {
  readonly descriptionBg: string;
  readonly loreBg: string;
  readonly powerBg: string;
}
