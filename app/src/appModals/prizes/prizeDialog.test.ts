/*
 * Checks which dialog a request leads to, when it has to wait and what closing does. The contest
 * sits in the joined list alone, while the other list is empty and only supplies the match id, so
 * each hit also proves the second lookup. The analytics queue is replaced by a spy that does
 * nothing.
 */
import { sampleMatch } from '@/components/Lobby/testing/sampleMatch';
import type { ContestRecord } from '@/core/records/contests';
import { ModalTypes } from '@/core/store/modalTypes';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { prizeDialog } from './prizeDialog';

const queue = jest.spyOn(Taxonomy, 'queue').mockImplementation(() => {});

const contest = { contestId: 7, isParent: true } as ContestRecord;
const match = sampleMatch(5);
const hide = jest.fn();

/**
 * Extra fields are spread last, so a test can replace a single input and keep the rest.
 */
const dialog = (modalVisibleType: string, more = {}) =>
  prizeDialog({
    request: { currentContestId: 7, modalVisibleType } as never,
    contests: { matchId: 5, contests: [] } as never,
    joined: { matchId: 5, contests: [contest] } as never,
    matches: { matches: { 1: [match], 2: [], 3: [] } } as never,
    hide,
    ...more,
  });

test.each([
  [
    'NORMAL',
    { modalType: ModalTypes.NormalPrizeStructure, viewProps: { matchData: match, modalData: contest } },
  ],
  ['WEEKLY_CROREPATI', { modalType: ModalTypes.WCPrizeStructure, viewProps: { modalData: contest } }],
  [
    'BTE_WEEKLY_CROREPATI',
    { modalType: ModalTypes.BTESuperMegaPrizeStructure, viewProps: { matchId: 5, contestData: contest } },
  ],
  ['NONE', null],
])('the request %s', (type, expected) => {
  // toMatchObject ignores keys that aren't listed, so priority and onClose go unchecked here.
  if (expected) expect(dialog(type)).toMatchObject(expected);
  else expect(dialog(type)).toBeNull();
});

test('a request waits while its contest is in neither list', () => {
  expect(dialog('NORMAL', { joined: null })).toBeNull();
});

test('closing reports the contest and ends the request', () => {
  dialog('NORMAL')?.onClose?.();
  // The sample is a parent contest, hence a flag; any other would report undefined.
  expect(queue).toHaveBeenCalledWith(TaxonomyEvents.CONTESTS.T_PRIZE_STRUCTURE_CLOSE, {
    matchId: 5,
    contestId: 7,
    contestFlag: 2,
  });
  expect(hide).toHaveBeenCalledTimes(1);
});
