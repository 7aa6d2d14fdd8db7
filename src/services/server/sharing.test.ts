import { shareVisitToFacebook } from './sharing';

let mockToken: string | undefined;
jest.mock('./backend', () => ({
  backend: async () => ({
    auth: { getSession: async () => ({ data: { session: mockToken ? { access_token: mockToken } : null } }) },
  }),
}));

const post = { userName: 'Ана', siteName: 'Царевец', siteId: 25, totalVisits: 3 };
const answer = (status: number, body: string) =>
  jest.spyOn(global, 'fetch').mockResolvedValue(new Response(body, { status }));

it.each([
  [200, '{"success":true}', undefined],
  [200, '{"success":false,"error":"Опитай утре."}', 'Опитай утре.'],
  [500, '{"success":false,"error":"Something went wrong"}', ''],
  [401, '{"success":false,"error":"Влез."}', 'Трябва да сте влезли в профила си.'],
  [502, `<html>${'x'.repeat(300)}`, `Сървърна грешка (502): <html>${'x'.repeat(194)}`],
  [200, '', 'Сървърна грешка (200): '],
  [200, 'null', 'Грешка при споделяне.'],
])('tells what an answer %i %s means', async (status, body, error) => {
  answer(status, body);
  expect(await shareVisitToFacebook(post)).toEqual(
    error === undefined ? { success: true } : { success: false, error },
  );
});

it('leaves the words to the button when there is no network', async () => {
  jest.spyOn(global, 'fetch').mockRejectedValue(new Error('Network request failed'));
  expect(await shareVisitToFacebook(post)).toEqual({ success: false, error: '' });
});

it.each([
  ['a guest', undefined, 'Bearer local-public-key'],
  ['a player', 'secret', 'Bearer secret'],
])('sends the post of %s as it is', async (_, session, authorization) => {
  mockToken = session;
  const fetch = answer(200, '{"success":true}');
  await shareVisitToFacebook(post);
  const [address, request] = fetch.mock.lastCall!;
  expect(address).toMatch(/\/functions\/v1\/fb-share$/);
  expect(request!.headers).toMatchObject({ apikey: 'local-public-key', Authorization: authorization });
  expect(JSON.parse(request!.body as string)).toEqual(post);
});
