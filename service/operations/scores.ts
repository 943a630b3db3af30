/*
 * Returns the full scorecard of a match, and refuses while there is none to show.
 */
import { type Answers, operation, Refusal } from '../http/operation';
import { number } from '../http/shape';
import { fullScorecard } from '../world/scorecards';
import { fixtureOf } from './lookups';

const NO_SCORECARD = 143;

export const scoreAnswers = {
  '/api/lobbyApi/matches/v1/getFullScoreCard': operation({ matchId: number }, ({ world, body }) => {
    const fixture = fixtureOf(world, body.matchId);
    // One reading of the clock serves both the phase check and the scorecard, so they cannot fall
    // on different sides of the start.
    const now = world.now();
    const phase = fixture.phase(now);
    if (phase === 'upcoming' || phase === 'abandoned') {
      throw new Refusal(NO_SCORECARD, 'The scorecard shows once the match has started');
    }
    return fullScorecard(fixture, now);
  }),
} satisfies Answers;
