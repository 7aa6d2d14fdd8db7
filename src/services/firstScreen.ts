const LOGO_ANIMATION_MS = 1_000;

let resolveDrawn: () => void;

/** Resolves when the first screen and its logo animation are finished. Heavy work should wait for it. */
export const firstScreenDrawn = new Promise<void>((resolve) => (resolveDrawn = resolve));

/** Called by the root layout after its first render. */
export function markFirstScreenDrawn(): void {
  setTimeout(resolveDrawn, LOGO_ANIMATION_MS);
}
