import { render } from '@testing-library/react-native';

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

it('runs one animation loop after the drawing context was replaced, and none after unmounting', async () => {
  jest.useFakeTimers();
  const update = jest.fn(() => true);
  const camera = { updateProjectionMatrix() {} };
  const { unmount } = await render(<Surface turntable={{ update, camera, scene: {} } as unknown as Stage} />);
  const gl = { drawingBufferWidth: 2, drawingBufferHeight: 2, endFrameEXP() {} };
  // Android removes the drawing context of a covered screen, and creates a new one later.
  mockOpenContext(gl);
  mockOpenContext(gl);
  jest.runOnlyPendingTimers();
  expect(update).toHaveBeenCalledTimes(1);
  await unmount();
  jest.runOnlyPendingTimers();
  expect(update).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
