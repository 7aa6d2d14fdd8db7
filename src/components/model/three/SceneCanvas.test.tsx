import { act, screen } from '@testing-library/react-native';
import { router, Stack } from 'expo-router';

import { renderAppAt } from '@/testing/renderAppAt';

import type { TurntableScene } from './turntableScene';
import { SceneCanvas } from './SceneCanvas';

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
jest.mock('./environmentMap', () => ({ createEnvironmentMap: () => ({ dispose() {} }) }));

const update = jest.fn(() => true);

beforeEach(() => {
  jest.useFakeTimers();
  update.mockClear();
  const turntable = {
    update,
    camera: { updateProjectionMatrix() {} },
    scene: {},
  } as unknown as TurntableScene;
  renderAppAt('/home', {
    _layout: () => <Stack />,
    '(tabs)/home': () => <SceneCanvas turntable={turntable} />,
  });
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
