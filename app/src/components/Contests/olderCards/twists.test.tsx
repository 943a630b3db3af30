/*
 * Tests the special contest cards by drawing them through showCard, pressing elements by test id
 * and checking the mocked screen actions, the queued analytics or the text. The contests come from
 * two small builders over sampleContest, whose id 7 ends most of the test ids. The timed tests
 * stand apart because they need fake timers.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ContestRecord } from '@/core/records/contests';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { joinedTeams, sampleContest } from '../testing/sampleContest';
import { DYWWinAnimation } from './doubled/DYWWinAnimation';
import { BTEContestCard } from './expert/BTEContestCard';
import { BTEContestTile } from './expert/BTEContestTile';
import { BTESuperMegaContestCard } from './expert/BTESuperMegaContestCard';
import { SuperMegaContestCard } from './superMega/SuperMegaContestCard';
import { showCard } from './testing/showCard';
import { VipNormalContestCard } from './vip/VipNormalContestCard';

// Jest lifts these mocks above the imports, so they are in place before the cards load.
jest.mock('@/ui/web/AppWebView', () => ({ AppWebView: () => null }));
// Without the native driver animations run in JavaScript, where fake timers can move them on.
jest.mock('@/ui/common/motion', () => ({ motion: { isInteraction: false, useNativeDriver: false } }));
/**
 * The spy replaces the real queue for all tests here, so no event leaves them.
 */
const queue = jest.spyOn(Taxonomy, 'queue').mockImplementation(() => {});
// Clearing forgets the calls but keeps the empty implementation.
beforeEach(() => queue.mockClear());

const press = (id: string) => fireEvent.press(screen.getByTestId(id));
const prizeDetails = { multiplier: 2, vipMultiplier: 3, entryPerPlayer: 50, winningPerPlayer: 100 };
/**
 * The given fields are spread last, so a test can also take a default away by passing undefined,
 * as the one for missing details does.
 */
const expert = (fields: Partial<ContestRecord> = {}) =>
  sampleContest({ contestCategoryType: 2, maxJoinees: 0, expertName: 'Ziva', prizeDetails, ...fields });
/**
 * The fee of 100 matters below, where the wins are counted against it.
 */
const parent = (fields: Partial<ContestRecord> = {}) =>
  sampleContest({ isParent: true, contestName: '5 in a row', entryFee: 100, ...fields });

test('a button on a card never opens the contest as well', () => {
  const { actions } = showCard(<BTEContestCard contest={expert()} />);
  press('bteccps-7');
  press('ccj-7');
  expect(actions.openPrizes).toHaveBeenCalledTimes(1);
  expect(actions.validateJoin).toHaveBeenCalledTimes(1);
  expect(actions.openContest).not.toHaveBeenCalled();
  // The card itself is pressed last: openContest has to be checked at zero before this press
  // raises it to one.
  press('btecc-7');
  expect(actions.openContest).toHaveBeenCalledTimes(1);
});

test('what members of the club win is reckoned, what others win is told; it may be for members only', () => {
  const { update } = showCard(<BTEContestTile contest={expert()} />);
  // The 150 stands nowhere in prizeDetails and has to come from 3 × 50, whereas the 100 is there
  // as winningPerPlayer.
  expect(screen.getByTestId('vip-ps-7')).toHaveTextContent(/^3x\s+₹50 = ₹150$/);
  expect(screen.getByTestId('non-ps-7')).toHaveTextContent(/^2x\s+₹50 = ₹100$/);
  update(<BTEContestTile contest={expert({ vipExclusive: true })} />);
  expect(screen.queryByTestId('non-ps-7')).toBeNull();
});

test.each([
  ['expert', <BTEContestCard key="" contest={expert({ prizeDetails: undefined, expertName: undefined })} />],
  ['expert of several matches', <BTESuperMegaContestCard key="" contest={sampleContest()} />],
  ['several matches', <SuperMegaContestCard key="" contest={parent({ prizeStructure: [] })} />],
])('a card without its details still offers the join: %s', (_, card) => {
  showCard(card);
  // getByTestId throws when nothing matches, so this line is the assertion.
  screen.getByTestId('ccj-7');
});

test('on its page a match of several always joins with the plain label', () => {
  const contest = expert({ userJoinedTeams: joinedTeams(1), parentContest: parent() });
  const { actions, update } = showCard(<BTESuperMegaContestCard contest={contest} />);
  press('ccj-7');
  update(<BTESuperMegaContestCard contest={contest} isOnPage />);
  press('ccj-7');
  // The pattern skips the first, second and fourth arguments. The same joined team gives "Join +"
  // in the list and "Join" on the page, while the third argument stays 0.
  expect(actions.validateJoin.mock.calls.map(([, , from, , data]) => [from, data.joinLabel])).toEqual([
    [0, 'Join +'],
    [0, 'Join'],
  ]);
});

test('who has won nothing yet can look at the way too; a join tells the discount', () => {
  const { actions, update } = showCard(<SuperMegaContestCard contest={parent()} />);
  press('sm-contest-desc-goto-7');
  const { T_CONTEST_CLICK_BEAT_FOR_EXPERT } = TaxonomyEvents.CONTESTS;
  // Without winDiscInfo both numbers are reported as 0 and not left out.
  const told = { totalBTEMatchWin: 0, currentDiscount: 0, contestFlag: 2 };
  expect(queue).toHaveBeenCalledWith(T_CONTEST_CLICK_BEAT_FOR_EXPERT, told);
  expect(actions.openSuperMega).toHaveBeenCalledTimes(1);

  // Two wins at 50 each use up the fee of 100, so the amount left is 0. That 0 has to survive as a
  // value: SuperMegaFee uses ??, which keeps it and does not turn to the contest's
  // discountedEntryFee.
  const winDiscInfo = { winDiscIds: [1, 2], perWinDisc: 50, totalWonCnt: 2, discPerc: 50 };
  update(<SuperMegaContestCard contest={parent({ winDiscInfo })} mode="page" />);
  screen.getByText('1 Free entry');
  screen.getByText('Free');
  press('ccj-7');
  expect(actions.validateJoin).toHaveBeenCalledWith(5, expect.anything(), 1, 0, {
    joinLabel: 'Join',
    initPoint: 'contestDetailCard',
    additionalInfo: { discountInfo: { text: '1 Free entry', amount: 0 } },
  });
});

describe('in time', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());
  // act lets React apply what the timers changed before the next query.
  const wait = (time: number) => act(() => void jest.advanceTimersByTime(time));
  // The place of the touch is given by hand, as no real touch supplies one.
  const touch = (id: string) => fireEvent.press(screen.getByTestId(id), { nativeEvent: { pageX: 40 } });

  test('on gold a second touch gives the bubble its time again, elsewhere it goes with the first', () => {
    const text = 'You can join this contest with 3 teams.';
    const { update } = showCard(<VipNormalContestCard contest={sampleContest({ vipExclusive: true })} />);
    touch('legend-7-M');
    wait(2000);
    touch('legend-7-M');
    // Four seconds after the first touch but two after the second the bubble still stands, so the
    // second touch began its time anew.
    wait(2000);
    screen.getByText(text);
    update(<SuperMegaContestCard contest={parent()} />);
    touch('newContestMultiTeamJoined-7');
    wait(2000);
    touch('newContestMultiTeamJoined-7');
    // This is 3.5 seconds after the first touch and only 1.5 after the second; the bubble is gone,
    // so the second did not prolong it.
    wait(1500);
    expect(screen.queryByText(text)).toBeNull();
  });

  test('a win is celebrated for four seconds, once', () => {
    const end = jest.fn();
    showCard(<DYWWinAnimation imageUrl="won.svg" onComplete={end} />);
    wait(3900);
    expect(end).not.toHaveBeenCalled();
    // The clock now stands at 6900, far enough past four seconds for a repeated call to show in
    // the count.
    wait(3000);
    expect(end).toHaveBeenCalledTimes(1);
  });
});
