import type { ContestRecord } from '@/core/records/contests';
import type { MatchMap, MatchRecord } from '@/core/records/matches';
import type { AppState } from '@/core/store/appStore';
import type { ContestList } from '@/core/store/contestLists';
import { selectSessionId, selectUserId } from '@/core/store/selectors/user';

/**
 * Flattens the lists into one: { 1: [a], 2: [], 3: [b] } gives [a, b], and a missing map gives an
 * empty list.
 */
const everyMatch = (lists: MatchMap | undefined): MatchRecord[] => Object.values(lists ?? {}).flat();

/**
 * Compares with ===, so an id given as the string '7' doesn't find contest 7.
 */
const contestIn = (list: ContestList | undefined, contestId: unknown): ContestRecord | undefined =>
  list?.contests?.find((contest) => contest.contestId === contestId);

/** What event definitions may ask of the store. */
export class TaxonomyStoreReader {
  constructor(private readonly store: { getState: () => AppState }) {}

  getFullState = () => this.store.getState();

  /**
   * Uses || so that an empty agent in the configuration also falls through to the runtime's own.
   */
  getUserAgent = (): string =>
    this.getFullState().root.configData.userAgent || globalThis.navigator?.userAgent || '';

  getSessionId = () => selectSessionId(this.getFullState());

  getUserId = () => selectUserId(this.getFullState());

  /** The open list first, then the joined contests. */
  getContestById(contestId: unknown) {
    const { contests, joinedcontests } = this.getFullState();
    return contestIn(contests.list, contestId) ?? contestIn(joinedcontests.list, contestId);
  }

  getContestsData = (): ContestList => this.getFullState().contests.list ?? { contests: [] };

  getMatches = () => everyMatch(this.getFullState().match.list.matches);

  getMatchById = (matchId: unknown) => this.getMatches().find((match) => match.matchId === matchId);

  getGeoLocation = (): Record<string, unknown> => this.getFullState().root.configData.geo ?? {};

  /**
   * Here ?? replaces just null and undefined; a 0 would be kept.
   */
  getDiagonalScreenSize = () => this.getFullState().root.configData.diagonalScreenSize ?? '';

  getIPAddress = () => this.getFullState().root.configData.ip ?? '';

  getIsMatchSquadHavingFirstTeamFlag = () => this.getFullState().matchSquad.data?.isFirstTeam;

  getPlayerFromMatchSquadById = (playerId: unknown) =>
    this.getFullState().matchSquad.data?.players?.find((player) => player.id === playerId);

  getSportsType = () => this.getFullState().match.sportsType;

  getDefaultSportsType = () => this.getFullState().match.defaultSportsType;
}
