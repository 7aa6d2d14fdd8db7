/**
 * What a build decides: where the backend and the media live, and who answers for the app.
 * Every value comes from EXPO_PUBLIC_… and has a harmless default, so that a fresh clone runs.
 */

/** In a browser the local server is the page's own address; an emulator reaches the laptop as 10.0.2.2. */
const localAddress =
  typeof window !== 'undefined' && window.location?.origin?.startsWith('http')
    ? window.location.origin
    : 'http://10.0.2.2:3000';

const withoutSlash = (address: string) => address.replace(/\/+$/, '');

export const BACKEND_URL = withoutSlash(process.env.EXPO_PUBLIC_BACKEND_URL || localAddress);
export const BACKEND_KEY = process.env.EXPO_PUBLIC_BACKEND_KEY || 'local-public-key';
export const MEDIA_URL = withoutSlash(process.env.EXPO_PUBLIC_MEDIA_URL || `${localAddress}/media`);
export const WEB_ADDRESS = withoutSlash(process.env.EXPO_PUBLIC_WEB_ADDRESS || 'https://velmora.example');
export const CONTACT_EMAIL = process.env.EXPO_PUBLIC_CONTACT_EMAIL || 'hello@velmora.example';
export const MAKER = process.env.EXPO_PUBLIC_MAKER || 'Velmora';
export const PUSH_PROJECT = process.env.EXPO_PUBLIC_PUSH_PROJECT || '';
/** Maps: raster tiles, routes for cars, and the two apps that a traveller can go on with. */
export const TILES_URL = withoutSlash(process.env.EXPO_PUBLIC_TILES_URL || 'https://basemaps.cartocdn.com');
export const ROUTING_URL = withoutSlash(
  process.env.EXPO_PUBLIC_ROUTING_URL || 'https://router.project-osrm.org',
);
export const MAPS_LINK = withoutSlash(process.env.EXPO_PUBLIC_MAPS_LINK || 'https://www.google.com');
export const WAZE_LINK = withoutSlash(process.env.EXPO_PUBLIC_WAZE_LINK || 'https://waze.com');
/** Where films about the legends are looked for. */
export const VIDEOS_LINK = withoutSlash(process.env.EXPO_PUBLIC_VIDEOS_LINK || 'https://www.youtube.com');
/** The phone's own AR viewer, also as a page. */
export const SCENE_VIEWER_URL = withoutSlash(
  process.env.EXPO_PUBLIC_SCENE_VIEWER_URL || 'https://arvr.google.com',
);
/** Reads short texts aloud when the backend cannot. */
export const SPEECH_URL = withoutSlash(process.env.EXPO_PUBLIC_SPEECH_URL || 'https://translate.google.com');
/** Invented restaurants and hotels near every site. Without them there are only partners. */
export const EXAMPLES = process.env.EXPO_PUBLIC_EXAMPLES === '1';
/** Sample players, shortcuts and the page that plays every celebration. */
export const DEV_TOOLS = __DEV__ || process.env.EXPO_PUBLIC_DEV_TOOLS === '1';
