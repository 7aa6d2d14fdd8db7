let drawn: () => void;

/** Resolves when the first screen has been drawn and its logo has come to rest: time for what is heavy. */
export const firstScreenDrawn = new Promise<void>((resolve) => (drawn = resolve));

/** The frame around every screen calls it once it stands. */
export function hasStarted(): void {
  setTimeout(drawn, 1_000);
}
