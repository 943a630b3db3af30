/*
 * Renders the card for a completed match and checks the prize's accessibility label for cash, for
 * a ticket and for both together, along with the points of an expert who has none.
 */
import { screen } from '@testing-library/react-native';
import type { MatchOfContests } from '../../Contests/contestPlace';
import { showCard } from '../../Contests/olderCards/testing/showCard';
import { sampleContest } from '../../Contests/testing/sampleContest';
import { BTEJoinedContestCard } from './BTEJoinedContestCard';

test.each([
  [{ prizeAmount: 40 }, '₹40'],
  [{ ticketName: 'Daily Ticket' }, 'Daily Ticket'],
  [{ prizeAmount: 40, ticketName: 'Daily Ticket' }, '₹40 + Daily Ticket'],
])('what was won against an expert without points is read out: %j', (won, spoken) => {
  const team = { userTeamId: 1, userTeamName: 'Team 1', uName: 'asha', rank: 1, ...won };
  const contest = sampleContest({ contestCategoryType: 2, userJoinedTeams: [team] });
  // The card draws a prize only for a completed match with a best team, so the status matters here
  // as much as the team does.
  const match: MatchOfContests = { myMatch: true, matchStatusStr: 'Completed', matchStatus: 3 };
  showCard(<BTEJoinedContestCard contest={contest} />, { match });
  expect(screen.getByTestId(/^bte-prize-(only|cash)/).props.accessibilityLabel).toBe(spoken);
  expect(screen.getByTestId('expert-points')).toHaveTextContent('Points - 0');
});
