import { act, renderHook } from '@testing-library/react-native';

import { readText, remove } from '@/services/storage';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';

import { useVictory } from './useVictory';

let mockIsFocused = true;
jest.mock('expo-router', () => ({ useIsFocused: () => mockIsFocused }));

const KEY = 'victory_all_nto_seen';
const visit = (count: number) =>
  act(async () =>
    useNTOVisitStore.setState({ visitedIds: new Set(Array.from({ length: count }, (_, i) => i + 1)) }),
  );
const home = () => renderHook(useVictory).result;

beforeEach(async () => {
  mockIsFocused = true;
  await remove([KEY]);
  await visit(218);
});

it('opens with the last visit, and never again on this phone', async () => {
  const first = home();
  expect(first.current.isShown).toBe(false);
  await visit(219);
  expect(first.current.isShown).toBe(true);
  expect(await readText(KEY)).toBe('1');
  await act(async () => first.current.close());
  await visit(0);
  await visit(219);
  expect(first.current.isShown).toBe(false);
});

it('is not for those who had seen everything before the page opened', async () => {
  await visit(219);
  const page = home();
  await visit(219);
  expect(page.current.isShown).toBe(false);
});

it('waits until the traveller is back, also on a page that was built anew', async () => {
  mockIsFocused = false;
  const page = renderHook(useVictory);
  await visit(219);
  expect(page.result.current.isShown).toBe(false);
  expect(await readText(KEY)).toBeNull();
  page.unmount();
  mockIsFocused = true;
  expect(home().current.isShown).toBe(true);
  expect(await readText(KEY)).toBe('1');
  expect(home().current.isShown).toBe(false);
});
