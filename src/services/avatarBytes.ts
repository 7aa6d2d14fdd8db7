import type { AvatarBytes } from './avatarBytes.types';

/** The phone's picker has cut it square and made it small already. */
export const avatarBytes: AvatarBytes = async (uri) => (await fetch(uri)).arrayBuffer();
