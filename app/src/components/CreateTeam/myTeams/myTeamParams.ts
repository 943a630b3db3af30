import type { ContestPerk, JoinedTeamEntry } from '@/core/records/contests';
import type { UserTeam } from '@/core/records/teams';

type ToLook = { select?: false; toSwitch?: false; isComingFromBooster?: false };

/** Another team in the place of one that has joined the contest. */
export type ToSwitch = {
  toSwitch: true;
  select?: false;
  isComingFromBooster?: false;
  contestId: number;
  /** The one that gives up its place, where the user has said which. */
  currentTeam?: number;
  /** Against a score, where each team plays for itself: which one it is about, and all that are in. */
  switchParams?: { currentTeam: number; userJoinedTeamsForCurrentContest: readonly number[] };
};

type ToChoose = {
  select: true;
  toSwitch?: false;
  teams?: readonly UserTeam[];
  joinedTeams?: readonly JoinedTeamEntry[];
};

/** One team for a contest, or for a whole bundle of them. */
export type ToJoin = ToChoose & {
  isComingFromBooster?: false;
  /** Goes on with the join, for the team that was chosen. */
  joinModal: (teamId: number) => void;
  inBundleJourney?: boolean;
  bundleId?: number;
  triggerId?: number;
};

/** What the analytics hear once the booster is applied. */
export type BoosterReport = {
  perk: number;
  matchData: object | null;
  contestId: number | undefined;
  teamId: number;
  perkInfo: Partial<ContestPerk> | undefined;
};

/** One of the teams that have joined, for a booster. */
export type ToBoost = ToChoose & {
  isComingFromBooster: true;
  contestId: number;
  perkId?: number;
  perkInfo?: Partial<ContestPerk>;
  applyBoosterToSelectedTeam: (teamId: number, perkId: number, report: BoosterReport) => void;
};

export type MyTeamParams = { matchId: number; contestId?: number } & (ToLook | ToSwitch | ToJoin | ToBoost);
