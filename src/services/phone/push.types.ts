/** Registers the phone for messages and tells of the data of those that are tapped. Returns how to stop that. */
export type StartPush = (onTap: (data: unknown) => void) => () => void;
