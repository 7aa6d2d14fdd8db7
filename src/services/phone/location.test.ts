import { locationAllowed } from './location';

const mockSaid: string[] = [];
jest.mock('expo-location', () => ({
  getForegroundPermissionsAsync: async () => (mockSaid.push('looked'), { status: 'denied' }),
  requestForegroundPermissionsAsync: async () => (mockSaid.push('asked'), { status: 'denied' }),
}));

test('pages ask for the position once between them, and a check-in asks again', async () => {
  for (const ask of [false, 'once', 'once', true, 'once'] as const) await locationAllowed({ ask });
  expect(mockSaid).toEqual(['looked', 'asked', 'looked', 'asked', 'looked']);
});
