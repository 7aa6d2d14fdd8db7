/** Prints a whole page. Answers with the file; null where the browser has shown its own print dialog instead. */
export type PrintToFile = (html: string) => Promise<string | null>;
