export interface FileToShare {
  uri: string;
  name: string;
  mimeType: string;
  title: string;
  /** The file type on iOS (uniform type identifier). */
  UTI?: string;
}

/** Opens the share sheet for a file. False when the device has none. A cancelled share sheet counts as shared. */
export type ShareFile = (file: FileToShare) => Promise<boolean>;
