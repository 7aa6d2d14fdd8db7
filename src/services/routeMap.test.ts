import { createMapScript, createRouteMapPage } from './routeMap';

const site = { latitude: 41.83739767331167, longitude: 23.489327168057464 };

/** Runs the script of the page with a mock of the map library. */
async function runMapScript({ route, position }: { route?: object; position?: [number, number] }) {
  const requestedUrls: string[] = [];
  const lines: unknown[] = [];
  const layer = { addTo: () => undefined };
  const map = { setView: () => map, fitBounds: () => undefined };
  const L = {
    map: () => map,
    tileLayer: () => layer,
    divIcon: () => layer,
    marker: () => layer,
    polyline: (points: unknown) => (lines.push(points), layer),
    latLngBounds: () => ({ pad: () => undefined }),
  };
  const label = { textContent: '', style: { display: 'none' } };
  const mockFetch = async (url: string) => {
    requestedUrls.push(url);
    if (!route) throw new Error('no network');
    return { json: async () => ({ routes: [route] }) };
  };
  const navigator = position && {
    geolocation: {
      getCurrentPosition: (found: (at: object) => void) =>
        found({ coords: { latitude: position[0], longitude: position[1] } }),
    },
  };
  const run = new Function('L', 'document', 'navigator', 'fetch', createMapScript(site, 'мин'));
  run(L, { getElementById: () => label }, navigator ?? {}, mockFetch);
  await new Promise(setImmediate);
  return { requestedUrls, lines, text: label.style.display === 'block' ? label.textContent : undefined };
}

test.each([
  [499, 200, '3 мин'],
  [499, 89, '1 мин'],
  [499, 90, '2 мин'],
  [500, 210, '1 km · 4 мин'],
  [12_300, 1020, '12 km · 17 мин'],
])('shows %d metres and %d seconds as "%s"', async (distance, duration, text) => {
  const geometry = { coordinates: [[23.3, 42.7]] };
  const page = await runMapScript({ position: [42.7, 23.3], route: { distance, duration, geometry } });
  expect(page.text).toBe(text);
  // The routing service expects longitude first, the map expects latitude first.
  expect(page.requestedUrls[0]).toContain(
    '/route/v1/driving/23.3,42.7;23.489327168057464,41.83739767331167?overview=full&geometries=geojson',
  );
  expect(page.lines).toEqual([[[42.7, 23.3]]]);
});

test('shows only the site without a network or a position', async () => {
  expect(await runMapScript({ position: [42.7, 23.3] })).toMatchObject({ lines: [], text: undefined });
  expect(await runMapScript({})).toMatchObject({ requestedUrls: [] });
});

test('the page includes its map library', () => {
  const page = createRouteMapPage(site, 'мин');
  expect(page).toContain('leaflet-container');
  expect(page).not.toMatch(/<script[^>]+src=/);
});
