import type { StaticScreenProps } from '@react-navigation/native';
import { ContestPage } from '../../ContestDetail/ContestPage';
import type { ContestPageParams } from '../../ContestDetail/contestPageParams';
import { usePageTitle } from '../../ContestDetail/usePageTitle';
import { OlderSections } from './OlderSections';

/** The older page of a contest, which is all about its leaderboard. */
export function LeaderboardScreen({ route }: StaticScreenProps<ContestPageParams>) {
  const { matchId, contestId } = route.params;
  usePageTitle(route);
  return <ContestPage key={`${matchId}-${contestId}`} params={route.params} Sections={OlderSections} />;
}
