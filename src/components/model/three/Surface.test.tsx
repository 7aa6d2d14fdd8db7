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

it('moves at the same speed after its page was covered by another, and not at all when it is gone', async () => {
  jest.useFakeTimers();
  const advance = jest.fn(() => true);
  const camera = { updateProjectionMatrix() {} };
  const { unmount } = await render(<Surface stage={{ advance, camera, scene: {} } as unknown as Stage} />);
  const gl = { drawingBufferWidth: 2, drawingBufferHeight: 2, endFrameEXP() {} };
  // Android takes the drawing context away from a covered page, and gives it a new one later.
  mockOpenContext(gl);
  mockOpenContext(gl);
  jest.runOnlyPendingTimers();
  expect(advance).toHaveBeenCalledTimes(1);
  await unmount();
  jest.runOnlyPendingTimers();
  expect(advance).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
