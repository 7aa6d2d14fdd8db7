/**
 * What the local server, its builds and its functions may know: the environment as it was at the start. A file .env
 * holds addresses and secrets of what is online, and the backend's library copies it into `process.env` while it loads.
 */
export const environment: NodeJS.ProcessEnv = {
  // Invented restaurants and hotels, for somebody to see how they look.
  EXPO_PUBLIC_EXAMPLES: '1',
  ...process.env,
  EXPO_NO_DOTENV: '1',
};
