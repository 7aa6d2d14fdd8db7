/** How a hero of history talks. */
export interface HeroVoice {
  /** For a language model: who he is, how he speaks, what he calls a traveller. */
  readonly persona: string;
  /** One sentence about him. */
  readonly bio: string;
  readonly facts: readonly [string, string, string, string];
  /** Without marks. */
  readonly quote: string;
  /** All that he tells of himself, in his own manner, under headings in capitals. */
  readonly knowledge: string;
}
