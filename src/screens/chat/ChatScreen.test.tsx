import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import type { Position } from '@/rules/distance';
import { sendChatMessage } from '@/services/server/chat';
import { currentPosition } from '@/services/phone/location';
import { useAuthStore } from '@/stores/useAuthStore';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';
import { renderAppAt } from '@/testing/renderAppAt';

import { ChatScreen } from './ChatScreen';

jest.mock('@/services/server/chat', () => ({ sendChatMessage: jest.fn() }));
jest.mock('@/services/sound/recording', () => ({ playRecording: jest.fn() }));
jest.mock('@/services/phone/location', () => ({
  checkLocationPermission: async () => true,
  currentPosition: jest.fn(),
}));

const TARNOVO: Position = { latitude: 43.0812, longitude: 25.6485 };

const ask = (text: string) => {
  fireEvent.changeText(screen.getByTestId('chat-input'), text);
  fireEvent.press(screen.getByTestId('chat-send'));
};
const open = (address = '/chat') => renderAppAt(address, { '(tabs)/chat/index': ChatScreen });

/** Something that comes when the test says so. */
function later<T>() {
  let arrive = (_: T) => {};
  const promise = new Promise<T>((resolve) => (arrive = resolve));
  return { promise, arrive: (value: T) => act(async () => arrive(value)) };
}

beforeEach(() => {
  useAuthStore.setState({ isAuthenticated: true });
  jest.mocked(currentPosition).mockRejectedValue(new Error('no position'));
  jest.mocked(sendChatMessage).mockReset().mockRejectedValue(new Error('no network'));
});

test('a position that comes late greets who has said nothing yet, and interrupts nobody', async () => {
  const first = later<Position>();
  jest.mocked(currentPosition).mockReturnValueOnce(first.promise);
  open();
  expect(await screen.findByText(/личен навигатор/)).toBeTruthy();
  await first.arrive(TARNOVO);
  expect(await screen.findByText(/Днес имаш избор/)).toBeTruthy();
  screen.unmount();

  const second = later<Position>();
  jest.mocked(currentPosition).mockReturnValueOnce(second.promise);
  open();
  ask('Какво има наблизо?');
  await second.arrive(TARNOVO);
  expect(await screen.findByText(/Включи GPS/)).toBeTruthy();
  expect(screen.getByText(/личен навигатор/)).toBeTruthy();
  expect(screen.getByText(/Локацията е активна/)).toBeTruthy();
});

test('who types on while an answer is awaited keeps the words, and is answered in turn', async () => {
  const answer = later<string>();
  jest.mocked(sendChatMessage).mockReturnValueOnce(answer.promise);
  open('/chat?hero=levski');
  ask('Страх ли те беше?');
  await waitFor(() => expect(sendChatMessage).toHaveBeenCalled());
  ask('А майка ти?');
  expect(screen.getByTestId('chat-input').props.value).toBe('А майка ти?');
  expect(sendChatMessage).toHaveBeenCalledTimes(1);

  await answer.arrive('Страхът вървеше с мен.');
  expect(screen.getByText('Страхът вървеше с мен.')).toBeTruthy();
  fireEvent.press(screen.getByTestId('chat-send'));
  await waitFor(() => expect(sendChatMessage).toHaveBeenCalledTimes(2));
  const [turns] = jest.mocked(sendChatMessage).mock.calls[1]!;
  expect(turns.map(({ role }) => role)).toEqual(['assistant', 'user', 'assistant', 'user']);
  expect(await screen.findByText(/Здравей, пътешественик! Аз съм Васил Левски\./)).toBeTruthy();
});

test('a hero sends to 112 who calls for help, without waiting for the server', async () => {
  open('/chat?hero=levski');
  ask('Помощ, баща ми падна и не мърда');
  expect(await screen.findByText(/^🆘[^]*112/)).toBeTruthy();
  expect(sendChatMessage).not.toHaveBeenCalled();
});

test('the bonus of the day is paid once, however often one presses', async () => {
  const claimDailyBonus = jest.fn(async () => 50);
  useNTOVisitStore.setState({
    claimDailyBonus,
    getDailyChallenge: () => ({
      date: '',
      visitsToday: 2,
      target: 2,
      claimed: claimDailyBonus.mock.calls.length > 0,
      bonusXP: 50,
    }),
  });
  open();
  const chip = await screen.findByTestId('chip-daily-claim');
  fireEvent.press(chip);
  fireEvent.press(chip);
  expect(await screen.findByText(/Бонус от 50 XP е взет/)).toBeTruthy();
  expect(claimDailyBonus).toHaveBeenCalledTimes(1);
  expect(screen.queryByTestId('chip-progress')).toBeNull();
});

test('a guest is invited to sign in', () => {
  useAuthStore.setState({ isAuthenticated: false });
  open();
  expect(screen.getByTestId('guest-prompt')).toBeTruthy();
});
