import type { ChallengeWin, ZoneValues } from './zoneTypes';

type Wins = ZoneValues['challengeWon'];

/** A milestone is won once. */
const isSame = (one: ChallengeWin, other: ChallengeWin) =>
  one.milestoneId !== undefined &&
  one.milestoneId === other.milestoneId &&
  one.challengeChainId === other.challengeChainId;

/**
 * One contest may win two challenges, and the host and the socket both tell of each: every win waits for its turn,
 * and none comes twice.
 */
export function addWin(wins: Wins | undefined, win: ChallengeWin): Wins | undefined {
  if (!wins) return { winMessage: win, shownEvent: false };
  const { winMessage, shownEvent, told = [], later = [] } = wins;
  if ([...told, winMessage, ...later].some((known) => isSame(known, win))) return undefined;
  if (!shownEvent) return { ...wins, later: [...later, win] };
  return { winMessage: win, shownEvent: false, told: [...told, winMessage] };
}

/** Once a win has been shown it is the next one's turn. */
export function markWin(wins: Wins): Wins {
  const { winMessage, told = [], later = [] } = wins;
  const [next, ...rest] = later;
  if (!next) return { ...wins, shownEvent: true };
  return { winMessage: next, shownEvent: false, told: [...told, winMessage], later: rest };
}
