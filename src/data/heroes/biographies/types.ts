/** The biography on a hero's page. Paragraphs are separated by empty lines. */
export interface HeroBiography {
  biographyBg: string;
}
