import { mapScript, routeMapPage } from './routeMap';

const site = { latitude: 41.83739767331167, longitude: 23.489327168057464 };

/** Runs the page's script with a map that only notes what it is told. */
async function open({ route, position }: { route?: object; position?: [number, number] }) {
  const asked: string[] = [];
  const lines: unknown[] = [];
  const drawn = { addTo: () => undefined };
  const map = { setView: () => map, fitBounds: () => undefined };
  const L = {
    map: () => map,
    tileLayer: () => drawn,
    divIcon: () => drawn,
    marker: () => drawn,
    polyline: (points: unknown) => (lines.push(points), drawn),
    latLngBounds: () => ({ pad: () => undefined }),
  };
  const label = { textContent: '', style: { display: 'none' } };
  const answer = async (url: string) => {
    asked.push(url);
    if (!route) throw new Error('no network');
    return { json: async () => ({ routes: [route] }) };
  };
  const navigator = position && {
    geolocation: {
      getCurrentPosition: (found: (at: object) => void) =>
        found({ coords: { latitude: position[0], longitude: position[1] } }),
    },
  };
  const run = new Function('L', 'document', 'navigator', 'fetch', mapScript(site, 'мин'));
  run(L, { getElementById: () => label }, navigator ?? {}, answer);
  await new Promise(setImmediate);
  return { asked, lines, text: label.style.display === 'block' ? label.textContent : undefined };
}

test.each([
  [499, 200, '3 мин'],
  [499, 89, '1 мин'],
  [499, 90, '2 мин'],
  [500, 210, '1 km · 4 мин'],
  [12_300, 1020, '12 km · 17 мин'],
])('%d metres in %d seconds read %s', async (distance, duration, text) => {
  const geometry = { coordinates: [[23.3, 42.7]] };
  const page = await open({ position: [42.7, 23.3], route: { distance, duration, geometry } });
  expect(page.text).toBe(text);
  // Longitude comes first on the wire and last on the map.
  expect(page.asked[0]).toContain(
    '/route/v1/driving/23.3,42.7;23.489327168057464,41.83739767331167?overview=full&geometries=geojson',
  );
  expect(page.lines).toEqual([[[42.7, 23.3]]]);
});

test('without a network or a position the map shows the site alone', async () => {
  expect(await open({ position: [42.7, 23.3] })).toMatchObject({ lines: [], text: undefined });
  expect(await open({})).toMatchObject({ asked: [] });
});

test('the page brings its map library along', () => {
  const page = routeMapPage(site, 'мин');
  expect(page).toContain('leaflet-container');
  expect(page).not.toMatch(/<script[^>]+src=/);
});
