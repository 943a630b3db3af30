import { Contest } from '@/core/constants/Contest';
import { Leaderboard } from '@/core/constants/Leaderboard';
import { Match } from '@/core/constants/Match';
import { deepEqual } from '@/core/helpers/deepEqual';
import type { ContestLeaderboardPage, ExpertTeam, LeaderboardEntry } from '@/core/records/scores';

/** Who rises and who falls, for every leaderboard of a contest. */

const { CHANGE_UP_ARROW, CHANGE_DOWN_ARROW, CHANGE_STATUS_QUO } = Leaderboard.STATUS_ARROW;
const { TEAM_TYPE } = Contest;
const PAGE = Leaderboard.MAX_LEADERBOARD_ENTRIES_PER_SCROLL;

export type TeamType = (typeof TEAM_TYPE)[keyof typeof TEAM_TYPE];

/** A team as its row shows it. The record is a new one only when something in it has changed. */
export type TeamRankState = {
  data: LeaderboardEntry & Partial<ExpertTeam>;
  /** No mark for a team that is first seen when all is over. */
  change: 1 | 0 | -1 | null;
  teamType: TeamType;
};

export type LeaderboardState = {
  /** Every team that was seen, by its id. */
  teams: ReadonlyMap<number, TeamRankState>;
  /** Ids, in the order to show them. The list is a new one only when a team has come, gone or moved. */
  order: readonly number[];
  myTeams: ReadonlyMap<number, LeaderboardEntry>;
  expert?: ExpertTeam;
  /** Only the first page is shown: only then do pushes fit. */
  isFirstPage: boolean;
  token: string | null;
  isComplete: boolean;
  isLoaded: boolean;
  /** Where the points begin that count for a leaderboard over several matches. */
  lbDetails?: ContestLeaderboardPage['lbDetails'];
  baseRankPercent?: number;
};

export const emptyLeaderboard: LeaderboardState = {
  teams: new Map(),
  order: [],
  myTeams: new Map(),
  isFirstPage: true,
  token: null,
  isComplete: false,
  isLoaded: false,
};

/** A page of the service, or what a push tells. */
export type LeaderboardUpdate = Partial<ContestLeaderboardPage>;

export type LeaderboardRules = {
  matchStatus?: number;
  /** The expert leads the list, has a place of his own outside it, or is a team like any other. */
  expert: 'first' | 'apart' | 'among others';
  /** A reply that tells of the expert and of no cut-off takes the cut-off away. */
  pairsCutOff?: boolean;
};

const markOf = (former: number, next: number) => {
  // Before the first points nobody has a rank to fall from, and in a match that is called off none to rise to.
  if (!former || !next || former === next) return CHANGE_STATUS_QUO;
  return next < former ? CHANGE_UP_ARROW : CHANGE_DOWN_ARROW;
};

/** Takes a team in. The same record comes back when nothing about it has changed, and its row isn't drawn anew. */
function rankState(
  held: TeamRankState | undefined,
  data: TeamRankState['data'],
  teamType: TeamType,
  matchStatus?: number,
): TeamRankState {
  if (!held) {
    const isOver = matchStatus === Match.MATCH_STATUS.COMPLETED;
    return { data, change: isOver ? null : CHANGE_STATUS_QUO, teamType };
  }
  const next: TeamRankState = {
    data,
    change: markOf(held.data.rank, data.rank),
    teamType: teamType === TEAM_TYPE.MY_TEAM ? teamType : held.teamType,
  };
  return deepEqual(held, next) ? held : next;
}

const byRank = (one: LeaderboardEntry, other: LeaderboardEntry) =>
  one.rank - other.rank || one.teamId - other.teamId;

/** The user's teams and the expert's, which every page and push may tell of. */
function takeKnown(
  state: LeaderboardState,
  { myTeam = [], expertTeamDetails }: LeaderboardUpdate,
  { matchStatus, expert: place }: LeaderboardRules,
) {
  const teams = new Map(state.teams);
  const myTeams = new Map(state.myTeams);
  for (const entry of myTeam) {
    myTeams.set(entry.teamId, entry);
    teams.set(entry.teamId, rankState(teams.get(entry.teamId), entry, TEAM_TYPE.MY_TEAM, matchStatus));
  }
  const expert = expertTeamDetails ? { ...state.expert, ...expertTeamDetails } : state.expert;
  if (expertTeamDetails && expert && place !== 'among others') {
    teams.set(expert.teamId, rankState(teams.get(expert.teamId), expert, TEAM_TYPE.EXPERT_TEAM, matchStatus));
  }
  const isOther = (teamId: number) =>
    !myTeams.has(teamId) && (place === 'among others' || teamId !== expert?.teamId);
  return { teams, myTeams, expert, isOther };
}

/** The top of the list as it stands now. */
function takeFirstPage(
  state: LeaderboardState,
  update: LeaderboardUpdate,
  rules: LeaderboardRules,
): LeaderboardState {
  const { isOther, teams, myTeams, expert } = takeKnown(state, update, rules);
  const { leaderboard: rows, pagingToken } = update;
  // Equal tokens mean equal standings: the marks of the last change stay.
  const isRepeat =
    rules.matchStatus === Match.MATCH_STATUS.LIVE && !!state.token && state.token === pagingToken;
  for (const row of rows ?? []) {
    const held = teams.get(row.teamId);
    if (!isOther(row.teamId) || (held && isRepeat)) continue;
    teams.set(row.teamId, rankState(held, row, TEAM_TYPE.OTHERS_TEAM, rules.matchStatus));
  }
  // A push may tell of the user's team alone: then the others stand as they did.
  const isLed = !!update.expertTeamDetails || (!rows && state.order[0] === expert?.teamId);
  const order = new Set([
    ...(rules.expert === 'first' && isLed && expert ? [expert.teamId] : []),
    ...[...myTeams.values()].sort(byRank).map(({ teamId }) => teamId),
    ...(rows?.map(({ teamId }) => teamId) ?? state.order).filter(isOther),
  ]);
  return {
    ...state,
    teams,
    myTeams,
    expert,
    order: deepEqual(state.order, [...order]) ? state.order : [...order],
    token: pagingToken || state.token,
  };
}

/** Ranks move between two pages: a team that is in the list already keeps its place there. */
function takeLaterPage(
  state: LeaderboardState,
  update: LeaderboardUpdate,
  rules: LeaderboardRules,
): LeaderboardState {
  const { isOther, ...known } = takeKnown(state, update, rules);
  const { leaderboard: rows = [], pagingToken } = update;
  const isRepeat = !!state.token && state.token === pagingToken;
  const listed = new Set(state.order);
  const added = isRepeat ? [] : rows.filter(({ teamId }) => isOther(teamId) && !listed.has(teamId));
  for (const row of added) {
    const held = known.teams.get(row.teamId);
    known.teams.set(row.teamId, rankState(held, row, TEAM_TYPE.OTHERS_TEAM, rules.matchStatus));
  }
  return {
    ...state,
    ...known,
    order: added.length ? [...new Set([...state.order, ...added.map(({ teamId }) => teamId)])] : state.order,
    token: pagingToken || state.token,
    isComplete: rows.length < PAGE || !(added.length || isRepeat),
  };
}

/** A page that the service was asked for. */
export function takeReply(
  state: LeaderboardState,
  reply: LeaderboardUpdate,
  isFirstPage: boolean,
  rules: LeaderboardRules,
): LeaderboardState {
  // It names all of the user's teams: one that is missing has given up its place, maybe on another phone.
  const former = reply.myTeam?.length ? { ...state, myTeams: new Map() } : state;
  const next = isFirstPage ? takeFirstPage(former, reply, rules) : takeLaterPage(state, reply, rules);
  const dropsCutOff =
    rules.expert === 'apart' ||
    rules.matchStatus === Match.MATCH_STATUS.ABANDONED ||
    (rules.pairsCutOff && !!reply.expertTeamDetails);
  return {
    ...next,
    isFirstPage,
    isLoaded: true,
    isComplete: isFirstPage ? (reply.leaderboard?.length ?? 0) < PAGE : next.isComplete,
    lbDetails: reply.lbDetails ?? (dropsCutOff ? undefined : state.lbDetails),
    baseRankPercent: reply.baseRankPercent || state.baseRankPercent,
  };
}

/**
 * A push tells little of the user's team. The rest comes from the push's list, or from what was known before.
 * What a rank wins is kept only while the team has that rank.
 */
function completeOwn(state: LeaderboardState, entry: LeaderboardEntry, rows: readonly LeaderboardEntry[]) {
  const known = state.teams.get(entry.teamId)?.data;
  const { isVip, vip, perkIds } = known ?? {};
  const lasting = known?.rank === entry.rank ? known : { isVip, vip, perkIds };
  return { ...lasting, ...rows.find(({ teamId }) => teamId === entry.teamId), ...entry };
}

/** A push is the first page as it stands now, or a piece of it. */
export const takePush = (state: LeaderboardState, push: LeaderboardUpdate, rules: LeaderboardRules) => ({
  ...takeFirstPage(
    state,
    { ...push, myTeam: push.myTeam?.map((entry) => completeOwn(state, entry, push.leaderboard ?? [])) },
    rules,
  ),
  // Where the expert stands apart, a push that doesn't repeat the cut-off takes it away.
  lbDetails: rules.expert === 'apart' ? push.lbDetails : state.lbDetails,
});

/** For the first page after a switch of teams: all marks begin anew. */
export const forgetTeams = (state: LeaderboardState): LeaderboardState => ({
  ...state,
  teams: new Map(),
  myTeams: new Map(),
});
