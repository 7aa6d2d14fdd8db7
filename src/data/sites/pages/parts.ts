import type { IconName } from '@/data/icons';
import { getSiteById } from '@/data/sites';
import type { MissionTask, NearbyAttraction, NearbyVenue, SiteQuizQuestion } from './types';

/** Another national site. Its name is that of `NTO_100`, so it needs no translation of its own. */
export const site = (
  ntoId: number,
  distance: string,
  description: string,
  icon: IconName,
): NearbyAttraction => ({
  name: getSiteById(ntoId)!.name,
  type: 'nto',
  distance,
  ntoId,
  description,
  icon,
});

const createAttraction =
  (type: 'tourist' | 'nature') =>
  (name: string, distance: string, description: string, icon: IconName): NearbyAttraction => ({
    name,
    type,
    distance,
    description,
    icon,
  });

export const sight = createAttraction('tourist');
export const nature = createAttraction('nature');

/** All restaurants, cafes and hotels on these pages are invented. */
export const restaurant = (name: string, description: string, distance?: string): NearbyVenue => ({
  name,
  type: 'restaurant',
  ...(distance && { distance }),
  description,
  icon: 'restaurant',
});

export const cafe = (name: string, description: string): NearbyVenue => ({
  name,
  type: 'cafe',
  description,
  icon: 'local-cafe',
});

export const hotel = (name: string, distance: string, description: string): NearbyVenue => ({
  name,
  type: 'hotel',
  distance,
  description,
  icon: 'hotel',
});

/** A photo of something inside, or of the entrance where that is forbidden or closed. */
export const indoorPhoto = (text: string, photoPrompt: string): MissionTask => ({
  text,
  xp: 35,
  type: 'photo',
  photoPrompt: `${photoPrompt}, или входът или сградата отвън`,
  isIndoors: true,
});

/** The last task of a mission, which asks the quiz question of the site. */
export function quizTask(quiz: SiteQuizQuestion, xp: number, text: string, quizHint: string): MissionTask {
  const { question, answers, correctIndex } = quiz;
  return { text, xp, type: 'quiz', quizQuestion: question, quizAnswer: answers[correctIndex], quizHint };
}
