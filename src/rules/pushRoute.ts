import { entry } from '@/data/entry';

const one =
  (folder: string, field: string) =>
  (payload: Readonly<Record<string, unknown>>): string | null => {
    const value = payload[field];
    const known = typeof value === 'number' || (typeof value === 'string' && value !== '');
    return known ? `/${folder}/${encodeURIComponent(value)}` : null;
  };

const routes: Readonly<Record<string, (payload: Readonly<Record<string, unknown>>) => string | null>> = {
  nto: one('nto', 'id'),
  hero: one('hero', 'slug'),
  route: one('route', 'id'),
  mission: () => '/(tabs)/missions',
  badge: () => '/(tabs)/badges',
  myth: () => '/(tabs)/myths',
  chat: () => '/(tabs)/chat',
  shop: () => '/points-shop',
  map: () => '/(tabs)/map',
};

/** Where a tap on a notification leads, by the data that the backend put into it. Null: nowhere. */
export function pushRoute(data: unknown): string | null {
  const payload = Object(data) as Readonly<Record<string, unknown>>;
  if (typeof payload.type !== 'string' || !payload.type) return null;
  const route = entry(routes, payload.type);
  return route ? route(payload) : '/(tabs)/home';
}
