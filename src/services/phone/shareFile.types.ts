export interface FileToShare {
  uri: string;
  name: string;
  mimeType: string;
  title: string;
  /** What iOS calls this kind of file. */
  UTI?: string;
}

/** Hands a file to the phone's share sheet. False when it has none; a sheet that was closed counts as shared. */
export type ShareFile = (file: FileToShare) => Promise<boolean>;
