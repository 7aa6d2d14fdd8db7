/** Where the backend client keeps its session. */
export const SESSION_KEY = 'velmora-session';
