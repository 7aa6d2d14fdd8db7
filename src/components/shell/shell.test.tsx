import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { isConnected } from '@/services/phone/network';
import { appAlert } from '@/stores/useAlertStore';

import { AppAlert } from './AppAlert';
import { ErrorBoundary } from './ErrorBoundary';
import { OfflineBanner } from './OfflineBanner';

jest.mock('@/services/phone/network', () => ({ isConnected: jest.fn(async () => true) }));

describe('the alert', () => {
  const press = (text: string) => fireEvent.press(screen.getByText(text));

  it('closes before it does what was chosen, so that one question can lead to the next', () => {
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

  it('says OK when nothing else was asked, and forgets the question that it takes the place of', () => {
    render(<AppAlert />);
    const lost = jest.fn();
    act(() => appAlert('Първо', '', [{ text: 'Виж', onPress: lost }]));
    act(() => appAlert('Второ', 'Съобщение'));
    expect(screen.queryByText('Виж')).toBeNull();
    press('OK');
    expect(lost).not.toHaveBeenCalled();
  });
});

test('a screen that cannot be drawn leaves the alert and the banner working, and can be tried again', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  jest.mocked(isConnected).mockResolvedValueOnce(false);
  let broken = true;
  const Screen = () => {
    if (broken) throw new Error('no drawing');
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

  broken = false;
  fireEvent.press(screen.getByText('Опитай отново'));
  expect(screen.getByText('Екран')).toBeTruthy();
});
