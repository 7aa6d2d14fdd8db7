import { XP_REWARDS } from '@/data/levels';
import { CHECKIN_ERRORS } from '@/rules/checkin';
import { formatInteger } from '@/rules/textFormat';
import { fillPlaceholders } from '@/translations/fillPlaceholders';
import type { Dictionary, Locale } from '@/translations/useLanguageStore';

/** The translated alert for a refused check-in. A `distance` means that the player is too far away. */
export function getRefusalAlert(
  { refusal, distance }: { refusal: string; distance?: number },
  { locale, t }: { locale: Locale; t: Dictionary },
) {
  if (distance !== undefined) {
    const values = {
      max: XP_REWARDS.MAX_CHECKIN_DISTANCE,
      distance: formatInteger(Math.round(distance), locale),
    };
    return { title: t.nto.notCloseEnough, message: fillPlaceholders(t.nto.tooFar, values) };
  }
  const messages: Record<string, string> = {
    [CHECKIN_ERRORS.notAllowed]: t.nto.locationNeeded,
    [CHECKIN_ERRORS.notAllowedOnline]: t.nto.locationNeededOnline,
    [CHECKIN_ERRORS.noPosition]: t.nto.gpsFailed,
  };
  const message = messages[refusal];
  if (message) return { title: t.settings.location, message };
  // The server answers in Bulgarian only.
  const serverMessage = locale === 'bg' ? refusal : '';
  return { title: t.nto.notCloseEnough, message: serverMessage || t.nto.notCloseEnoughMsg };
}
