/**
 * The environment variables for the local server, its builds and its edge functions: a copy without the file .env,
 * which contains addresses and secrets of the published app. @supabase/lite adds that file to `process.env` when it
 * loads.
 */
export const serverEnvironment: NodeJS.ProcessEnv = {
  // Shows the example restaurants and hotels.
  EXPO_PUBLIC_EXAMPLES: '1',
  ...process.env,
  EXPO_NO_DOTENV: '1',
};
