/**
 * Settings of a build, such as the URLs of the backend and the media. All values come from EXPO_PUBLIC_… variables and have
 * defaults, so that a fresh clone runs.
 */

/** In a browser this is the origin of the page. The Android emulator reaches the developer's computer at 10.0.2.2. */
const localAddress =
  typeof window !== 'undefined' && window.location?.origin?.startsWith('http')
    ? window.location.origin
    : 'http://10.0.2.2:3000';

const removeTrailingSlash = (address: string) => address.replace(/\/+$/, '');

export const BACKEND_URL = removeTrailingSlash(process.env.EXPO_PUBLIC_BACKEND_URL || localAddress);
export const BACKEND_KEY = process.env.EXPO_PUBLIC_BACKEND_KEY || 'local-public-key';
export const MEDIA_URL = removeTrailingSlash(process.env.EXPO_PUBLIC_MEDIA_URL || `${localAddress}/media`);
export const WEB_ADDRESS = removeTrailingSlash(
  process.env.EXPO_PUBLIC_WEB_ADDRESS || 'https://velmora.example',
);
export const CONTACT_EMAIL = process.env.EXPO_PUBLIC_CONTACT_EMAIL || 'hello@velmora.example';
export const PUBLISHER_NAME = process.env.EXPO_PUBLIC_MAKER || 'Velmora';
export const PUSH_PROJECT_ID = process.env.EXPO_PUBLIC_PUSH_PROJECT || '';
/** For maps: raster tiles, car routes, and links to two navigation apps. */
export const TILES_URL = removeTrailingSlash(
  process.env.EXPO_PUBLIC_TILES_URL || 'https://basemaps.cartocdn.com',
);
export const ROUTING_URL = removeTrailingSlash(
  process.env.EXPO_PUBLIC_ROUTING_URL || 'https://router.project-osrm.org',
);
export const MAPS_LINK = removeTrailingSlash(process.env.EXPO_PUBLIC_MAPS_LINK || 'https://www.google.com');
export const WAZE_LINK = removeTrailingSlash(process.env.EXPO_PUBLIC_WAZE_LINK || 'https://waze.com');
/** Opened to search for videos about legends. */
export const VIDEOS_LINK = removeTrailingSlash(
  process.env.EXPO_PUBLIC_VIDEOS_LINK || 'https://www.youtube.com',
);
/** The web version of Android's AR viewer. */
export const SCENE_VIEWER_URL = removeTrailingSlash(
  process.env.EXPO_PUBLIC_SCENE_VIEWER_URL || 'https://arvr.google.com',
);
/** Text-to-speech for short texts when the backend's does not work. */
export const SPEECH_URL = removeTrailingSlash(
  process.env.EXPO_PUBLIC_SPEECH_URL || 'https://translate.google.com',
);
/** Shows invented restaurants and hotels near every site, not only real partners. */
export const SHOW_EXAMPLE_VENUES = process.env.EXPO_PUBLIC_EXAMPLES === '1';
/** Sample players, shortcuts and a page with all celebrations. */
export const DEV_TOOLS = __DEV__ || process.env.EXPO_PUBLIC_DEV_TOOLS === '1';
