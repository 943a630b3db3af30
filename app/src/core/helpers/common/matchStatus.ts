import { Match } from '@/core/constants/Match';
import { Screen } from '@/core/constants/Screen';

const { LIVE, COMPLETED, ABANDONED } = Match.MATCH_STATUS;

export type FootballScore = {
  team1Name: string;
  team1Score: string;
  time: string;
  team2Score: string;
  team2Name: string;
};

/** Without a blank to cut at, the text is the first part. */
const cut = (text: string, at: number): [string, string] =>
  at < 0 ? [text, ''] : [text.slice(0, at).trim(), text.slice(at).trim()];

/** Takes "MUM 2,67 min,1 GOA" apart; any other text comes back as it is. */
export function getMatchStatusStringForFootball(text: string): FootballScore | string {
  const [first, time, second] = text.split(',');
  if (first === undefined || time === undefined || second === undefined) return text;
  const [team1Name, team1Score] = cut(first, first.lastIndexOf(' '));
  const [team2Score, team2Name] = cut(second, second.indexOf(' '));
  return { team1Name, team1Score, time, team2Score, team2Name };
}

const joinInnings = (text: string) => text.split(':').join(' | ');

function lobbyText(text: string, status: number) {
  if (!text.includes(':')) return getMatchStatusStringForFootball(text);
  if (status === LIVE) return text.slice(text.lastIndexOf(':') + 1);
  return status === COMPLETED ? joinInnings(text) : text;
}

/** The score as the lobby's tiles tell it: of a live match only the innings being played. */
export function shortMatchStatus(text: string | null | undefined, status: number) {
  if (text) return lobbyText(text, status);
  if (status === LIVE) return 'Live';
  return status === COMPLETED ? 'Completed' : undefined;
}

/** The score as the contest screens tell it. */
export function longMatchStatus(text: string | null | undefined, status: number) {
  if (text) return text.includes(':') ? joinInnings(text) : getMatchStatusStringForFootball(text);
  if (status === LIVE) return 'Match is yet to start';
  return status === COMPLETED ? 'Match is Completed' : undefined;
}

export function getMatchStatusString(
  text: string | null | undefined,
  status: number,
  screen: string,
): FootballScore | string | undefined {
  if (status === ABANDONED) return 'Abandoned';
  if (screen === Screen.MATCH_CENTER) return shortMatchStatus(text, status);
  return screen === Screen.CONTESTS ? longMatchStatus(text, status) : undefined;
}
