/** The text of a file of a package, put in when the app is built: see babel.config.js. */
declare function fileText(path: string): string;
