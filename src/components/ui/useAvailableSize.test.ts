import { act, renderHook } from '@testing-library/react-native';

import { cdnImage } from '@/services/media';

import { useAvailableSize } from './useAvailableSize';

test('a picture that cannot load is replaced by its other sizes, and reports an error after the last', async () => {
  const path = 'assets/rila.webp';
  const source = cdnImage(path, 720);
  const onError = jest.fn();
  const { result } = await renderHook(() => useAvailableSize({ source, onError }));
  for (const other of [cdnImage(path), cdnImage(path, 320), cdnImage(path, 160)]) {
    await act(async () => result.current.fail());
    expect(result.current.source).toEqual({ uri: other.uri });
    expect(onError).not.toHaveBeenCalled();
  }
  for (let attempt = 0; attempt < 2; attempt += 1) {
    await act(async () => result.current.fail());
    expect(result.current.source).toBe(source);
    expect(onError).toHaveBeenCalledTimes(1);
  }
});
