/** On a phone the faces of titles are part of the app: `app.config.ts` names them. */
export function loadFonts(): void {}
