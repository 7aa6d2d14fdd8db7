import { Linking } from 'react-native';

import { getSiteById } from '@/data/sites';
import { CHECKIN_ERRORS } from '@/rules/checkin';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { getRefusalAlert } from './getRefusalAlert';

test.each([
  ['notAllowed', 'Включете GPS и разрешете достъпа', 'app'],
  ['approximate', 'Разреши точното в настройките', 'app'],
  ['switchedOff', 'Местоположението е изключено', 'location'],
  ['noPosition', 'Опитайте отново на открито', 'location'],
] as const)('opens the settings that help after a refusal: %s', (error, text, settings) => {
  const openSettings = jest.spyOn(Linking, 'openSettings').mockReset().mockResolvedValue();
  const sendIntent = jest.spyOn(Linking, 'sendIntent').mockReset().mockResolvedValue();
  const refusal = CHECKIN_ERRORS[error];
  const alert = getRefusalAlert({ refusal }, getSiteById(64)!, useLanguageStore.getState());
  expect(alert.message).toContain(text);
  alert.buttons[0]!.onPress!();
  expect(openSettings).toHaveBeenCalledTimes(settings === 'app' ? 1 : 0);
  expect(sendIntent).toHaveBeenCalledTimes(settings === 'location' ? 1 : 0);
});
