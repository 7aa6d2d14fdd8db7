/** Only needed in browsers, see `browserStorage.web.ts`. */
export {};
