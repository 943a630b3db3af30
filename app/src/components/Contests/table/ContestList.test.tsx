/*
 * Renders the table of contests over a real store and goes through it as a user would: sort, open
 * a contest, open its prizes. Navigation and analytics are replaced by spies, while the modal is
 * read from the store.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { getContestsSuccess } from '@/core/actions/contestActions';
import { Screen } from '@/core/constants/Screen';
import { createAppStore } from '@/core/store/appStore';
import { ModalTypes } from '@/core/store/modalTypes';
import { withStore } from '@/core/store/testing/withStore';
import { Taxonomy } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { sampleContest } from '../testing/sampleContest';
import { ContestList } from './ContestList';

jest.mock('@react-navigation/native', () => ({ useRoute: () => ({ key: 'Table-1' }) }));
jest.mock('@/ui/web/AppWebView', () => ({ AppWebView: () => null }));
// Renders every row at once, since there is no layout in a test from which the real list could
// tell what is visible.
jest.mock('@shopify/flash-list', () => ({
  FlashList: ({ data, renderItem }: { data: object[]; renderItem: (row: object) => unknown }) =>
    data.map((item, index) => renderItem({ item, index })),
}));
jest.spyOn(Taxonomy, 'queue').mockImplementation(() => {});
const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation(() => {});

test('the table sorts its contests, and opens them and their prizes', () => {
  const store = createAppStore();
  // Contests 1, 2 and 3 cost 50, 5 and 20, so neither direction of sorting matches the order in
  // which they arrive.
  const fees = [50, 5, 20];
  const contests = fees.map((entryFee, at) =>
    sampleContest({ contestId: at + 1, entryFee, contestTabNumber: 1 }),
  );
  store.dispatch(getContestsSuccess({ matchId: 5, contests }));
  render(<ContestList matchId={5} currentTab={1} />, withStore(store));
  const press = (id: string) => fireEvent.press(screen.getByTestId(id));
  const shown = () => screen.getAllByTestId(/^entry-fee-/).map(({ props }) => props.children);
  expect(shown()).toEqual(['₹50', '₹5', '₹20']);
  // The first press on the fee puts the cheapest on top, which makes the order of contests 2, 3,
  // 1.
  press('ctsort-entryFee');
  expect(shown()).toEqual(['₹5', '₹20', '₹50']);
  press('newContestCard-2');
  const page = expect.objectContaining({ matchId: 5, contestId: 2 });
  // Compares all the calls, so a second navigation from the same press would fail here too.
  expect(navigate.mock.calls).toEqual([[Screen.CONTEST_DETAIL_SCREEN, page]]);
  press('ccps-3');
  const prizes = { modalType: ModalTypes.PrizeStructure, viewProps: { modalData: { contestId: 3 } } };
  // An array must match in length as well: exactly one modal is open, the one for contest 3.
  expect(store.getState().appModals.modals).toMatchObject([prizes]);
});
