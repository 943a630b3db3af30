/*
 * Picks one sport's lobby entries and gives back the series map with the shown series' icon
 * address filled in. The inputs stay as they were, since changes go into copies.
 */
import type { LeaderboardSummary, SeriesLeaderboardInfo } from '@/core/records/leaderboards';
import type { LobbyLeaderboard, SeriesLeaderBoards } from './rootTypes';

/** Settlement in progress, abandoned, completed. */
const SETTLED = [31, 41, 51];

/**
 * An icon of blanks only trims to an empty string, and `||` then moves on to the next one.
 */
const lobbyIconUrl = ({ bnzLobbyIcon, lobbyIcon }: SeriesLeaderboardInfo) =>
  bnzLobbyIcon?.trim() || lobbyIcon?.trim();

/**
 * What a sport's lobby shows: its running series, then the open leaderboards. Without any, the first settled
 * one.
 */
export function lobbyLeaderboards(
  seriesLeaderBoards: SeriesLeaderBoards | undefined,
  newLeaderboards: LeaderboardSummary[] | undefined,
  sportsType: number,
): { seriesLeaderBoards: SeriesLeaderBoards | undefined; shown: LobbyLeaderboard[] } {
  const shown: LobbyLeaderboard[] = [];
  let series = seriesLeaderBoards;

  const ofSport = seriesLeaderBoards?.[sportsType];
  if (ofSport && ofSport.seriesPhasedOut !== true) {
    const entry = { ...ofSport, lobbyIconUrl: lobbyIconUrl(ofSport) };
    shown.push(entry);
    series = { ...seriesLeaderBoards, [sportsType]: entry };
  }

  // `Number` lets "31" count as 31. A missing status becomes NaN, matches nothing in the list and
  // so counts as open.
  const open = newLeaderboards?.filter(({ status }) => !SETTLED.includes(Number(status))) ?? [];
  shown.push(...open);
  // Reached with nothing shown only if every leaderboard was filtered out, so the first one here
  // is a settled one.
  if (!shown.length && newLeaderboards?.[0]) shown.push(newLeaderboards[0]);

  return { seriesLeaderBoards: series, shown };
}
