import * as Device from 'expo-speech';

import { getBackendClient } from '@/services/server/backend';
import { speak, stopSpeaking, useSpeech } from './speech';
import { splitText } from './splitText';
import { playRecording } from './recording';
import type { PlaybackListener } from './recording.types';

jest.mock('@/services/server/backend', () => ({ getBackendClient: jest.fn() }));
jest.mock('./recording', () => ({ playRecording: jest.fn() }));
jest.mock('expo-speech', () => ({
  speak: jest.fn(),
  stop: jest.fn(),
  getAvailableVoicesAsync: async () => [{ language: 'en-US' }, { language: 'bg-BG' }],
}));

const waitForSpeech = () => new Promise((resolve) => setTimeout(resolve, 5));
const speakingId = () => useSpeech.getState().speakingId;

type Playing = PlaybackListener & { uri: string; stopped: boolean };
let sounds: Playing[];
let answer: jest.Mock;
const isPaused = jest.fn(() => false);
let now = Date.now();

beforeEach(() => {
  stopSpeaking();
  jest.clearAllMocks();
  sounds = [];
  // The voices that failed in the previous test are tried again.
  now += 3_600_000;
  jest.spyOn(Date, 'now').mockImplementation(() => now);
  jest.mocked(playRecording).mockImplementation(async (source, listener) => {
    const sound = { ...listener, uri: (source as { uri: string }).uri, stopped: false };
    sounds.push(sound);
    return { play: jest.fn(), pause: jest.fn(), isPaused, stop: () => (sound.stopped = true) };
  });
  answer = jest.fn(async (_name, { body }) => ({ data: { audioContent: `mp3 of ${body.text}` } }));
  jest.mocked(getBackendClient).mockResolvedValue({ functions: { invoke: answer } } as never);
});

test('reads long texts in parts, and resets the speaking id after the last', async () => {
  void speak(`${'а'.repeat(4_000)}. ${'б'.repeat(4_000)}.`, 'story', 'ru');
  await waitForSpeech();
  expect(speakingId()).toBe('story');
  expect(sounds).toHaveLength(1);
  sounds[0]!.onEnd();
  await waitForSpeech();
  expect(sounds[1]!.uri).toMatch(/^data:audio\/mp3;base64,mp3 of б/);
  expect(answer.mock.calls[1][1].body.locale).toBe('ru');
  sounds[1]!.onEnd();
  await waitForSpeech();
  expect(speakingId()).toBeNull();
});

test('tries the voices of backend, web and device, each from the beginning of the text', async () => {
  answer.mockResolvedValue({ error: new Error('no network') });
  const reading = speak('Първо. Второ.', 'story');
  await waitForSpeech();
  expect(sounds[0]!.uri).toContain(`/translate_tts?ie=UTF-8&q=${encodeURIComponent('Първо. Второ.')}&tl=bg`);
  sounds[0]!.onFailure(new Error('no network'));
  await waitForSpeech();
  const [text, options] = jest.mocked(Device.speak).mock.calls[0]!;
  expect([text, options!.language]).toEqual(['Първо. Второ.', 'bg-BG']);
  options!.onError!(new Error('no voice'));
  await expect(reading).rejects.toThrow();
  expect(speakingId()).toBeNull();
});

test('begins with the voice that worked, until a voice that failed may work again', async () => {
  answer.mockResolvedValue({ error: new Error('no network') });
  void speak('Първо.', 'a');
  await waitForSpeech();
  sounds[0]!.onEnd();
  await waitForSpeech();
  void speak('Второ.', 'b');
  await waitForSpeech();
  expect(sounds).toHaveLength(2);
  expect(answer).toHaveBeenCalledTimes(1);
  now += 6 * 60_000;
  void speak('Трето.', 'c');
  await waitForSpeech();
  expect(answer).toHaveBeenCalledTimes(2);
});

test('reads with the voice of the phone as soon as the network has proved slow', async () => {
  jest.useFakeTimers({ now });
  answer.mockReturnValue(new Promise(() => undefined));
  void speak('Първо.', 'a');
  await jest.advanceTimersByTimeAsync(7_000);
  expect(Device.speak).toHaveBeenCalledTimes(1);
  void speak('Второ.', 'b');
  await jest.advanceTimersByTimeAsync(100);
  expect(Device.speak).toHaveBeenCalledTimes(2);
  expect(sounds).toHaveLength(0);
  jest.useRealTimers();
});

test.each([
  ['stops when a call pauses it', true],
  ['goes on with the next voice when the sound stalls', false],
])('%s', async (_title, paused) => {
  jest.useFakeTimers({ doNotFake: ['Date'] });
  isPaused.mockReturnValueOnce(paused);
  void speak('Първо.', 'a');
  await jest.advanceTimersByTimeAsync(0);
  sounds[0]!.onPosition({ at: 1, duration: 5 });
  await jest.advanceTimersByTimeAsync(7_000);
  jest.useRealTimers();
  expect(sounds).toHaveLength(paused ? 1 : 2);
  expect(speakingId()).toBe(paused ? null : 'a');
});

test('does not read with the voice of another language', async () => {
  answer.mockResolvedValue({ error: new Error('no network') });
  jest.mocked(playRecording).mockRejectedValue(new Error('no network'));
  await expect(speak('Μια φορά.', 'story', 'el')).rejects.toThrow();
  expect(Device.speak).not.toHaveBeenCalled();
});

test('loads the next text while it reads', async () => {
  void speak('Първо.', 'part', 'bg', 'Второ.');
  await waitForSpeech();
  expect(answer.mock.calls.map(([, { body }]) => body.text)).toEqual(['Първо.', 'Второ.']);
  sounds[0]!.onEnd();
  await waitForSpeech();
  void speak('Второ.', 'part');
  await waitForSpeech();
  expect(sounds[1]!.uri).toContain('mp3 of Второ.');
  expect(answer).toHaveBeenCalledTimes(2);
});

test('does not speak when it was stopped while the sound was loading', async () => {
  let arrive = (_: unknown) => {};
  answer.mockReturnValueOnce(new Promise((resolve) => (arrive = resolve)));
  void speak('Бавно.', 'a');
  await waitForSpeech();
  void speak('Бавно.', 'a');
  expect(speakingId()).toBeNull();
  arrive({ data: { audioContent: 'late' } });
  await waitForSpeech();
  expect(sounds).toHaveLength(0);
  expect(Device.speak).not.toHaveBeenCalled();
});

test('a second text replaces the first', async () => {
  void speak('Едно.', 'a');
  await waitForSpeech();
  void speak('Две.', 'b');
  await waitForSpeech();
  expect(sounds[0]!.stopped).toBe(true);
  expect(speakingId()).toBe('b');
  expect(sounds).toHaveLength(2);
});

test.each([
  ['Първо. Второ! Трето?', 190, ['Първо. Второ! Трето?']],
  ['Едно. Две. Три.', 12, ['Едно. Две.', 'Три.']],
  ['Без точка', 190, ['Без точка']],
  ['!!! Здравей.', 190, ['Здравей.']],
  ['Висок е 3.5 метра.', 190, ['Висок е 3.5 метра.']],
  ['аааа, бббб, вввв.', 10, ['аааа, бббб', 'вввв.']],
  ['аааа, 2,5 км, вввв.', 10, ['аааа', '2,5 км', 'вввв.']],
  ['аааа бббб вввв. Да.', 10, ['аааа бббб', 'вввв.', 'Да.']],
  ['абвгдежзийклм.', 10, ['абвгдежзий']],
  ['абвгдежзи🏰🏰', 10, ['абвгдежзи']],
  ['', 190, []],
])('splits %j into parts of at most %i characters', (text, limit, parts) => {
  expect(splitText(text, limit)).toEqual(parts);
});
