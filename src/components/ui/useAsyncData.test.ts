import { act, renderHook } from '@testing-library/react-native';

import { useAsyncData } from './useAsyncData';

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
