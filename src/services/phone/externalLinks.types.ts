/** Opens URLs in other apps. */
export interface ExternalLinks {
  /** False in browsers, which cannot open another app directly. */
  canOpenApps: boolean;
  canOpen(address: string): Promise<boolean>;
  /** Rejects when no app can open the URL. */
  open(address: string): Promise<void>;
}
