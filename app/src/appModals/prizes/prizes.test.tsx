/*
 * Renders the cells, the table and the dialogs and reads the words they show, and tests the rules
 * for size, fee and step picture as plain functions. Dialogs are wrapped in a new store, since
 * they read the app's state; cells and table are rendered bare. Several tests render the same
 * element again with a changed band, multiplier or match status, so that both states are compared
 * within one test.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { sampleContest } from '@/components/Contests/testing/sampleContest';
import { updateUserCoins } from '@/core/actions/rootActions';
import { SplitTest } from '@/core/featureData/SplitTest';
import { formatPrizeMoneyInCrores, prizeInWords } from '@/core/helpers/money';
import type { ContestRecord } from '@/core/records/contests';
import { createAppStore } from '@/core/store/appStore';
import { withStore } from '@/core/store/testing/withStore';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { BTESuperMegaPrizeStructure } from './BTESuperMegaPrizeStructure';
import { stepPicture } from './expertPrizes';
import { NormalPrizeStructure } from './NormalPrizeStructure';
import { OlderPrizeCell } from './OlderPrizeCell';
import { PrizeStructureModal } from './PrizeStructureModal';
import { PrizeTable } from './PrizeTable';
import { contestSize, feeParts } from './prizeRules';

const queue = jest.spyOn(Taxonomy, 'queue').mockImplementation(() => {});
const show = (dialog: ReactElement) => render(dialog, withStore(createAppStore()));

const band = { rank: '1', amount: 150_000, prevAmount: 100_000 };
const ticket = { ticketId: 4, ticketAmount: 20, ticketName: 'Daily' };
/**
 * Collects the children of each text that has at least one character, in the order of rendering,
 * so a comparison covers both wording and order. A text made of several pieces would come back as
 * an array.
 */
const texts = () => screen.getAllByText(/./).map((node) => node.props.children);

test('a raised first prize strikes through what it was, and nothing that is still won', () => {
  render(<OlderPrizeCell band={{ ...band, ...ticket }} position={1} isEnhanced />);
  // A lakh is 100,000, so the former 100,000 reads '₹1 Lakh' and the present 150,000 reads '₹1.5
  // Lakhs'.
  expect(screen.getByText('₹1 Lakh')).toHaveStyle({ textDecorationLine: 'line-through' });
  expect(screen.getByText('Daily')).not.toHaveStyle({ textDecorationLine: 'line-through' });
  expect(texts()).toEqual(['₹1 Lakh', '₹1.5 Lakhs', '+', 'Daily']);
});

test('goods that come without money are no free prize', () => {
  const won = { rank: '1', whiteGoods: 'Smart Watch' };
  const { rerender } = render(<OlderPrizeCell band={won} position={1} isEnhanced={false} />);
  // Without an amount neither '₹0' nor a plus sign may appear. Once there are 100 rupees, the same
  // goods follow with the plus sign in their own text.
  expect(texts()).toEqual(['Smart Watch']);
  rerender(<OlderPrizeCell band={{ ...won, amount: 100 }} position={1} isEnhanced={false} />);
  expect(texts()).toEqual(['₹100', '+ Smart Watch']);
});

describe('the table of a band with a ticket alone', () => {
  const won = [{ rank: '1', amount: 0, ...ticket }];
  const table = { contestId: 7, bands: won };
  // Drops the captions 'Rank' and 'Prize' and the rank '1' of the only band, which leaves the
  // prize cell. No heading is passed in these tests; its caption would be a fourth text to drop.
  const cells = () => texts().slice(3);

  test('on a page it is added to money only', () => {
    const { rerender } = render(<PrizeTable {...table} format={formatPrizeMoneyInCrores} />);
    expect(cells()).toEqual(['₹0', 'Daily']);
    // A match that offers no multiple after all has the second column all the same.
    rerender(<PrizeTable {...table} format={formatPrizeMoneyInCrores} multiplier={1} />);
    // The last '₹0' is the second column, 0 times 1, and comes after the ticket.
    expect(cells()).toEqual(['₹0', 'Daily', '₹0']);
  });

  test('in a dialog it is always added, and left out where the prize can double', () => {
    const { rerender } = render(<PrizeTable {...table} format={prizeInWords} isInDialog />);
    expect(cells()).toEqual(['₹0', '+', 'Daily']);
    rerender(<PrizeTable {...table} format={prizeInWords} isInDialog multiplier={2} />);
    // One '₹0' is the prize itself, the other is 0 times 2.
    expect(cells()).toEqual(['₹0', '₹0']);
  });
});

// Each row holds the changed fields, the match status, then the expected size, fee and ticket. Up
// to status 1 the size is the 20 places of the sample; at status 2 it is the 3 teams that joined.
// In the last row the pool type gives 'N/A', and the prize type, which isn't cash, brings the fee
// back although the entry type is still '2'.
test.each<[Partial<ContestRecord>, number | undefined, number | 'N/A', boolean, boolean]>([
  [{}, undefined, 20, true, false],
  [{ entryType: '1,2' }, 1, 20, true, true],
  [{ entryType: '2' }, 2, 3, false, true],
  [{ entryType: '2', prizeType: 3, prizePoolType: 3 }, 2, 'N/A', true, false],
])('size and fee of %j in a match of status %s', (fields, status, size, hasFee, hasTicket) => {
  const contest = sampleContest(fields);
  expect(contestSize(contest, status)).toBe(size);
  expect(feeParts(contest)).toEqual({ hasFee, hasTicket });
});

test.each([
  ['older', PrizeStructureModal],
  ['newer', NormalPrizeStructure],
])('the %s dialog without prizes can be closed', (_, Dialog) => {
  const onClose = jest.fn();
  // Undefined data sends both dialogs to their way out, where a cross has to be present.
  show(<Dialog modalData={undefined} onClose={onClose} />);
  // getByText throws when nothing matches, so this call is a check even though its result isn't
  // used.
  screen.getByText('Error, No Prize data');
  fireEvent.press(screen.getByTestId('modal-close-btn'));
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('wins over the expert lower the fee until the match begins, and cash pays what coins leave of it', () => {
  // Five wins at 10 each take 50 off the fee of 90, which leaves 40 before the match. Coins cover
  // 25 of that and cash the other 15. Once the match has begun the full 90 is due again, as 25 in
  // coins and 65 in cash.
  const winDiscInfo = { winDiscIds: [1, 2, 3, 4, 5], perWinDisc: 10, totalWonCnt: 5, discPerc: 10 };
  const efParts = { cash: 65, bonus: 25, vcash: 65, vbonus: 25 };
  const modalData = sampleContest({ isParent: true, entryFee: 90, efParts, winDiscInfo });
  // Forced on, so the hint about coins doesn't depend on how the split test would answer.
  jest.spyOn(SplitTest, 'showPerksOrCoinsInfo').mockReturnValue(true);
  const store = createAppStore();
  // A balance of 50 is enough for the whole bonus part of 25.
  store.dispatch(updateUserCoins(50));
  const dialog = (matchStatus: 1 | 2) => (
    <PrizeStructureModal modalData={modalData} matchData={{ matchStatus }} onClose={() => {}} />
  );
  const { rerender } = render(dialog(1), withStore(store));
  expect(screen.getByTestId('entry-fee-value')).toHaveTextContent('₹40');
  expect(screen.getByTestId('bonus-entry-free')).toHaveTextContent('or25.00+₹15.00');
  rerender(dialog(2));
  expect(screen.getByTestId('entry-fee-value')).toHaveTextContent('₹90');
  expect(screen.getByTestId('bonus-entry-free')).toHaveTextContent('or25.00+₹65.00');
});

test('a match of several shows what it counts for, and tells at its end how far the user is', () => {
  const winDiscInfo = { winDiscIds: [1], perWinDisc: 10, totalWonCnt: 2, discPerc: 10 };
  const parentContest = sampleContest({ isParent: true, entryFee: 100, contestName: 'Five', winDiscInfo });
  const prizeDetails = { multiplier: 2, entryPerPlayer: 40, winningPerPlayer: 80 };
  // The single match costs 40 and its parent 100. With different fees the numbers reported below
  // show which of the two was used.
  const contest = sampleContest({ contestCategoryType: 2, entryFee: 40, parentContest, prizeDetails });
  const onClose = jest.fn();
  show(<BTESuperMegaPrizeStructure matchId={5} contestData={contest} onClose={onClose} />);
  screen.getByText('₹10.00 Off');
  expect(screen.queryByTestId('ccj-7')).toBeNull();
  fireEvent.press(screen.getByTestId('modal-close-btn'));
  // Only the latest call is compared, because the spy is shared by the whole file. The wins are
  // those of the parent. The discount sets the parent's reduced fee, 100 less 10, against the 40
  // of this match: 90 - 40 = 50.
  expect(queue).toHaveBeenLastCalledWith(TaxonomyEvents.CONTESTS.T_PRIZE_STRUCTURE_CLOSE, {
    matchId: 5,
    contestId: 7,
    totalBTEMatchWin: 2,
    currentDiscount: 50,
    contestFlag: 1,
  });
  expect(onClose).toHaveBeenCalledTimes(1);

  const config = { stepUrlPrefix: 'step', stepUrlExtension: '.svg', lobbyOverlayUrl: 'lobby.svg' };
  // The match takes its two wins from the parent, and the number in the picture's name is one
  // above that count. The call for the lobby has no contest at all and still gets its picture.
  expect(stepPicture(config, contest, false)).toBe('step-3.svg');
  expect(stepPicture(config, sampleContest({ isParent: true }), false)).toBe('step-1.svg');
  expect(stepPicture(config, undefined, true)).toBe('lobby.svg');
});
