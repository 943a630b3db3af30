import type { ContestRecord } from '@/core/records/contests';

/** A beat-the-score contest as analytics sees it for one of the user's teams. */
export function btsContestForTaxonomy(contest: ContestRecord, userTeamId: number) {
  const team = contest.userJoinedTeams?.find((joined) => joined.userTeamId === userTeamId);
  const { contestId, contestTemplateId, contestCategoryType, entryFee, joinedTeamCount, maxJoinees } =
    contest;
  return {
    contestId,
    contestTemplateId,
    contestCategoryType,
    entryFee,
    joinedTeamCount,
    maxJoinees,
    userTeamId,
    multiplier: team?.multiplier,
    scoreToBeat: team?.scoreToBeat,
  };
}
