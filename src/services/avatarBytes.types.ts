/** The picked picture as it goes up. */
export type AvatarBytes = (uri: string, contentType: string) => Promise<ArrayBuffer>;
