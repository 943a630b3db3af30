import { Contest } from '@/core/constants/Contest';
import { Leaderboard } from '@/core/constants/Leaderboard';
import { Match } from '@/core/constants/Match';
import type { ContestLeaderboardPage, ExpertTeam, LeaderboardEntry } from '@/core/records/scores';

/** Who rises and who falls, for every leaderboard of a contest. */

const { CHANGE_UP_ARROW, CHANGE_DOWN_ARROW, CHANGE_STATUS_QUO } = Leaderboard.STATUS_ARROW;
const { TEAM_TYPE } = Contest;
const PAGE = Leaderboard.MAX_LEADERBOARD_ENTRIES_PER_SCROLL;

type TeamType = (typeof TEAM_TYPE)[keyof typeof TEAM_TYPE];

/** A team as its row shows it. The record is a new one whenever something in it has changed. */
export type TeamRankState = {
  data: LeaderboardEntry | ExpertTeam;
  /** No mark for a team that is first seen when all is over. */
  change: 1 | 0 | -1 | null;
  teamType: TeamType;
};

export type LeaderboardState = {
  teams: ReadonlyMap<number, TeamRankState>;
  /** Ids, in the order to show them. */
  order: readonly number[];
  myTeams: ReadonlyMap<number, LeaderboardEntry>;
  expertIds: ReadonlySet<number>;
  /** Only the first page is shown: only then do pushes fit. */
  isFirstPage: boolean;
  token: string | null;
  isComplete: boolean;
  isLoaded: boolean;
  lbDetails?: ContestLeaderboardPage['lbDetails'];
};

export const emptyLeaderboard: LeaderboardState = {
  teams: new Map(),
  order: [],
  myTeams: new Map(),
  expertIds: new Set(),
  isFirstPage: true,
  token: null,
  isComplete: false,
  isLoaded: false,
};

export type LeaderboardUpdate = Partial<
  Pick<ContestLeaderboardPage, 'leaderboard' | 'myTeam' | 'expertTeamDetails' | 'pagingToken' | 'lbDetails'>
>;

export type LeaderboardRules = {
  matchStatus: number;
  /** The expert leads the list. Elsewhere he has a place of his own and is never a row. */
  showsExpertFirst: boolean;
};

const isSame = (one: object, other: object) => {
  const keys = Object.keys(one) as (keyof typeof one)[];
  return keys.length === Object.keys(other).length && keys.every((key) => one[key] === other[key]);
};

const markOf = (former: number, next: number) => {
  if (former === next) return CHANGE_STATUS_QUO;
  return next < former ? CHANGE_UP_ARROW : CHANGE_DOWN_ARROW;
};

/** Takes a team in. The same record comes back when nothing about it has changed, and its row isn't drawn anew. */
function rankState(
  held: TeamRankState | undefined,
  data: TeamRankState['data'],
  teamType: TeamType,
  matchStatus: number,
): TeamRankState {
  if (!held) {
    const isOver = matchStatus === Match.MATCH_STATUS.COMPLETED;
    return { data, change: isOver ? null : CHANGE_STATUS_QUO, teamType };
  }
  const next: TeamRankState = {
    data: isSame(held.data, data) ? held.data : data,
    change: markOf(held.data.rank, data.rank),
    teamType: teamType === TEAM_TYPE.MY_TEAM ? teamType : held.teamType,
  };
  return isSame(held, next) ? held : next;
}

const byRank = (one: LeaderboardEntry, other: LeaderboardEntry) =>
  one.rank - other.rank || one.teamId - other.teamId;

function takeOwnAndExpert(
  state: LeaderboardState,
  update: LeaderboardUpdate,
  { matchStatus }: LeaderboardRules,
) {
  const teams = new Map(state.teams);
  const myTeams = new Map(state.myTeams);
  const expertIds = new Set(state.expertIds);
  const expert = update.expertTeamDetails;
  for (const entry of update.myTeam ?? []) {
    myTeams.set(entry.teamId, entry);
    teams.set(entry.teamId, rankState(teams.get(entry.teamId), entry, TEAM_TYPE.MY_TEAM, matchStatus));
  }
  if (expert) {
    expertIds.add(expert.teamId);
    teams.set(expert.teamId, rankState(teams.get(expert.teamId), expert, TEAM_TYPE.EXPERT_TEAM, matchStatus));
  }
  return { teams, myTeams, expertIds };
}

/** The top of the list as it stands now: a first page, or a push that carries one. */
export function takeFirstPage(
  state: LeaderboardState,
  update: LeaderboardUpdate,
  rules: LeaderboardRules,
): LeaderboardState {
  const { teams, myTeams, expertIds } = takeOwnAndExpert(state, update, rules);
  const { matchStatus, showsExpertFirst } = rules;
  const isOther = (teamId: number) => !myTeams.has(teamId) && !expertIds.has(teamId);
  // Equal tokens mean equal standings: the marks of the last change stay.
  const isRepeat =
    matchStatus === Match.MATCH_STATUS.LIVE && !!state.token && state.token === update.pagingToken;
  // A push may tell of the user's own team alone.
  const rows = update.leaderboard;
  const others = rows
    ? rows.filter(({ teamId }) => isOther(teamId)).map(({ teamId }) => teamId)
    : state.order.filter(isOther);
  for (const row of rows ?? []) {
    const held = teams.get(row.teamId);
    if (!isOther(row.teamId) || (held && isRepeat)) continue;
    teams.set(row.teamId, rankState(held, row, TEAM_TYPE.OTHERS_TEAM, matchStatus));
  }
  const own = [...myTeams.values()].sort(byRank).map(({ teamId }) => teamId);
  const expert = rows ? update.expertTeamDetails?.teamId : [...expertIds].find((id) => state.order[0] === id);
  const first = showsExpertFirst && expert !== undefined ? [expert] : [];
  return {
    ...state,
    teams,
    myTeams,
    expertIds,
    order: [...first, ...own.filter((teamId) => teamId !== first[0]), ...new Set(others)],
    token: update.pagingToken ?? state.token,
  };
}

/** Ranks move between two pages: a team that is in the list already keeps its place there. */
export function takeLaterPage(
  state: LeaderboardState,
  update: LeaderboardUpdate,
  rules: LeaderboardRules,
): LeaderboardState {
  const rows = update.leaderboard ?? [];
  const taken = takeOwnAndExpert(state, update, rules);
  if (state.token && state.token === update.pagingToken) return { ...state, ...taken };
  const { teams, myTeams, expertIds } = taken;
  const listed = new Set(state.order);
  const added: number[] = [];
  for (const row of rows) {
    const { teamId } = row;
    if (listed.has(teamId) || myTeams.has(teamId) || expertIds.has(teamId)) continue;
    listed.add(teamId);
    added.push(teamId);
    teams.set(teamId, rankState(teams.get(teamId), row, TEAM_TYPE.OTHERS_TEAM, rules.matchStatus));
  }
  return {
    ...state,
    ...taken,
    order: [...state.order, ...added],
    token: update.pagingToken ?? state.token,
    isComplete: rows.length < PAGE || !added.length,
  };
}

/** A page that the service was asked for. */
export function takeReply(
  state: LeaderboardState,
  reply: LeaderboardUpdate,
  isFirstPage: boolean,
  rules: LeaderboardRules,
): LeaderboardState {
  const next = isFirstPage ? takeFirstPage(state, reply, rules) : takeLaterPage(state, reply, rules);
  return {
    ...next,
    isFirstPage,
    isLoaded: true,
    isComplete: isFirstPage ? (reply.leaderboard?.length ?? 0) < PAGE : next.isComplete,
    lbDetails: reply.lbDetails ?? state.lbDetails,
  };
}

/** After a switch of teams all marks begin anew; what is drawn stays until the new page is there. */
export const forgetMarks = (state: LeaderboardState): LeaderboardState => ({
  ...state,
  teams: new Map(),
  myTeams: new Map(),
});
