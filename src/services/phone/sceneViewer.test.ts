import { startActivityAsync } from 'expo-intent-launcher';
import { Linking } from 'react-native';

import { cdnUrl } from '@/services/media';
import { openInAR } from './sceneViewer';

jest.mock('expo-intent-launcher', () => ({ startActivityAsync: jest.fn(async () => undefined) }));
const start = jest.mocked(startActivityAsync);
const model = cdnUrl('assets/images/Nagradi/UNIQUE/tarnovska korona.glb');

it('hands over the very address of the model, and its name', async () => {
  await openInAR(model, 'Търновска корона & меч');
  const [action, { data, packageName } = {}] = start.mock.lastCall!;
  expect([action, packageName]).toEqual([
    'android.intent.action.VIEW',
    'com.google.android.googlequicksearchbox',
  ]);
  const { pathname, searchParams } = new URL(data!);
  expect(pathname).toBe('/scene-viewer/1.0');
  expect([...searchParams]).toEqual([
    ['file', model],
    ['mode', 'ar_preferred'],
    ['title', 'Търновска корона & меч'],
    ['resizable', 'true'],
  ]);
  expect(data).toContain('tarnovska%2520korona.glb%3Fv41&mode');
});

it('opens the page where the phone has no viewer, tries it twice, and then gives up', async () => {
  start.mockRejectedValue(new Error('no such app'));
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await openInAR(model, '');
  expect(new URL(open.mock.lastCall![0]).searchParams.get('title')).toBe('AR Модел');
  open.mockRejectedValue(new Error('no browser'));
  await expect(openInAR(model)).rejects.toThrow('no browser');
});
