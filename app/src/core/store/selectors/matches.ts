import type { MatchMap, MatchRecord } from '@/core/records/matches';
import type { AppState } from '../appStore';
import { scoreOf } from '../matchStatuses';
import type { MatchOwner } from '../slices/match';

type Status = keyof MatchMap;

/** What decides a row's place in a list, and nothing that a live score changes. */
export type MatchPlace = Pick<MatchRecord, 'matchId' | 'isJoined'>;

type Layout = { places: readonly MatchPlace[]; positions: ReadonlyMap<number, number> };

/** Gives the former answer again while no row has moved, come or gone, so that a new score costs no new index. */
function followList() {
  let matches: readonly MatchRecord[] | null = null;
  let layout: Layout = { places: [], positions: new Map() };
  return (next: readonly MatchRecord[]): Layout => {
    if (next === matches) return layout;
    matches = next;
    const { places } = layout;
    const isSame =
      next.length === places.length &&
      next.every(({ matchId, isJoined }, at) => {
        const place = places[at];
        return place?.matchId === matchId && place.isJoined === isJoined;
      });
    if (!isSame) {
      layout = {
        places: next.map(({ matchId, isJoined }) => ({ matchId, isJoined })),
        positions: new Map(next.map(({ matchId }, at) => [matchId, at])),
      };
    }
    return layout;
  };
}

const layouts = {
  matches: { 1: followList(), 2: followList(), 3: followList() },
  mymatches: { 1: followList(), 2: followList(), 3: followList() },
};

/** Whole records: for rules that need them. A list of rows takes `selectMatchPlaces`. */
export const selectMatches = (state: AppState, status: Status, owner: MatchOwner = 'matches') =>
  state.match.list[owner][status];

/** For a list of rows: stays the same object while scores change. */
export const selectMatchPlaces = (state: AppState, status: Status, owner: MatchOwner = 'matches') =>
  layouts[owner][status](state.match.list[owner][status]).places;

/** For a row: the one record that it shows. */
export const selectMatch = (
  state: AppState,
  status: Status,
  matchId: number,
  owner: MatchOwner = 'matches',
): MatchRecord | undefined => {
  const matches = state.match.list[owner][status];
  const position = layouts[owner][status](matches).positions.get(matchId);
  return position === undefined ? undefined : matches[position];
};

/** A countdown, a date or a score, as the match's status asks for. */
export const selectMatchStatusText = (state: AppState, status: Status, matchId: number) => {
  const { upcomingMatchStatus, liveMatchStatus, completedMatchStatus } = state.match;
  if (status === 1) return upcomingMatchStatus[matchId];
  return scoreOf(status === 2 ? liveMatchStatus : completedMatchStatus, matchId);
};
