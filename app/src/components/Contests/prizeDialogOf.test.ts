/*
 * Checks which prize dialog a tile's kind leads to, and what is reported when the ordinary one
 * closes. Both tests go through prizeDialogOf with one shared place and a sample contest.
 */
import { ModalTypes } from '@/core/store/modalTypes';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import type { TileKind } from './olderCards/chooseTile';
import { prizeDialogOf } from './prizeDialogOf';
import { sampleContest } from './testing/sampleContest';

/**
 * Keeps events out of the real queue and records them for the last test.
 */
const queue = jest.spyOn(Taxonomy, 'queue').mockImplementation(() => {});
const place = { matchId: 5, match: null, vipInfo: {} };

test.each<[TileKind, ModalTypes]>([
  ['normal', ModalTypes.PrizeStructure],
  ['parent', ModalTypes.PrizeStructure],
  ['vipPromotion', ModalTypes.VipNormalPrizeStructure],
  ['expert', ModalTypes.BTEPrizeStructure],
  ['expertVip', ModalTypes.BTEPrizeStructure],
  ['expertVipSpecial', ModalTypes.VipBTEPrizeStructure],
  ['expertParent', ModalTypes.BTESuperMegaPrizeStructure],
  ['score', ModalTypes.BTSPrizeStructure],
])('the prizes of the tile "%s"', (kind, modalType) => {
  expect(prizeDialogOf(sampleContest(), kind, place).modalType).toBe(modalType);
});

test('closing is reported, with a mark for a contest over several matches', () => {
  prizeDialogOf(sampleContest({ isParent: true }), 'parent', place).onClose?.();
  // 7 is the sample contest's own id, and the flag of 2 is there because isParent is set.
  const closed = { matchId: 5, contestId: 7, contestFlag: 2 };
  expect(queue).toHaveBeenLastCalledWith(TaxonomyEvents.CONTESTS.T_PRIZE_STRUCTURE_CLOSE, closed);
});
