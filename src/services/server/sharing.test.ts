import { shareVisitToFacebook } from './sharing';

let mockToken: string | undefined;
jest.mock('./backend', () => ({
  getBackendClient: async () => ({
    auth: { getSession: async () => ({ data: { session: mockToken ? { access_token: mockToken } : null } }) },
  }),
}));

const post = { userName: 'Ана', siteName: 'Царевец', siteId: 25, totalVisits: 3 };
const mockResponse = (status: number, body: string) =>
  jest.spyOn(global, 'fetch').mockResolvedValue(new Response(body, { status }));

it.each([
  [200, '{"success":true}', undefined],
  [200, '{"success":false,"error":"Опитай утре."}', 'Опитай утре.'],
  [500, '{"success":false,"error":"Something went wrong"}', ''],
  [401, '{"success":false,"error":"Влез."}', 'Трябва да сте влезли в профила си.'],
  [502, `<html>${'x'.repeat(300)}`, `Сървърна грешка (502): <html>${'x'.repeat(194)}`],
  [200, '', 'Сървърна грешка (200): '],
  [200, 'null', 'Грешка при споделяне.'],
])('converts the response %i %s into a result', async (status, body, error) => {
  mockResponse(status, body);
  expect(await shareVisitToFacebook(post)).toEqual(
    error === undefined ? { success: true } : { success: false, error },
  );
});

it('returns an empty error without a network, so that the button shows its own message', async () => {
  jest.spyOn(global, 'fetch').mockRejectedValue(new Error('Network request failed'));
  expect(await shareVisitToFacebook(post)).toEqual({ success: false, error: '' });
});

it.each([
  ['a guest', undefined, 'Bearer local-public-key'],
  ['a player', 'secret', 'Bearer secret'],
])('sends the post of %s', async (_, session, authorization) => {
  mockToken = session;
  const fetch = mockResponse(200, '{"success":true}');
  await shareVisitToFacebook(post);
  const [address, request] = fetch.mock.lastCall!;
  expect(address).toMatch(/\/functions\/v1\/fb-share$/);
  expect(request!.headers).toMatchObject({ apikey: 'local-public-key', Authorization: authorization });
  expect(JSON.parse(request!.body as string)).toEqual(post);
});
