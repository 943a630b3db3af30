import type { StaticScreenProps } from '@react-navigation/native';
import { ContestPage } from '../ContestPage';
import type { ContestPageParams } from '../contestPageParams';
import { usePageTitle } from '../usePageTitle';
import { ContestScroll } from './ContestScroll';

/** What the newer lobby's users see of one contest: before, during and after its match. */
export function LeaderboardScreenV2({ route }: StaticScreenProps<ContestPageParams>) {
  const { matchId, contestId } = route.params;
  usePageTitle(route);
  // An open page can be sent to another contest: that one begins anew.
  return (
    <ContestPage
      key={`${matchId}-${contestId}`}
      params={route.params}
      Sections={ContestScroll}
      reportsOpening={false}
    />
  );
}
