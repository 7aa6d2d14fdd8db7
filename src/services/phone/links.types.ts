/** The phone's way to other apps, by address. */
export interface Links {
  leadToApps: boolean;
  canOpen(address: string): Promise<boolean>;
  /** Rejects when nothing opens. */
  open(address: string): Promise<void>;
}
