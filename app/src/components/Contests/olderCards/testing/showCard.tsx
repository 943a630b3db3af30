import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { getAllHMSData } from '@/core/actions/hmsActions';
import { type AppStore, createAppStore } from '@/core/store/appStore';
import { withStore } from '@/core/store/testing/withStore';
import { ContestPlaceProvider } from '../../contestPlace';

type Place = Partial<Parameters<typeof ContestPlaceProvider>[0]>;

/** How often the user has joined a contest for a score, of how many times that counts. */
export const countJoins = (store: AppStore, count: number, other = 0) =>
  store.dispatch(
    getAllHMSData({
      attributes: {},
      configData: {
        contests: { btsContestJoined: { count, maxcount: 3 } },
        privateContests: { launchButton: { count: other, maxcount: 5 } },
      },
    } as never),
  );

/** Draws a card on a screen that answers every gesture. */
export function showCard(card: ReactElement, place: Place = {}, store = createAppStore()) {
  const actions = {
    validateJoin: jest.fn(),
    openContest: jest.fn(),
    openPrizes: jest.fn(),
    openSuperMega: jest.fn(),
    chooseFee: jest.fn(),
  };
  const within = (node: ReactElement) => (
    <ContestPlaceProvider matchId={5} match={null} isLBOnAllContests={false} actions={actions} {...place}>
      {node}
    </ContestPlaceProvider>
  );
  const { rerender } = render(within(card), withStore(store));
  return { actions, store, update: (node: ReactElement) => rerender(within(node)) };
}
