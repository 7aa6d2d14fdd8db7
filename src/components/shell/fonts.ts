/** On a phone `app.config.ts` builds the fonts into the app. */
export function loadFonts(): void {}
