/*
 * Tests the helpers for choice and track directly, then drives the whole tile through taps, store
 * updates and new props. The calls of the card's actions and the queued analytics events are read
 * back afterwards. The tests share one contest with targets of 300, 400 and 800, the second of
 * them suggested.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createAppStore } from '@/core/store/appStore';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { sampleContest } from '../../testing/sampleContest';
import { countJoins, showCard } from '../testing/showCard';
import { BTSContestTile } from './BTSContestTile';
import { firstChoice, placeOnTrack } from './milestones';

const queue = jest.spyOn(Taxonomy, 'queue').mockImplementation(() => {});
// Drops the calls of the test before, so that a count of events covers one test only.
beforeEach(() => queue.mockClear());

const step = (multiplier: number, selected = false) => ({
  score: 200 * multiplier,
  multiplier,
  prizeValue: 50 * multiplier,
  selected,
});
const milestones = [step(1.5), step(2, true), step(4)];
const contest = sampleContest({
  contestCategoryType: 4,
  contestTileTag: 'Target',
  mileStoneDetails: milestones,
});
/** A button of the older kind carries its id twice. */
const press = (id: string) => {
  // The query throws when nothing matches, so a missing button fails the test; the slice keeps one
  // press from counting twice.
  for (const button of screen.getAllByTestId(id).slice(0, 1)) fireEvent.press(button);
};
const plus = 'bts-slider-plus-button-7';
/**
 * Undefined when no target is on screen, which is how the tests recognise the introduction or a
 * contest without rewards.
 */
const target = () => screen.queryByTestId('bts-slider-target-value-7')?.props.children;

test('the choice begins at the former one, at the suggested one, or at the first', () => {
  expect(firstChoice(milestones)).toBe(1);
  expect(firstChoice(milestones, step(4))).toBe(2);
  // A former 9x is not on offer, so the search gives -1, which becomes 0. The suggested reward
  // does not step in.
  expect(firstChoice(milestones, step(9))).toBe(0);
  expect(firstChoice([step(2), step(3)])).toBe(0);
  expect([placeOnTrack(0, 1), placeOnTrack(1, 3), placeOnTrack(2, 3)]).toEqual([0, 50, 100]);
});

test('the reward that is chosen goes with the join; the ends of the line are ends', () => {
  const { actions } = showCard(<BTSContestTile contest={contest} />);
  // The first tap goes from index 1 to 2, the last one. The other two are dropped, hence a single
  // event below.
  for (let tap = 0; tap < 3; tap++) press(plus);
  expect(target()).toBe(800);
  const told = queue.mock.calls.filter(([event]) => event === TaxonomyEvents.BTS.CLICK_ON_BTS_PLUS);
  expect(told).toHaveLength(1);
  press('ccj-7');
  const data = { joinLabel: 'Join', initPoint: 'contestCard' };
  expect(actions.validateJoin.mock.calls).toEqual([[5, contest, 0, 0, data, milestones[2]]]);
  expect(actions.openContest).not.toHaveBeenCalled();
  press('cc-7');
  expect(actions.openContest).toHaveBeenCalledWith(contest, milestones[2]);
});

test('newcomers see first what it is about; only another join takes them back there', () => {
  const store = createAppStore();
  countJoins(store, 1);
  showCard(<BTSContestTile contest={contest} />, {}, store);
  expect(target()).toBeUndefined();
  press('bts-go-to-step-two-7');
  press(plus);
  // Neither the step nor the choice may be lost through this update.
  act(() => void countJoins(store, 1, 2));
  expect(target()).toBe(800);
  act(() => void countJoins(store, 2, 2));
  expect(target()).toBeUndefined();
  act(() => void countJoins(store, 3, 2));
  // The choice is kept apart from the step, so 800 is still there after the introduction came and
  // went.
  expect(target()).toBe(800);
  expect(screen.queryByTestId('bts-go-to-step-one-7')).toBeNull();
});

test('when rewards are taken back the choice moves to the last; without any there is no join', () => {
  const { update } = showCard(<BTSContestTile contest={contest} isOnPage />, { milestone: step(4) });
  expect(target()).toBe(800);
  // The kept index is still 2, but with two rewards left it is read as 1, whose target is 400.
  update(<BTSContestTile contest={{ ...contest, mileStoneDetails: milestones.slice(0, 2) }} isOnPage />);
  expect(target()).toBe(400);
  update(<BTSContestTile contest={{ ...contest, mileStoneDetails: [] }} isOnPage />);
  expect(target()).toBeUndefined();
  expect(screen.queryByTestId('ccj-7')).toBeNull();
});
