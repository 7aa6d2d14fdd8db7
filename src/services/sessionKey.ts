/** The storage key of the backend client's session. */
export const SESSION_KEY = 'velmora-session';
