/** What a visitor needs on the spot. Shares no field name with a site, so it can be laid over one. */
export interface NTODetail {
  /** Ends its first sentence with the first full stop: the guide quotes up to there. */
  description: string;
  workingHours: string;
  admission: string;
  tips?: string;
  /** As it is shown and dialled. An empty text counts as no number. */
  phone?: string;
  /** Bare host name of whoever runs the site. */
  website?: string;
}
