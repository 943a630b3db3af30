import type { StaticScreenProps } from '@react-navigation/native';
import { ContestPage } from './ContestPage';
import type { ContestPageParams } from './contestPageParams';
import { usePageTitle } from './usePageTitle';

/** One contest of one match: the way in, its prizes, and how it stands or has ended. */
export function ContestDetailsScreen({ route }: StaticScreenProps<ContestPageParams>) {
  const { matchId, contestId } = route.params;
  usePageTitle(route);
  // An open page can be sent to another contest: that one begins anew.
  return <ContestPage key={`${matchId}-${contestId}`} params={route.params} />;
}
