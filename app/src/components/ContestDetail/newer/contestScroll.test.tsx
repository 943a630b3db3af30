/*
 * Tests the contest page as a whole, from the tabs down to the rows, with the server's reply given
 * to showBoard. Most tests build a contest, show the page in a certain match status, press by test
 * id and read the text on the screen. The web view, the score header and the long list are
 * replaced, so that the page can be rendered plainly. The last test calls factsOf directly,
 * without rendering.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { type ReactElement, useState } from 'react';
import { ContestPlaceProvider } from '@/components/Contests/contestPlace';
import { joinedTeams, sampleContest } from '@/components/Contests/testing/sampleContest';
import {
  sampleExpert,
  samplePage,
  sampleTeam,
  teamsFrom,
} from '@/components/Leaderboard/testing/sampleBoard';
import { showBoard } from '@/components/Leaderboard/testing/showBoard';
import { apiError } from '@/core/api/ApiError';
import { SplitTest } from '@/core/featureData/SplitTest';
import type { ContestRecord } from '@/core/records/contests';
import type { LongListProps } from '@/ui/list/LongListProps';
import { CardText } from '@/ui/text/CardText';
import { ContestScroll } from './ContestScroll';
import { factsOf } from './description/factsOf';

jest.mock('@/ui/web/AppWebView', () => ({ AppWebView: () => null }));
jest.mock('@/components/Scores/scoreHeader/ScoreHeaderV2', () => ({ ScoreHeaderV2: () => null }));
// Stands in for the long list by drawing every row at once, so no row is missing from a query for
// want of scrolling. Header, sticky part and rows keep their order, and the empty component
// appears only without data. Jest lifts the mock above the imports, which is why Fragment is
// fetched inside it.
jest.mock('@/ui/list/LongList', () => ({
  LongList: ({ data, renderItem, ...parts }: LongListProps<number>) => {
    const { Fragment } = jest.requireActual('react');
    return (
      <>
        {parts.ListHeaderComponent}
        {parts.StickyComponent}
        {data?.map((item, index) => (
          <Fragment key={item}>{renderItem({ item, index })}</Fragment>
        ))}
        {data?.length ? null : parts.ListEmptyComponent}
      </>
    );
  },
}));

/**
 * Written as literals so that they fit the narrow type of the status; MatchWithEnd relies on that
 * for its 2 | 3.
 */
const [UPCOMING, LIVE, COMPLETED] = [1, 2, 3] as const;
/**
 * The optional teamId is the team that the page is opened for; the test against a mark needs it.
 */
const page = (contest: ContestRecord, teamId?: number) => (
  <ContestScroll contest={contest} params={{ matchId: 5, contestId: 7, teamId }} />
);
/**
 * The asynchronous act lets what a press sets off, such as a resolved request, settle before the
 * test goes on. Without the await the next query could see the old screen.
 */
const press = (id: string) => act(async () => void fireEvent.press(screen.getByTestId(id)));

/** A live match that ends at a press. */
function MatchWithEnd({ children }: { children: ReactElement }) {
  // The status is held above the page, so ending the match updates the mounted page instead of
  // showing a new one. That is what lets a test see whether the tab survives.
  const [matchStatus, setStatus] = useState<2 | 3>(LIVE);
  const match = { matchId: 5, matchStatus, myMatch: true, matchStatusStr: '' };
  return (
    <ContestPlaceProvider matchId={5} match={match} isLBOnAllContests={false} actions={{}}>
      <CardText id="end" onPress={() => setStatus(COMPLETED)} />
      {children}
    </ContestPlaceProvider>
  );
}

// The page opens on the prizes, so no request may have gone out by then. Two visits to the
// leaderboard with the prizes in between make exactly two requests: coming back doesn't settle for
// the rows of the first visit.
test('who can still join sees the prizes first; the teams are asked for each time that the user comes to them', async () => {
  const { getLeaderboard } = await showBoard(page(sampleContest()), UPCOMING, samplePage(teamsFrom(1, 3)));
  screen.getByText('₹100');
  expect(getLeaderboard).not.toHaveBeenCalled();
  await press('Leaderboard-Tab');
  screen.getByText('user3 (Team 1)');
  await press('Prize Breakup-Tab');
  expect(screen.queryByText('user3 (Team 1)')).toBeNull();
  await press('Leaderboard-Tab');
  expect(getLeaderboard).toHaveBeenCalledTimes(2);
});

// None of these cases presses a tab: with this prizeType the page already stands on the
// leaderboard. The second case gets three teams from the server and must still not show them, and
// the third gets an error in place of a page.
test.each([
  ['nobody is in', sampleContest({ prizeType: 1 }), samplePage([]), 'No team has joined the contests yet'],
  [
    'the others are hidden',
    sampleContest({ prizeType: 1, displayAttributes: { dyw: true } }),
    samplePage(teamsFrom(1, 3)),
    'Join the contest to view your competitors',
  ],
  ['the teams did not come', sampleContest({ prizeType: 1 }), apiError(500, 'Not now'), 'Try Again'],
])('in the place of the teams when %s', async (_, contest, reply, text) => {
  await showBoard(page(contest), UPCOMING, reply);
  screen.getByText(text);
  expect(screen.queryByText('user1 (Team 1)')).toBeNull();
});

// The expert and the cut-off come with the page of teams and not with the contest, so both are put
// into the reply.
test('over the ranks stand the expert and the cut-off once a page has told of them', async () => {
  // The multiplier for VIPs differs on purpose: the expected text uses the plain one, 1.5 times
  // 100, which is 150.
  const contest = sampleContest({
    contestCategoryType: 2,
    prizeDetails: { multiplier: 1.5, vipMultiplier: 2, entryPerPlayer: 100, winningPerPlayer: 150 },
  });
  const lbDetails = { percent: 12, rank: 340, score: 512.5, formulaType: 2 as const };
  const reply = samplePage([sampleTeam(1)], { expertTeamDetails: sampleExpert(), lbDetails });
  const { route } = await showBoard(page(contest), LIVE, reply);
  expect(screen.getByText(/^You win/)).toHaveTextContent('You win 1.5X ₹100 = ₹150');
  screen.getByText('12% Ranks = 340');
  // Pressing the expert must lead to the preview of the expert's own team, with the id and type
  // that came in the reply.
  await press('bte-expert-loginid');
  expect(route()).toMatchObject({ name: 'TeamPreview', params: { teamId: 900, teamType: 'E' } });
});

// The same ₹150 is reached in two ways. Over the contest it is the sum of two teams, 100 and 50;
// in the row it is a single team's prize of 100 and its additional 50, which stay separate.
test('what the user has won stands over a finished contest, and in his row', async () => {
  const [one, other] = joinedTeams(2);
  const contest = sampleContest({
    userJoinedTeams: [
      { ...one, prizeAmount: 100 },
      { ...other, prizeAmount: 50, ticketName: 'Daily', whiteGoods: 'Watch' },
    ] as never,
  });
  const own = sampleTeam(2, { prizeAmount: 100, additionalDYWWinning: 50, ticketName: 'Daily' });
  // The page of ranks is empty and the team comes as myTeam only, so the row found must be the
  // user's own. Its text runs from the rank through the name and the winnings to the points.
  await showBoard(page(contest), COMPLETED, samplePage([], { myTeam: [own] }));
  screen.getByText('You won ₹150');
  screen.getByText('You won a ticket');
  screen.getByText('You won Watch');
  expect(screen.getByTestId('my-2')).toHaveTextContent('2user2 (Team 1)Won₹100+₹50+Daily998');
});

// The team has 30 points against a mark of 40, hence the 10 in both texts. The team's id is 3, the
// same as the one the page is opened for.
test('against a mark only the team that the page was opened for is followed', async () => {
  const contest = sampleContest({
    contestCategoryType: 4,
    mileStoneDetails: [{ score: 40, multiplier: 2, prizeValue: 200, selected: true }],
    userJoinedTeams: [
      { userTeamId: 3, userTeamName: 'Team 1', uName: 'asha', scoreToBeat: 40, multiplier: 2, score: 30 },
    ],
  });
  // The board is empty here, since the performance tab takes its figures from the contest's joined
  // teams.
  await showBoard(<MatchWithEnd>{page(contest, 3)}</MatchWithEnd>, LIVE, samplePage([]));
  await press('Your Performance-Tab');
  screen.getByText('You are 10 points away from winning ₹200');
  screen.getByText('Reward : 2X');
  // The end of the match doesn't take the user away from what he reads.
  await press('end');
  // No tab is pressed after the end: the new wording can only be there if the page stayed on the
  // performance tab and was redrawn with the new status.
  screen.getByText('You missed the target just by 10 points');
});

// An absent perkIds and an empty one mean different things: absent, the booster's status is shown;
// empty, it is not, although the list names no booster.
test('a team that once had a booster takes no other one, even with an empty list of them', async () => {
  jest.spyOn(SplitTest, 'getBoostersOrVIPJourney').mockReturnValue(2);
  const [team] = joinedTeams(1);
  const boosterDetails = [
    { perkId: 8, name: 'Perk', iconUrl: 'icon.svg', usp: 'Twice', boosterMultiplier: 2 },
  ];
  // Only perkIds varies between the two pages. One team is also the most that may join, so the
  // sole team decides what is offered.
  const contest = (perkIds?: number[]) =>
    sampleContest({
      maxJoinTeamCount: 1,
      userJoinedTeams: [{ ...team, perkIds } as never],
      displayAttributes: { boosterDetails },
      perks: [{ id: 8, name: 'Perk', imgUrl: '', cost: 5, appliedTimes: 0, coinsDeficient: 0 }],
    });
  await showBoard(page(contest()), UPCOMING, samplePage([]));
  screen.getByTestId('booster-status-8');
  await showBoard(page(contest([])), UPCOMING, samplePage([]));
  screen.getByText('Twice');
  // The text 'Twice' found just before proves that the booster itself is still described, so it is
  // only its status that is gone.
  expect(screen.queryByTestId('booster-status-8')).toBeNull();
});

// Boosters 8 and 9 share a multiplier of 2, so telling them apart by that number would lose one of
// them.
test('two facts at first, by their place: boosters may multiply by the same number', () => {
  const booster = (perkId: number) => ({ perkId, name: 'Perk', iconUrl: 'icon.svg', boosterMultiplier: 2 });
  const contest = sampleContest({
    displayAttributes: { boosterDetails: [booster(8), booster(9)] },
    entryType: '1,2',
    ticketName: 'Daily',
    entryFeeDesc: '["First note"]',
  });
  // The two boosters use up the two places, so the ticket and the note are held back and hasMore
  // is true. With the last argument true both appear. With the second one false the boosters drop
  // out, the two remaining facts fit, and nothing more is left to show.
  const few = factsOf(contest, true, false);
  expect(few).toMatchObject({ hasMore: true, takesTicket: false, notes: [] });
  expect(few.boosters.map(({ perkId }) => perkId)).toEqual([8, 9]);
  expect(factsOf(contest, true, true)).toMatchObject({ takesTicket: true, notes: ['First note'] });
  // Without boosters the ticket and the note are all that there is.
  expect(factsOf(contest, false, false)).toMatchObject({ hasMore: false, boosters: [] });
});
