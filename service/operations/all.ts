/*
 * Gathers the answers of all the areas into one table, in which a request's operation can be
 * looked up by its path.
 */
import type { AnyOperation } from '../http/operation';
import { bundleAnswers } from './bundles';
import { carromAnswers } from './carrom';
import { challengeAnswers } from './challenges';
import { coinAnswers } from './coins';
import { contestAnswers } from './contests';
import { hostAccountAnswers } from './hostAccount';
import { joiningAnswers } from './joining';
import { leaderboardPageAnswers } from './leaderboardPages';
import { leaderboardAnswers } from './leaderboards';
import { loginAnswers } from './login';
import { matchAnswers } from './matches';
import { moneyAnswers } from './money';
import { passAnswers } from './passes';
import { playerAnswers } from './players';
import { privateContestAnswers } from './privateContests';
import { scoreAnswers } from './scores';
import { sectionAnswers } from './sections';
import { seriesAnswers } from './series';
import { sessionAnswers } from './session';
import { teamAnswers } from './teams';
import { ratingAnswers, userDataAnswers } from './userData';

/**
 * Later entries win: if two areas had the same path, the lower one would replace the other without
 * a word, so paths must differ between areas. The type includes undefined because any text can
 * serve as a key, which makes the caller deal with a path that has no operation.
 */
export const operations: Record<string, AnyOperation | undefined> = {
  ...sessionAnswers,
  ...loginAnswers,
  ...matchAnswers,
  ...contestAnswers,
  ...teamAnswers,
  ...joiningAnswers,
  ...bundleAnswers,
  ...privateContestAnswers,
  ...hostAccountAnswers,
  ...playerAnswers,
  ...scoreAnswers,
  ...sectionAnswers,
  ...leaderboardAnswers,
  ...leaderboardPageAnswers,
  ...seriesAnswers,
  ...moneyAnswers,
  ...passAnswers,
  ...coinAnswers,
  ...userDataAnswers,
  ...ratingAnswers,
  ...challengeAnswers,
  ...carromAnswers,
};
