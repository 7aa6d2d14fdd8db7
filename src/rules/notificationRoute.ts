import { getOwnEntry } from '@/data/getOwnEntry';

type Payload = Readonly<Record<string, unknown>>;

/** A detail page, such as /hero/levski. Null without an id. */
const detailRoute =
  (folder: string, idField: string) =>
  (payload: Payload): string | null => {
    const value = payload[idField];
    const isId = typeof value === 'number' || (typeof value === 'string' && value !== '');
    return isId ? `/${folder}/${encodeURIComponent(value)}` : null;
  };

const ROUTES: Readonly<Record<string, (payload: Payload) => string | null>> = {
  nto: detailRoute('nto', 'id'),
  hero: detailRoute('hero', 'slug'),
  route: detailRoute('route', 'id'),
  mission: () => '/(tabs)/missions',
  badge: () => '/(tabs)/badges',
  myth: () => '/(tabs)/myths',
  chat: () => '/(tabs)/chat',
  shop: () => '/points-shop',
  map: () => '/(tabs)/map',
};

/** The page that a tap on a push notification opens. Null when its data names no page. */
export function getNotificationRoute(data: unknown): string | null {
  const payload = Object(data) as Payload;
  if (typeof payload.type !== 'string' || !payload.type) return null;
  const route = getOwnEntry(ROUTES, payload.type);
  return route ? route(payload) : '/(tabs)/home';
}
