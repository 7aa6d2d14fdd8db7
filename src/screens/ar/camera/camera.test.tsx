import { act, render, screen } from '@testing-library/react-native';

import { bg } from '@/translations/ui/bg';

import { ARMonumentScreen } from './ARMonumentScreen';
import { ARViewerScreen } from './ARViewerScreen';
import { resolveModel, resolveName } from './arModels';

let mockParams: Record<string, string> = {};
let mockPermission: object | null = null;
jest.mock('expo-router', () => ({ useLocalSearchParams: () => mockParams, router: {} }));
jest.mock('expo-camera', () => {
  const { View } = require('react-native');
  const CameraView = Object.assign((props: object) => <View testID="camera" {...props} />, {
    isAvailableAsync: async () => true,
  });
  return { CameraView, useCameraPermissions: () => [mockPermission, jest.fn()] };
});
jest.mock('@/components/ar/ARModelView', () => ({ ARModelView: () => null }));
jest.mock('@/components/model/GLBViewer', () => ({ GLBViewer: () => null }));
jest.mock('@/services/sound/backgroundSound', () => ({
  startBackgroundSound: () => new Promise(() => undefined),
}));

const allowed = { granted: true, status: 'granted', canAskAgain: true };
const asked = { granted: false, status: 'undetermined', canAskAgain: true };
const refused = { granted: false, status: 'denied', canAskAgain: false };

async function open(
  Screen: () => React.ReactNode,
  params: Record<string, string>,
  permission: object | null,
) {
  mockParams = params;
  mockPermission = permission;
  await render(<Screen />);
  await act(async () => undefined);
}

it.each([
  ['oborishte-scene', 'gold', 'low/oborishte-scena.glb', 'Събранието на Оборище'],
  ['batak-scene', 'gold', 'batak-scene.gltf', 'Артефакт'],
  ['talasam', 'purple', 'bolyarin-carevets.glb', 'Таласъм'],
  ['salzata-na-rila', 'monument', 'UNIQUE/salzata-na-rila.glb', 'Сълзата на Рила'],
  ['nav', 'purple', 'myths/nav.glb', 'Нав'],
  ['zmey', 'gold', undefined, 'Артефакт'],
])('finds the model and the name of %s in the %s theme', (slug, theme, model, name) => {
  const uri = resolveModel(slug, theme);
  expect(uri?.includes(`/${model}?`)).toBe(model ? true : undefined);
  expect(resolveName(slug, theme, bg.ar)).toBe(name);
  expect(resolveName(slug, theme, bg.ar, 'Друго')).toBe('Друго');
});

it('shows the same creature model as the gallery', () => {
  expect(resolveModel('talasam', 'purple', true)).toContain('/talasam.glb?');
});

it('has a text each for a camera that was not asked for, one that was refused, and a missing model', async () => {
  await open(ARViewerScreen, { slug: 'oborishte-scene' }, asked);
  expect(screen.getByText('Разреши камерата')).toBeTruthy();
  await open(ARViewerScreen, { slug: 'oborishte-scene' }, refused);
  expect(screen.getByText(bg.ar.cameraRefused)).toBeTruthy();
  await open(ARViewerScreen, {}, allowed);
  expect(screen.getByText('Няма 3D модел')).toBeTruthy();
});

it('shows the size of a monument, and asks to point the camera at the horizon', async () => {
  await open(ARMonumentScreen, { slug: 'oganqt-na-shipka' }, asked);
  expect(
    screen.getByText('Насочете камерата към хоризонта, за да видите Огънят на Шипка на 150 метра'),
  ).toBeTruthy();
  await open(ARMonumentScreen, { slug: 'oganqt-na-shipka' }, allowed);
  expect(screen.getByText('~150 м разстояние • ~40 м височина')).toBeTruthy();
  await open(ARMonumentScreen, { slug: 'nope' }, asked);
  expect(screen.getByText('Модел не е намерен')).toBeTruthy();
});
