/** Prints an HTML page to a PDF file and returns its URI. In browsers it opens the print dialog and returns null. */
export type PrintToFile = (html: string) => Promise<string | null>;
