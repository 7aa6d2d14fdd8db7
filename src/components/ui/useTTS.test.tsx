import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { router } from 'expo-router';
import { Text } from 'react-native';

import { getBackendClient } from '@/services/server/backend';
import { playRecording } from '@/services/sound/recording';
import { renderAppAt } from '@/testing/renderAppAt';

import { useTTS } from './useTTS';

jest.mock('@/services/server/backend', () => ({ getBackendClient: jest.fn() }));
jest.mock('@/services/sound/recording', () => ({ playRecording: jest.fn() }));

function Story({ name }: { name: string }) {
  const { speak, speakingId } = useTTS();
  return (
    <Text testID={name} onPress={() => void speak('Имало едно време.', 'story')}>
      {speakingId ?? 'quiet'}
    </Text>
  );
}

test('shows the reading only on its own page, and stops it when another page opens', async () => {
  const stop = jest.fn();
  jest.mocked(playRecording).mockResolvedValue({
    play: jest.fn(),
    pause: jest.fn(),
    isPaused: () => false,
    stop,
  });
  const invoke = async () => ({ data: { audioContent: 'mp3' } });
  jest.mocked(getBackendClient).mockResolvedValue({ functions: { invoke } } as never);
  const Two = () => (
    <>
      <Story name="first" />
      <Story name="second" />
    </>
  );
  renderAppAt('/stories', { stories: Two });
  fireEvent.press(screen.getByTestId('first'));
  await waitFor(() => expect(playRecording).toHaveBeenCalled());
  expect(screen.getByTestId('first')).toHaveTextContent('story');
  expect(screen.getByTestId('second')).toHaveTextContent('quiet');

  act(() => router.push('/terms'));
  await waitFor(() => expect(stop).toHaveBeenCalled());
  act(() => router.back());
  expect(await screen.findByTestId('first')).toHaveTextContent('quiet');
});
