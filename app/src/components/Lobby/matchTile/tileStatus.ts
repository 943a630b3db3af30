import { Match } from '@/core/constants/Match';
import { Screen } from '@/core/constants/Screen';
import { getMatchStatusString } from '@/core/helpers/CommonUtils';
import { countdownIn } from '@/core/helpers/common/countdowns';
import type { FootballScore } from '@/core/helpers/common/matchStatus';
import type { MatchRecord } from '@/core/records/matches';

const { UPCOMING, LIVE } = Match.MATCH_STATUS;
const { CRICKET } = Match.SPORTS_TAB_ID;

type Status = MatchRecord['matchStatus'];

/** Contests open some time before the match does; until then its tile is pale and takes no touches. */
export const isClosed = ({ matchStatus, matchSubStatus }: Partial<MatchRecord>) =>
  matchStatus === UPCOMING && matchSubStatus !== Match.MATCH_SUB_STATUS.REG_OPEN;

/** Where the status stands: a started match without innings shows its score between the teams. */
export const hasCentralScore = ({ matchStatus, sportsType }: MatchRecord) =>
  matchStatus !== UPCOMING && sportsType !== CRICKET;

type TileStatus = { text: string; tone: 'countdown' | 'live' | 'plain' } | FootballScore;

export function tileStatus(status: Status, stored: string | undefined): TileStatus {
  if (status === UPCOMING) {
    const left = countdownIn(stored);
    return left === undefined ? { text: stored ?? '', tone: 'plain' } : { text: left, tone: 'countdown' };
  }
  const score = getMatchStatusString(stored, status, Screen.MATCH_CENTER);
  if (typeof score === 'object') return score;
  return { text: score?.trim() ?? '', tone: status === LIVE ? 'live' : 'plain' };
}
