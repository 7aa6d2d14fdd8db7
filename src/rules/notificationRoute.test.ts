import { getNotificationRoute } from './notificationRoute';

test.each([
  [{ type: 'nto', id: 64 }, '/nto/64'],
  [{ type: 'nto', id: '../shop?x=1' }, '/nto/..%2Fshop%3Fx%3D1'],
  [{ type: 'hero', slug: 'levski' }, '/hero/levski'],
  [{ type: 'route', id: 'levski-path' }, '/route/levski-path'],
  [{ type: 'mission' }, '/(tabs)/missions'],
  [{ type: 'badge' }, '/(tabs)/badges'],
  [{ type: 'myth' }, '/(tabs)/myths'],
  [{ type: 'chat' }, '/(tabs)/chat'],
  [{ type: 'shop' }, '/points-shop'],
  [{ type: 'map' }, '/(tabs)/map'],
  [{ type: 'constructor' }, '/(tabs)/home'],
  // Without a type or an id, a tap opens no page.
  [{ type: 'nto' }, null],
  [{ type: 'hero', slug: '', id: 64 }, null],
  [{ id: 64 }, null],
  [null, null],
])('%j leads to %s', (data, route) => expect(getNotificationRoute(data)).toBe(route));
