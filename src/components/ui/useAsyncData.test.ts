import { act, renderHook } from '@testing-library/react-native';

import { isConnected, watchNetwork } from '@/services/phone/network';

import { useAsyncData } from './useAsyncData';

jest.mock('@/services/phone/network', () => ({
  isConnected: jest.fn(),
  watchNetwork: jest.fn(() => jest.fn()),
}));

test('ignores the result for an earlier key that arrives late', async () => {
  const answers: Record<string, (value: string) => void> = {};
  const load = (site: string) => new Promise<string>((resolve) => (answers[site] = resolve));
  const { result, rerender } = renderHook((site: string) => useAsyncData(load, site), {
    initialProps: 'Рила',
  });
  rerender('Пирин');
  await act(async () => answers['Пирин']!('Вихрен'));
  await act(async () => answers['Рила']!('Мусала'));
  expect(result.current).toMatchObject({ value: 'Вихрен', isLoading: false });
});

test('loads what is missing when the network is back, but not again and again from a server that fails', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const load = jest.fn<Promise<string>, []>().mockRejectedValue(new Error('no answer'));
  const report = async (isOnline: boolean) => {
    jest.mocked(isConnected).mockResolvedValue(isOnline);
    await act(async () => jest.mocked(watchNetwork).mock.lastCall![0]());
  };
  jest.mocked(isConnected).mockResolvedValue(true);
  const { result } = renderHook(() => useAsyncData(load));
  await act(async () => undefined);
  await report(true);
  expect(load).toHaveBeenCalledTimes(1);
  await report(false);
  load.mockResolvedValue('Вихрен');
  await report(true);
  expect(result.current).toMatchObject({ value: 'Вихрен', hasFailed: false });
  await report(false);
  await report(true);
  expect(load).toHaveBeenCalledTimes(2);

  load.mockRejectedValueOnce(new Error('no answer'));
  await act(async () => result.current.retry());
  expect(result.current).toMatchObject({ value: 'Вихрен', hasFailed: true });
  load.mockResolvedValue('Мусала');
  await report(false);
  await report(true);
  expect(result.current).toMatchObject({ value: 'Мусала', hasFailed: false });
});
