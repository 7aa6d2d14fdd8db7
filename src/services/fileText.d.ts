/** The text of a file in a package. Babel inserts it at build time, see babel.config.js. */
declare function fileText(path: string): string;
