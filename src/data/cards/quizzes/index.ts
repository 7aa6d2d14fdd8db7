import { aprilQuizzes } from './april';
import { asenQuizzes } from './asen';
import { asparuhQuizzes } from './asparuh';
import { botevQuizzes } from './botev';
import { ivanShishmanQuizzes } from './ivan-shishman';
import { klimentQuizzes } from './kliment';
import { konstantinovQuizzes } from './konstantinov';
import { krumQuizzes } from './krum';
import { levskiQuizzes } from './levski';
import { orpheusQuizzes } from './orpheus';
import { paisiyQuizzes } from './paisiy';
import { rakovskiQuizzes } from './rakovski';
import { samuilQuizzes } from './samuil';
import { simeonQuizzes } from './simeon';
import { stambolovQuizzes } from './stambolov';
import { vazovQuizzes } from './vazov';
import { zahariStoyanovQuizzes } from './zahari-stoyanov';
import type { CardQuiz } from './types';

/** All quizzes by card id. The texts are large, so load this file when a quiz opens. `counts.ts` is small. */
export const CARD_QUIZZES: Record<string, CardQuiz> = {
  ...orpheusQuizzes,
  ...asparuhQuizzes,
  ...krumQuizzes,
  ...simeonQuizzes,
  ...samuilQuizzes,
  ...klimentQuizzes,
  ...asenQuizzes,
  ...ivanShishmanQuizzes,
  ...paisiyQuizzes,
  ...rakovskiQuizzes,
  ...levskiQuizzes,
  ...botevQuizzes,
  ...aprilQuizzes,
  ...vazovQuizzes,
  ...konstantinovQuizzes,
  ...stambolovQuizzes,
  ...zahariStoyanovQuizzes,
};
