/** Opens URLs in other apps. */
export interface Links {
  /** False in browsers, which cannot open another app directly. */
  leadToApps: boolean;
  canOpen(address: string): Promise<boolean>;
  /** Rejects when no app can open the URL. */
  open(address: string): Promise<void>;
}
