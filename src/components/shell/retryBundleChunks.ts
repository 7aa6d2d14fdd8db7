/** On a phone the whole bundle is part of the app. */
export {};
