import { checkLocationPermission } from './location';

const mockCalls: string[] = [];
jest.mock('expo-location', () => ({
  getForegroundPermissionsAsync: async () => (mockCalls.push('looked'), { status: 'denied' }),
  requestForegroundPermissionsAsync: async () => (mockCalls.push('asked'), { status: 'denied' }),
}));

test('screens ask for permission once in total, and a check-in asks again', async () => {
  for (const ask of [false, 'once', 'once', true, 'once'] as const) await checkLocationPermission({ ask });
  expect(mockCalls).toEqual(['looked', 'asked', 'looked', 'asked', 'looked']);
});
