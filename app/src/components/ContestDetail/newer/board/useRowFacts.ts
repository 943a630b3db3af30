/*
 * Gathers from the contest, its place and the store what the rows need besides their own team, so
 * that this is worked out once for the page and not in each row.
 */
import { isPractice } from '@/components/Contests/contestFacts';
import { useContestPlace } from '@/components/Contests/contestPlace';
import { lastPrizeRank } from '@/components/Leaderboard/row/lastPrizeRank';
import { useSteady } from '@/components/Leaderboard/useSteady';
import type { ContestRecord } from '@/core/records/contests';
import { useAppSelector } from '@/core/store/hooks';
import { selectHighlightsWinners } from '@/core/store/selectors/experiments';
import { useTeamSwitch } from '../../useTeamSwitch';
import type { RowFacts } from './StandingRow';
import { useTeamTap } from './useTeamTap';

/** What is the same for all rows of the page. */
export function useRowFacts(contest: ContestRecord): RowFacts {
  const { match, offersBoosters, offersVip, appConfigs } = useContestPlace();
  const highlights = useAppSelector(selectHighlightsWinners);
  // The object is new on every call; only the two handlers go through useSteady. Both hooks are
  // called unconditionally, as the order of hooks requires.
  return {
    matchStatus: match?.matchStatus,
    isPractice: isPractice(contest),
    lastPrize: lastPrizeRank(contest.prizeStructure),
    highlights,
    offersVip,
    boosterIcons: offersBoosters ? appConfigs?.boosterIconMap : undefined,
    onOpen: useSteady(useTeamTap(contest.contestId)),
    onSwitch: useSteady(useTeamSwitch(contest)),
  };
}
