import type { TeamSelection } from '../teamSelection';

/** A team that is being built. Its captains are those that the store's selected team names. */
export type TeamInTheMaking = { createTeam: true; ultimate?: false; data: TeamSelection };

/** The best team that the match allows, as the contest screens have fetched it. */
type UltimateTeam = { createTeam?: false; ultimate: true };

/** One of the user's, another user's, or an expert's. */
export type SavedTeam = {
  createTeam?: false;
  ultimate?: false;
  teamId: number | string;
  contestId?: number;
  /** Whose it is, and its name: both for a team of a leaderboard. */
  userName?: string;
  teamName?: string;
  /** The leaderboard's kind of team. */
  teamType?: string;
  /** Shown while a team is chosen: it can't be edited from here. */
  selectable?: boolean;
  fromMyTeams?: boolean;
};

export type TeamPreviewParams = {
  matchId: number;
  /** Without it the match has begun. */
  matchStatus?: number;
  /** The lower id first. */
  teamIds?: readonly number[];
} & (TeamInTheMaking | UltimateTeam | SavedTeam);
