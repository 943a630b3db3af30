import type { AnyOperation } from '../http/operation';
import { challengeAnswers } from './challenges';
import { contestAnswers } from './contests';
import { leaderboardAnswers } from './leaderboards';
import { loginAnswers } from './login';
import { matchAnswers } from './matches';
import { moneyAnswers } from './money';
import { passAnswers } from './passes';
import { playerAnswers } from './players';
import { sessionAnswers } from './session';
import { teamAnswers } from './teams';
import { ratingAnswers, userDataAnswers } from './userData';

export const operations: Record<string, AnyOperation | undefined> = {
  ...sessionAnswers,
  ...loginAnswers,
  ...matchAnswers,
  ...contestAnswers,
  ...teamAnswers,
  ...playerAnswers,
  ...leaderboardAnswers,
  ...moneyAnswers,
  ...passAnswers,
  ...userDataAnswers,
  ...ratingAnswers,
  ...challengeAnswers,
};
