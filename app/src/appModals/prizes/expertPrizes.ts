/*
 * Serves the dialogs of contests that span several matches: it finds the parent contest, picks the
 * picture of the user's progress and reports that a dialog was closed. Picture and report both go
 * through the parent, so a single match and the contest it belongs to are judged by the same count
 * of wins.
 */
import { Contest } from '@/core/constants/Contest';
import { getSuperMegaDiscountInfo } from '@/core/helpers/contest/discounts';
import { getWCWinStepUrl } from '@/core/helpers/contest/prizes';
import type { AppConfigs } from '@/core/records/configuration';
import type { ContestRecord } from '@/core/records/contests';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';

const { BTE_SUPER_MEGA, SUPER_MEGA } = Contest.CONTEST_FLAG_FOR_TAXONOMY;
const { CONTESTS, MATCHCENTER } = TaxonomyEvents;

/** The contest over several matches that a contest belongs to, or is. */
export const parentOf = (contest: ContestRecord) => (contest.isParent ? contest : contest.parentContest);

/** The picture that shows how far the user has come. */
export function stepPicture(
  config: AppConfigs['superMegaContest'],
  contest: ContestRecord | undefined,
  isFromLobby: boolean | undefined,
): string | undefined {
  if (!config) return undefined;
  // The lobby has one fixed picture, so the contest isn't looked at and may be undefined.
  if (isFromLobby) return config.lobbyOverlayUrl;
  const { stepUrlPrefix, stepUrlExtension = '' } = config;
  const won = contest && parentOf(contest)?.winDiscInfo?.totalWonCnt;
  return stepUrlPrefix ? getWCWinStepUrl(stepUrlPrefix, stepUrlExtension, won) : undefined;
}

const discountOf = (parent: Partial<ContestRecord> | undefined, entryFee: number) => {
  const info = parent && getSuperMegaDiscountInfo(parent);
  // The distance between the two amounts, whichever is larger: 90 against a fee of 40 gives 50.
  // Without discount info it is 0.
  return info ? Math.abs(info.amount - entryFee) : 0;
};

export function reportClosed(contest: ContestRecord | undefined, matchId?: number, isFromLobby?: boolean) {
  if (contest) {
    const parent = parentOf(contest);
    const told = {
      totalBTEMatchWin: parent?.winDiscInfo?.totalWonCnt ?? 0,
      currentDiscount: discountOf(parent, contest.entryFee),
      contestFlag: BTE_SUPER_MEGA,
    };
    // Match and contest id go only with the event of a single match; a parent is reported without
    // them.
    if (contest.isParent) Taxonomy.queue(CONTESTS.T_CONTEST_CLOSE_BEAT_FOR_EXPERT, told);
    else Taxonomy.queue(CONTESTS.T_PRIZE_STRUCTURE_CLOSE, { matchId, contestId: contest.contestId, ...told });
  }
  // Stands outside the check above, so a close from the lobby is reported without a contest as
  // well. With a contest, two events are queued.
  if (isFromLobby) Taxonomy.queue(MATCHCENTER.T_MATCH_CLOSE_ONE_CR_ICON, { contestFlag: SUPER_MEGA });
}
