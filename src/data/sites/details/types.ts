/** Practical information for visitors. It has no field name in common with `NTOSite`, so both can be merged. */
export interface NTODetail {
  /** The guide quotes it up to the first full stop, so the first sentence has no abbreviation with a full stop. */
  description: string;
  workingHours: string;
  admission: string;
  tips?: string;
  /** Can be empty. */
  phone?: string;
  /** The host name, without "https://". */
  website?: string;
}
