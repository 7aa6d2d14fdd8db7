import { Linking } from 'react-native';

import { cdnUrl } from '@/services/media';
import { openInAR } from './sceneViewer';

const mockOpen = jest.fn(async (_address: string) => undefined);
jest.mock('expo', () => ({ requireNativeModule: () => ({ open: mockOpen }) }));
const model = cdnUrl('assets/images/Nagradi/UNIQUE/tarnovska korona.glb');

it('passes the URL and the name of the model to the AR viewer', async () => {
  await openInAR(model, 'Търновска корона & меч');
  const [address, rest] = mockOpen.mock.lastCall![0].split('#');
  expect(rest).toBe(
    'Intent;scheme=https;package=com.google.android.googlequicksearchbox;action=android.intent.action.VIEW;end;',
  );
  const { pathname, searchParams } = new URL(address!.replace('intent:', 'https:'));
  expect(pathname).toBe('/scene-viewer/1.0');
  expect([...searchParams]).toEqual([
    ['file', model],
    ['mode', 'ar_preferred'],
    ['title', 'Търновска корона & меч'],
    ['resizable', 'true'],
  ]);
  expect(address).toContain('tarnovska%2520korona.glb%3Fv41&mode');
});

it('opens the web page when the phone has no AR viewer, and rejects when that fails too', async () => {
  mockOpen.mockRejectedValue(new Error('no such app'));
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await openInAR(model, '');
  expect(new URL(open.mock.lastCall![0]).searchParams.get('title')).toBe('AR Модел');
  open.mockRejectedValue(new Error('no browser'));
  await expect(openInAR(model)).rejects.toThrow('no browser');
});
