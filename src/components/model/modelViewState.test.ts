import type { GestureResponderEvent } from 'react-native';

import { createModelTouchHandlers, createModelViewState } from './modelViewState';

const touch = (...fingers: [x: number, y: number][]) =>
  ({
    nativeEvent: { touches: fingers.map(([pageX, pageY]) => ({ pageX, pageY })) },
  }) as unknown as GestureResponderEvent;

function createHandlers() {
  const view = createModelViewState();
  const handlers = createModelTouchHandlers(view, {
    minZoom: 1.5,
    maxZoom: 10,
    shouldAutoRotate: () => true,
  });
  return { view, handlers };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('rotates with one finger, and tilts by 90 degrees at most', () => {
  const { view, handlers } = createHandlers();
  handlers.onResponderGrant(touch([10, 10]));
  handlers.onResponderMove(touch([300, 10]));
  expect(view.rotY).toBeCloseTo(2.32);
  handlers.onResponderMove(touch([300, 900]));
  expect(view.rotX).toBe(Math.PI / 2);
});

it('zooms with two fingers within its limits, starting when both touch the screen', () => {
  const { view, handlers } = createHandlers();
  handlers.onResponderGrant(touch([0, 0]));
  handlers.onResponderMove(touch([0, 0], [100, 0]));
  expect(view.zoom).toBe(4);
  handlers.onResponderMove(touch([0, 0], [200, 0]));
  expect(view.zoom).toBe(2);
  handlers.onResponderMove(touch([0, 0], [900, 0]));
  expect(view.zoom).toBe(1.5);
  handlers.onResponderMove(touch([0, 0], [1, 0]));
  expect(view.zoom).toBe(10);
});

it('stops rotating when touched, and resumes two seconds after the touch ends', () => {
  const { view, handlers } = createHandlers();
  handlers.onResponderGrant(touch([0, 0]));
  expect(view.autoRotate).toBe(false);
  handlers.onResponderRelease();
  jest.advanceTimersByTime(1999);
  expect(view.autoRotate).toBe(false);
  jest.advanceTimersByTime(1);
  expect(view.autoRotate).toBe(true);
});

it('does not resume rotating when touched again within two seconds', () => {
  const { view, handlers } = createHandlers();
  handlers.onResponderGrant(touch([0, 0]));
  handlers.onResponderRelease();
  jest.advanceTimersByTime(1000);
  handlers.onResponderGrant(touch([0, 0]));
  jest.advanceTimersByTime(5000);
  expect(view.autoRotate).toBe(false);
});

it('does not jump when one finger of a pinch is lifted first', () => {
  const { view, handlers } = createHandlers();
  handlers.onResponderGrant(touch([60, 300]));
  handlers.onResponderMove(touch([60, 300], [330, 420]));
  handlers.onResponderMove(touch([100, 300], [290, 420]));
  handlers.onResponderMove(touch([285, 420]));
  expect(view.rotY).toBe(0);
});
