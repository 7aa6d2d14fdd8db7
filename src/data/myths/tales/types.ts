/** The long texts of a mystical place. */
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
  /** A warning in the words of the old people. */
  readonly oldTaleBg: string;
  readonly weaknessBg: string;
}

export interface ItemTale {
  readonly descriptionBg: string;
  readonly loreBg: string;
  readonly powerBg: string;
}
