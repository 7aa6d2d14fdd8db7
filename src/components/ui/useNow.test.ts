import { act, renderHook } from '@testing-library/react-native';

import { useToday } from './useNow';

test('knows of a new day when the app stays open over midnight', () => {
  jest.useFakeTimers({ now: new Date(2027, 2, 2, 23, 50) });
  const { result } = renderHook(useToday);
  act(() => jest.advanceTimersByTime(5 * 60_000));
  expect(result.current).toBe('Tue Mar 02 2027');
  act(() => jest.advanceTimersByTime(6 * 60_000));
  expect(result.current).toBe('Wed Mar 03 2027');
  jest.useRealTimers();
});
