/*
 * Supports contests that multiply the winnings when a named result comes true, either a win of one
 * team or a draw. The contest carries the `dyw` flag, while the match carries the multiplier, the
 * team and the pictures in `addInfo.dYWProps`. The details and the multiplier text need both
 * flags. A multiplier for a win goes before one for a draw throughout.
 */
import { isPlaystoreBuild } from '@/core/constants/flavour';
import { Match } from '@/core/constants/Match';
import type { DYWProps, MatchRecord } from '@/core/records/matches';
import type { CardContest } from './CardContest';

type DYWMatch = Partial<Pick<MatchRecord, 'team1' | 'team2' | 'addInfo'>> | null | undefined;

type DYWDetails = {
  isDYWContest: boolean;
  isDYWMatch: boolean;
  assets?: DYWProps['assets'];
  dywMultiplierNum: number;
  dywColHeader: string;
  dywTeamName: string;
  dywJoinText: string;
};

/** The store's flavour has no such contests. */
const isDYWContest = (contest: CardContest) => !isPlaystoreBuild && !!contest.displayAttributes?.dyw;
const propsOf = (match: DYWMatch) => match?.addInfo?.dYWProps;
/**
 * Asks the flavour first, so in the store's flavour no match counts, whatever its data says.
 */
export const isDYWMatch = (match: DYWMatch) => !isPlaystoreBuild && !!propsOf(match)?.isDYW;

export function getDYWPrizeStructureDetails(contest: CardContest, match: DYWMatch): DYWDetails {
  // Neutral values, returned as they are when contest or match doesn't take part: a multiplier of
  // 1 leaves winnings unchanged.
  const details: DYWDetails = {
    isDYWContest: isDYWContest(contest),
    isDYWMatch: isDYWMatch(match),
    dywMultiplierNum: 1,
    dywColHeader: '',
    dywTeamName: '',
    dywJoinText: '',
  };
  const props = propsOf(match);
  if (!details.isDYWContest || !details.isDYWMatch || !match || !props) return details;

  const { assets, wngTid, wngMult = 0, drawMult = 0 } = props;
  // Any id other than that of `team1`, even a missing one, ends up with `team2`.
  const dywTeamName = (wngTid === match.team1?.id ? match.team1 : match.team2)?.dName ?? '';
  const found = { ...details, assets, dywTeamName };
  // With `wngMult` 2 and a team named IND the header reads "2x if IND Wins".
  if (wngMult > 0) {
    return {
      ...found,
      dywMultiplierNum: wngMult,
      dywColHeader: `${wngMult}x if ${dywTeamName} Wins`,
      dywJoinText: `(If ${dywTeamName} wins)`,
    };
  }
  if (drawMult > 0) {
    return {
      ...found,
      dywMultiplierNum: drawMult,
      dywColHeader: `${drawMult}x if Draw`,
      dywJoinText: '(If Draw)',
    };
  }
  // Both flags are set but neither multiplier is positive: the pictures and the team name are
  // given, the multiplier stays 1.
  return found;
}

export function getDYWMultiplier(contest: CardContest, match: DYWMatch): string {
  if (!isDYWContest(contest) || !isDYWMatch(match)) return '';
  const { wngMult, drawMult } = propsOf(match) ?? {};
  // Zero and missing both fall through to the draw's multiplier, and then to 0, which prints
  // nothing.
  const multiplier = wngMult || drawMult || 0;
  return multiplier > 0 ? ` x ${multiplier}` : '';
}

export function separateDywContestData<Each extends CardContest>(
  contests: readonly Each[] | null | undefined,
) {
  // Looks at the flag alone, not at the flavour. In the store's flavour a flagged contest
  // therefore lands in neither list, instead of turning up among the normal ones.
  const isDyw = ({ displayAttributes }: Each) => !!displayAttributes?.dyw;
  return {
    dywContestList: isPlaystoreBuild ? [] : (contests ?? []).filter(isDyw),
    normalContestList: (contests ?? []).filter((contest) => !isDyw(contest)),
  };
}

/** `type` "zk": the picture that the configuration names for every win. */
type WinAnimation = { showAnimation: true; type?: 'zk'; imageUrl?: string };

const standardAnimation: WinAnimation = { showAnimation: true, type: 'zk' };

/** How a win in a finished match is celebrated, once for a contest. */
export function checkConditionsForAnimations(
  contest: CardContest,
  matchStatus: number,
  match: DYWMatch,
  animated: ReadonlySet<number>,
  contestId: number,
): WinAnimation | undefined {
  // The set is read but not changed here; the caller has to add the contest's id once the
  // animation has been shown.
  if (matchStatus !== Match.MATCH_STATUS.COMPLETED || animated.has(contestId)) return undefined;
  if (!contest.displayAttributes?.dyw) return undefined;
  // One winning team of the user is enough, through its prize or its additional winnings.
  const hasWon = contest.userJoinedTeams?.some(
    ({ additionalDYWWinning = 0, prizeAmount = 0 }) => additionalDYWWinning > 0 || prizeAmount > 0,
  );
  if (!hasWon) return undefined;

  const { wngMult, wngTid, drawMult, assets } = propsOf(match) ?? {};
  const { isDraw, winnerTid } = match?.addInfo?.matchResult ?? {};
  const doubled: WinAnimation = { showAnimation: true, imageUrl: assets?.animUrl };
  // A multiplier on a win: the named team's victory earns the doubled picture, another team's the
  // standard one. A draw gets the standard one too, unless a winner is recorded with it.
  if (wngMult) {
    if (isDraw) return winnerTid ? undefined : standardAnimation;
    return wngTid === winnerTid ? doubled : standardAnimation;
  }
  // From here on the multiplier is for a draw; a named team without a `wngMult` fits neither case,
  // so nothing is shown.
  if (!drawMult || wngTid) return undefined;
  return isDraw ? doubled : standardAnimation;
}
