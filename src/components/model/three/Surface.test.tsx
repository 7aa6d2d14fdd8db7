import { act, screen } from '@testing-library/react-native';
import { router, Stack } from 'expo-router';

import { openAt } from '@/testing/screens';

import type { Stage } from './stage';
import { Surface } from './Surface';

let mockOpenContext: (gl: object) => void;
jest.mock('expo-gl', () => ({
  GLView: ({ onContextCreate }: { onContextCreate: typeof mockOpenContext }) => {
    mockOpenContext = onContextCreate;
    return null;
  },
}));
jest.mock('three', () => ({
  WebGLRenderer: class {
    setSize() {}
    render() {}
    dispose() {}
  },
}));
jest.mock('./room', () => ({ furnish: () => ({ dispose() {} }) }));

const update = jest.fn(() => true);

beforeEach(() => {
  jest.useFakeTimers();
  update.mockClear();
  const turntable = { update, camera: { updateProjectionMatrix() {} }, scene: {} } as unknown as Stage;
  openAt('/home', { _layout: () => <Stack />, '(tabs)/home': () => <Surface turntable={turntable} /> });
});
afterEach(() => jest.useRealTimers());

const openContext = () =>
  mockOpenContext({ drawingBufferWidth: 2, drawingBufferHeight: 2, endFrameEXP() {} });
const nextFrame = () => act(() => jest.runOnlyPendingTimers());

it('updates once a frame after Android has replaced its drawing context, and never after unmounting', () => {
  openContext();
  openContext();
  nextFrame();
  expect(update).toHaveBeenCalledTimes(1);
  screen.unmount();
  nextFrame();
  expect(update).toHaveBeenCalledTimes(1);
});

it('stands still while another page covers it', () => {
  openContext();
  act(() => router.push('/terms'));
  nextFrame();
  expect(update).not.toHaveBeenCalled();
  act(() => router.back());
  nextFrame();
  expect(update).toHaveBeenCalledTimes(1);
});
