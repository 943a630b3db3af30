/*
 * Takes the first text that applies, upcoming before live before completed, and says 'Live' when
 * there is neither a text nor a match status.
 */
import { Match } from '@/core/constants/Match';
import { countdownIn } from '@/core/helpers/common/countdowns';
import type { MatchRecord } from '@/core/records/matches';

type Texts = { upcoming?: string; live?: string; completed?: string };

/** The few words under a screen's title that say how its match stands. */
export function matchStatusLine(texts: Texts, match: Partial<MatchRecord> | null): string {
  const { upcoming, live, completed } = texts;
  if (upcoming) return countdownIn(upcoming) ?? upcoming;
  if (live) return match?.matchSubStatus === Match.MATCH_SUB_STATUS.UNDER_REVIEW ? 'Under Review' : 'Live';
  // The completed text itself isn't shown: the words come from the match's status, and stay empty
  // without one.
  if (completed || match?.matchStatus) {
    return match?.matchStatus ? (Match.MATCH_STATUS_ID[match.matchStatus] ?? '') : '';
  }
  return 'Live';
}
