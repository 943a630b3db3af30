import { Msg } from '@/core/constants/Msg';
import type { ContestRecord } from '@/core/records/contests';

const texts = Msg.LEADERBOARD;

export const nobody = { title: texts.noTeamJoinedNonDYWTitle, subtitle: texts.noTeamJoinedNonDYWSubtitle };
const first = { title: texts.dywEmptyLeaderboardTitle, subtitle: texts.dywEmptyLeaderboardSubtitle };
const hidden = { title: texts.dywUserNotJoinedTitle, subtitle: texts.dywUserNotJoinedSubtitle };

/**
 * Before the match nobody may have joined yet. Where prizes may double, only users who have joined see the
 * others.
 */
export function emptyText({ displayAttributes, userJoinedTeams }: ContestRecord, isEmpty: boolean) {
  if (isEmpty) return displayAttributes.dyw ? first : nobody;
  return displayAttributes.dyw && !userJoinedTeams.length ? hidden : null;
}
