/*
 * Builds the texts and links with which a user invites others to a private contest. Both kinds of
 * message open with the same challenge, made from the sport and the teams, and end with a line for
 * the link. One gives the invite code in words, the other the prize and the entry fee. Missing
 * match or contest details fall back to general words, an empty text or zero.
 */
import { DeepLink } from '@/core/constants/DeepLink';
import { Match } from '@/core/constants/Match';
import { SplitTest } from '@/core/constants/SplitTest';
import type { ContestRecord } from '@/core/records/contests';
import type { MatchRecord } from '@/core/records/matches';

type InvitedMatch = Partial<Pick<MatchRecord, 'sportsType' | 'team1' | 'team2'>> | null | undefined;
type InvitedContest = Partial<Pick<ContestRecord, 'inviteCode' | 'totalPrizeAmount' | 'entryFee'>>;

/** Which view of the private contests a link was shared from. */
const SOURCES = ['a', 'b', 'c'];
const MEDIUM = 'PrivateContest';

/**
 * The source is an index into the list above: 1 gives `utm_source=b`. An index outside it leaves
 * the value empty, and the link is still built.
 */
export const getInviteCodeUrl = (inviteCode: string | undefined, source: number, medium: string) =>
  `${DeepLink.URL.invite}${inviteCode ?? ''}?utm_source=${SOURCES[source] ?? ''}&utm_medium=${medium}`;

const sportName = (match: InvitedMatch) =>
  (match?.sportsType && Match.SPORTS_TAB_ID_DETAIL[match.sportsType]) || 'fantasy sports';

/**
 * Both teams or none: an empty text also tells the callers to choose the shorter layout.
 */
const teamsOf = (match: InvitedMatch) =>
  match?.team1 && match.team2 ? `${match.team1.dName} vs ${match.team2.dName}` : '';

/**
 * The space after the teams belongs to the inner text, so that leaving them out doesn't put two
 * spaces before "Private".
 */
const challenge = (sport: string, teams: string) =>
  `Let's settle this! Who's the boss when it comes to ${sport}? Play with me in an exclusive ${
    teams && `${teams} `
  }Private Contest on Zorvani!`;

export function getInviteCodeMessage(inviteCode: string, match: InvitedMatch): string {
  const teams = teamsOf(match);
  const code = teams
    ? [' '.repeat(6), 'Enter the Private Contest using ', `Code: ${inviteCode}`]
    : [' '.repeat(8), `Enter the Private Contest using code: ${inviteCode}`];
  const url = getInviteCodeUrl(inviteCode, SplitTest.PRIVATE_CONTEST_REVAMP_OLD_VIEW, MEDIUM);
  return [challenge(sportName(match), teams), ...code, `URL: ${url}`].join('\n');
}

function prizeMessage(contest: InvitedContest, match: InvitedMatch, sport: string, lastLine: string): string {
  const teams = teamsOf(match);
  // The blank lines hold spaces, four with teams and two without.
  const blankLine = ' '.repeat(teams ? 4 : 2);
  return [
    challenge(sport, teams),
    blankLine,
    `Prize money: Rs.${contest.totalPrizeAmount ?? 0}`,
    `Entry fee: Rs.${contest.entryFee ?? 0}`,
    blankLine,
    lastLine,
  ].join('\n');
}

export const getNewInviteCodeMessage = (contest: InvitedContest, match: InvitedMatch, source: number) =>
  prizeMessage(
    contest,
    match,
    sportName(match),
    `Join by clicking on the link: ${getInviteCodeUrl(contest.inviteCode, source, MEDIUM)}`,
  );

/** For share sheets that add the link themselves. */
export const getNewInviteMessage = (contest: InvitedContest, match: InvitedMatch) =>
  prizeMessage(contest, match, 'Cricket', 'Join by clicking on the link:');
