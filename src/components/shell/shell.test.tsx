import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { isConnected, watchNetwork } from '@/services/phone/network';
import { coverScreen } from '@/components/reveal/celebrate';
import { appAlert } from '@/stores/useAlertStore';

import { AppAlert } from './AppAlert';
import { ErrorBoundary } from './ErrorBoundary';
import { OfflineBanner } from './OfflineBanner';

jest.mock('@/services/phone/network', () => ({
  isConnected: jest.fn(async () => true),
  watchNetwork: jest.fn(() => () => undefined),
}));

describe('AppAlert', () => {
  const press = (text: string) => fireEvent.press(screen.getByText(text));

  it('closes before it calls the chosen button, so that the button can open another alert', () => {
    render(<AppAlert />);
    const done = jest.fn();
    act(() =>
      appAlert('Изтриване?', '', [
        { text: 'Не', style: 'cancel' },
        {
          text: 'Да',
          style: 'destructive',
          onPress: () => appAlert('Наистина?', '', [{ text: 'Да!', onPress: done }]),
        },
      ]),
    );
    press('Да');
    expect(screen.queryByText('Изтриване?')).toBeNull();
    press('Да!');
    expect(done).toHaveBeenCalledTimes(1);
    expect(screen.queryByTestId('app-alert')).toBeNull();
  });

  it('has an OK button by default, and drops the alert that it replaces', () => {
    render(<AppAlert />);
    const onReplacedPress = jest.fn();
    act(() => appAlert('Първо', '', [{ text: 'Виж', onPress: onReplacedPress }]));
    act(() => appAlert('Второ', 'Съобщение'));
    expect(screen.queryByText('Виж')).toBeNull();
    press('OK');
    expect(onReplacedPress).not.toHaveBeenCalled();
  });
});

test('a screen that throws can be retried, and leaves the alert and the offline banner working', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  jest.mocked(isConnected).mockResolvedValueOnce(false);
  let isBroken = true;
  const Screen = () => {
    if (isBroken) throw new Error('Render error');
    return <Text>Екран</Text>;
  };
  render(
    <>
      <OfflineBanner />
      <ErrorBoundary>
        <Screen />
      </ErrorBoundary>
      <AppAlert />
    </>,
  );
  expect(screen.getByText('Нещо се обърка')).toBeTruthy();
  expect(await screen.findByText('Няма интернет връзка')).toBeTruthy();
  act(() => appAlert('Още съм тук', ''));
  expect(screen.getByText('Още съм тук')).toBeTruthy();

  isBroken = false;
  fireEvent.press(screen.getByText('Опитай отново'));
  expect(screen.getByText('Екран')).toBeTruthy();
});

test('the offline banner follows the network at once, and leaves the screen to a celebration', async () => {
  jest.mocked(isConnected).mockResolvedValueOnce(false);
  render(<OfflineBanner />);
  expect(await screen.findByTestId('offline')).toBeTruthy();
  let uncover = () => {};
  act(() => void (uncover = coverScreen()));
  expect(screen.queryByTestId('offline')).toBeNull();
  act(uncover);
  expect(screen.getByTestId('offline')).toBeTruthy();

  const reportChange = jest.mocked(watchNetwork).mock.lastCall![0];
  await act(async () => reportChange());
  expect(screen.queryByTestId('offline')).toBeNull();
});
