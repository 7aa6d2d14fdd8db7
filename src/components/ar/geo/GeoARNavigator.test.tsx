import { act, render, screen } from '@testing-library/react-native';

import { GeoARNavigator } from './GeoARNavigator';

const mockEarth = {
  setGeospatialModeEnabled: jest.fn(),
  resolveGeospatialAnchor: async () => ({ success: false }),
  hostGeospatialAnchor: async () => ({ success: false }),
  getCameraGeospatialPose: async () => ({ pose: { latitude: 42, longitude: 25, heading: 0 } }),
};

jest.mock('@reactvision/react-viro', () => {
  const { createElement, useImperativeHandle } = require('react');
  const { View } = require('react-native');
  const createMockComponent = (testID: string) =>
    function MockComponent(props: { ref?: unknown }) {
      const forward = [0, 0, -1];
      useImperativeHandle(props.ref, () => ({ getCameraOrientationAsync: async () => ({ forward }) }));
      return createElement(View, { ...props, testID, ref: undefined });
    };
  const names = ['ARScene', 'AmbientLight', 'DirectionalLight', 'Node', '3DObject', 'Text'];
  return {
    ...Object.fromEntries(names.map((name) => [`Viro${name}`, createMockComponent(name)])),
    ViroTrackingStateConstants: { TRACKING_NORMAL: 3 },
    ViroARSceneNavigator: ({
      initialScene,
      viroAppProps,
    }: {
      initialScene: { scene: unknown };
      viroAppProps: object;
    }) => createElement(initialScene.scene, { sceneNavigator: { ...mockEarth, viroAppProps } }),
  };
});

const advanceTime = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const updateTracking = (state: number) =>
  act(async () => screen.getByTestId('ARScene').props.onTrackingUpdated(state));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const target = { latitude: 42.001, longitude: 25.001, modelUrl: 'zmej.glb', title: 'Змей' };

it('places the model at its position once tracking works', async () => {
  const ready = jest.fn();
  await render(<GeoARNavigator {...target} scale={[5, 5, 5]} onTrackingReady={ready} />);
  expect(screen.getByTestId('Text').props.text).toBe('Инициализация на AR...');
  await updateTracking(2);
  await updateTracking(3);
  await updateTracking(3);
  expect(ready).toHaveBeenCalledTimes(1);
  expect(screen.getByTestId('Text').props.text).toBe('Търсене на локация...');
  await advanceTime(3500);
  expect(screen.getByTestId('Node').props.position[0]).toBeCloseTo(82.73, 2);
  expect(screen.getByTestId('Text').props.position).toEqual([0, 6, 0]);
});

it('does not place the model after it was closed', async () => {
  mockEarth.setGeospatialModeEnabled.mockClear();
  const { unmount } = await render(<GeoARNavigator {...target} />);
  await updateTracking(3);
  await unmount();
  await advanceTime(5000);
  expect(mockEarth.setGeospatialModeEnabled).not.toHaveBeenCalled();
});
