/*
 * Draws whole cards, presses them and checks what reaches the actions, the store and the event
 * queue. Most tests go through show, which builds a contest from a few changed fields and returns
 * it with the mocked actions, the store and an update function. Update draws again in the same
 * tree, which is how the tests follow a contest that changes, leaves the screen or moves to its
 * own page. Test IDs end in the contest's ID, which is 7 unless a test sets another.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { View } from 'react-native';
import { getAllHMSData } from '@/core/actions/hmsActions';
import type { ContestRecord } from '@/core/records/contests';
import { createAppStore } from '@/core/store/appStore';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { ContestTile } from '../olderCards/ContestTile';
import { showCard } from '../olderCards/testing/showCard';
import { joinedTeams, sampleContest } from '../testing/sampleContest';
import { ContestCardV2 } from './ContestCardV2';
import type { CardPlace } from './cardPlace';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));
jest.mock('@/ui/web/AppWebView', () => ({ AppWebView: () => null }));
/**
 * Replaces the sending of events for all tests here, and keeps the calls so that a test can count
 * them.
 */
const queue = jest.spyOn(Taxonomy, 'queue').mockImplementation(() => {});
// Clears the recorded calls but leaves the replacement in place, so each test counts only its own
// events.
beforeEach(() => queue.mockClear());

const section = { sectionId: 4, sectionType: 3 };
/**
 * What sectionDataOf makes of the section above: neither sortBy nor filters is given, so both
 * flags are 0.
 */
const sectionData = { ...section, versionId: 1, isSortApplied: 0, isFilterApplied: 0 };
const card = (contest: ContestRecord, place: CardPlace = 'section') => (
  <ContestCardV2 contest={contest} place={place} section={section} />
);
/**
 * Nothing here clears its calls, so the counts in the test of private contests hold because no
 * other test hands it to a card.
 */
const invite = jest.fn();
/**
 * A place left out arrives as undefined, which lets the default of card apply, so such a contest
 * stands in a section.
 */
const show = (fields: Partial<ContestRecord>, place?: CardPlace) => {
  const contest = sampleContest(fields);
  return { contest, ...showCard(card(contest, place)) };
};
const press = (id: string) => fireEvent.press(screen.getByTestId(id));
const join = () => press('ccj-7');
const button = () => screen.getByTestId('ccj-7');

test('on a list a card leads to its contest, to its prizes and into it', () => {
  const { contest, actions, store } = show({ discountedEntryFee: 39 });
  join();
  const told = { joinLabel: '₹39', sectionData, screenType: 3, initPoint: 'contestCard' };
  // Comparing all calls also proves that there was just one. The first argument is 5 for a card on
  // a list and 1 on the contest's own page; the last is the chosen reward, which this kind of
  // contest doesn't have.
  expect(actions.validateJoin.mock.calls).toEqual([[5, contest, 0, 0, told, undefined]]);
  press('prizeStructure-7');
  expect(store.getState().prizeModal).toEqual({ currentContestId: 7, modalVisibleType: 'NORMAL' });
  expect(actions.openContest).not.toHaveBeenCalled();
  press('newContestCard-7');
  // The press on the prizes opened only their modal, so this call comes from the press on the card
  // itself.
  expect(actions.openContest).toHaveBeenCalledWith(contest, undefined, sectionData);
});

test('at the top of its own page it only joins', () => {
  const { actions, store } = show({}, 'detail');
  press('prizeStructure-7');
  press('newContestCard-7');
  expect(actions.openContest).not.toHaveBeenCalled();
  // An ID of 0 means that the prize modal was never opened for a contest.
  expect(store.getState().prizeModal.currentContestId).toBe(0);
  join();
  const [, , from, , told] = actions.validateJoin.mock.calls[0];
  expect([from, told.initPoint, told.screenType]).toEqual([1, 'contestDetailCard', 4]);
});

/**
 * Two teams are in and two are allowed, so the user has none left to add.
 */
const allTeams = { maxJoinTeamCount: 2, userJoinedTeams: joinedTeams(2) };
const dyw = { dyw: true };
// The number is how many joins one press brings: 0 for a closed button, 1 for an open one. Having
// all teams in closes it, except where dyw goes with creationType 1. Being full closes it only for
// practice, and there a maxJoinees of 0 means no limit, not a contest without room.
test.each<[string, Partial<ContestRecord>, number]>([
  ['with all teams in', allTeams, 0],
  ['that doubles its prizes by itself', { ...allTeams, displayAttributes: dyw, creationType: 1 }, 1],
  ['that was made to double its prizes', { ...allTeams, displayAttributes: dyw, creationType: 2 }, 0],
  ['that is full, for practice', { prizeType: 1, joinedTeamCount: 20 }, 0],
  ['without a limit, for practice', { prizeType: 1, maxJoinees: 0 }, 1],
  ['that is full, for cash: the service finds another', { joinedTeamCount: 20 }, 1],
  ['for a score, without rewards', { contestCategoryType: 4, mileStoneDetails: [] }, 0],
])('a contest %s', (_, fields, joins) => {
  const { actions } = show(fields);
  join();
  expect(actions.validateJoin).toHaveBeenCalledTimes(joins);
  // A press on a closed button doesn't fall through to the card.
  expect(actions.openContest).not.toHaveBeenCalled();
});

test.each([
  ['newer', (contest: ContestRecord) => card(contest)],
  ['older', (contest: ContestRecord) => <ContestTile kind="score" contest={contest} />],
])('the reward that is chosen on a %s card is still there when its row comes back', (_, draw) => {
  // Gives scores of 400, 600 and 800 with prizes of 100, 150 and 200.
  const steps = [2, 3, 4].map((multiplier) => ({
    score: 200 * multiplier,
    multiplier,
    prizeValue: 50 * multiplier,
  }));
  // The contest itself marks the reward of multiplier 2 as selected, so a join with 4 can only
  // come from the user's press.
  const mileStoneDetails = steps.map((each) => ({ ...each, selected: each.multiplier === 2 }));
  const contest = sampleContest({ contestCategoryType: 4, mileStoneDetails });
  const { actions, update } = showCard(draw(contest));
  press('bts-slider-milestone-button-7-4');
  // Putting an empty view in its place unmounts the card, as when its row leaves a list. State
  // held inside the component is lost here, so the choice has to be kept outside it.
  update(<View />);
  update(draw(contest));
  join();
  // The sixth argument of the join carries the chosen reward.
  expect(actions.validateJoin.mock.calls.map((call) => call[5]?.multiplier)).toEqual([4]);
});

test.each<[string, Partial<ContestRecord>, (contest: ContestRecord) => ReactElement]>([
  ['newer', {}, (contest) => card(contest)],
  ['newer, over several matches', { isParent: true }, (contest) => card(contest)],
  ['older', {}, (contest) => <ContestTile kind="normal" contest={contest} />],
  [
    'older, over several matches',
    { isParent: true },
    (contest) => <ContestTile kind="parent" contest={contest} />,
  ],
])('a card names the usual price from the moment at which its offer ends: %s', (_, fields, draw) => {
  // Time is faked before Date.now() is read, so that the end of the offer and the card's timers
  // run on the same clock.
  jest.useFakeTimers();
  const offer = { discountedEntryFee: 39, userPromoCodeId: 71, discountEndTime: Date.now() + 5000 };
  showCard(draw(sampleContest({ ...fields, ...offer })));
  expect(screen.getByText('₹39')).toBeVisible();
  // The offer lasts 5000 ms, so 7000 ms goes past its end with room for a timer that ticks in
  // whole seconds. No new props arrive: the card has to notice the end by itself.
  act(() => jest.advanceTimersByTime(7000));
  expect(screen.queryByText('₹39')).toBeNull();
  // Exactly one usual price may remain, so it can't also be left standing beside the button as the
  // price before the discount.
  expect(screen.getAllByText('₹49')).toHaveLength(1);
  jest.useRealTimers();
});

test('the join takes the reward on screen, also after the service took some back', () => {
  const step = (multiplier: number, selected = false) => ({
    score: 200 * multiplier,
    multiplier,
    prizeValue: 50 * multiplier,
    selected,
  });
  const mileStoneDetails = [step(2, true), step(3), step(4)];
  const { contest, actions, update } = show({ contestCategoryType: 4, mileStoneDetails });
  press('bts-slider-milestone-button-7-4');
  join();
  // Leaves multipliers 2 and 3, so the chosen 4 is gone. The join must then take 3, the last one
  // left, and not fall back to 2, which the contest marks as selected.
  update(card({ ...contest, mileStoneDetails: mileStoneDetails.slice(0, 2) }));
  join();
  expect(actions.validateJoin.mock.calls.map((call) => call[5]?.multiplier)).toEqual([4, 3]);
});

test('a private contest invites, and on its page takes in who still fits', () => {
  const friends = { isPrivate: true, contestName: 'Friends', entryFee: 0, creatorLogin: 'asha' };
  // Own actions are handed in here because the test needs inviteFriends as well as the join.
  const actions = { inviteFriends: invite, validateJoin: jest.fn() };
  const { update } = showCard(card(sampleContest(friends)), { actions });
  expect(screen.getByText('Hosted by asha')).toBeTruthy();
  // Outside its own page the button of a private contest invites, even though there is still room.
  join();
  expect(invite).toHaveBeenCalledTimes(1);
  update(card(sampleContest(friends), 'detail'));
  join();
  // A fee of 0 is told as Free. The screen type stays undefined here, while a public contest on
  // its own page tells 4.
  expect(actions.validateJoin.mock.calls[0][4]).toMatchObject({ joinLabel: 'Free', screenType: undefined });
  // With 20 teams in, the contest is full, so the same button on the same page invites again and
  // the count of joins stays at 1.
  update(card(sampleContest({ ...friends, joinedTeamCount: 20 }), 'detail'));
  join();
  expect(invite).toHaveBeenCalledTimes(2);
  expect(actions.validateJoin).toHaveBeenCalledTimes(1);
});

test('a chosen fee starts from the lowest, but not where a win counts for a contest over several matches', () => {
  const entryFeeDetails = {
    tileNumVsEfeeMap: { '1': 10, '2': 20, '3': 50 },
    defaultTileNum: 1 as const,
    minEntryFee: 10,
    maxEntryFee: 500,
  };
  const winDiscInfo = { winDiscIds: [], perWinDisc: 0, totalWonCnt: 0, discPerc: 20 };
  const parentContest = sampleContest({ contestId: 9, contestName: 'Mega', winDiscInfo });
  const { contest, store, update } = show({ contestCategoryType: 3, entryFeeDetails });
  // The lowest fee comes from minEntryFee, not from the contest's usual fee of ₹49.
  expect(button()).toHaveTextContent('Starts from ₹10');
  // Only the parent contest is added; the category still allows a choice of fee. The button
  // nevertheless names the usual fee, and the line with the offer appears and can be pressed.
  update(card({ ...contest, parentContest }));
  expect(button()).toHaveTextContent('₹49');
  fireEvent.press(screen.getByText('Avail 20% off on Mega'));
  expect(store.getState().prizeModal.modalVisibleType).toBe('BTE_WEEKLY_CROREPATI');
});

test('discounts that the user has won lower the fee of a contest over several matches', () => {
  // Two wins at 25 each take 50 off the fee of 100, which leaves ₹50. The discPerc of 20 plays no
  // part in that sum.
  const winDiscInfo = { winDiscIds: [1, 2], perWinDisc: 25, totalWonCnt: 2, discPerc: 20 };
  const { actions } = show({ isParent: true, entryFee: 100, winDiscInfo });
  join();
  expect(actions.validateJoin.mock.calls[0][4]).toMatchObject({
    joinLabel: '₹50',
    additionalInfo: { discountInfo: { text: '₹50.00 Off', amount: 50 } },
  });
});

test('a contest over several matches that only a ticket opens asks for no money', () => {
  // A won discount is present on purpose: it must not turn the label of the button back into a
  // sum.
  const winDiscInfo = { winDiscIds: [1], perWinDisc: 25, totalWonCnt: 1, discPerc: 20 };
  show({ isParent: true, entryType: '2', winDiscInfo });
  expect(button()).toHaveTextContent('Ticket');
});

test('an enhanced prize without prizes still has its way in', () => {
  // A bgDesign of 3 asks for the enhanced first prize, but there is no prize to name. The text for
  // it must be left out without taking the button along.
  const { actions } = show({ displayAttributes: { bgDesign: 3 }, prizeStructure: undefined });
  expect(screen.queryByTestId('firstPrizeText-7')).toBeNull();
  join();
  expect(actions.validateJoin).toHaveBeenCalledTimes(1);
});

test('a mark at the foot explains itself until it is touched again', () => {
  show({});
  const mark = 'footer-legend-join-type-7';
  const text = 'You can join this contest with 3 teams.';
  // The press needs an event with a position, because the mark hands it on to the tooltip.
  const touch = () => fireEvent.press(screen.getByTestId(mark), { nativeEvent: { pageX: 300 } });
  touch();
  // The 0 at the end is the place of the teams mark, counted from the right.
  expect(screen.getByTestId('tooltip-txt-7-0')).toHaveTextContent(text);
  touch();
  expect(screen.queryByText(text)).toBeNull();
  const event = TaxonomyEvents.CONTESTSV2.T_CLICK_ON_LEGENDS_CONTEST_TILE;
  // Both touches are counted, the one that opens the explanation and the one that closes it.
  expect(queue.mock.calls.filter(([told]) => told === event)).toHaveLength(2);
});

test('of several private contests only the first explains its button', () => {
  jest.useFakeTimers();
  const privateContest = (contestId: number) => card(sampleContest({ contestId, isPrivate: true }));
  const store = createAppStore();
  // The hint has been shown 0 times of at most 3, so the limit alone would allow it on both cards.
  // They share one store, and only one may show it.
  const privateContests = { inviteButton: { count: 0, maxcount: 3 } };
  store.dispatch(getAllHMSData({ attributes: {}, configData: { privateContests } } as never));
  showCard(
    <>
      {privateContest(7)}
      {privateContest(8)}
    </>,
    {},
    store,
  );
  // The hint appears from a timer and not in the first drawing, so time has to move before it can
  // be found.
  act(() => jest.advanceTimersByTime(1));
  expect(screen.getAllByTestId('join-contest-button-tooltip')).toHaveLength(1);
  jest.useRealTimers();
});
