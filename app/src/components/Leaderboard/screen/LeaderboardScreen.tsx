import { type StaticScreenProps, useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { TestIds } from '@/ui/testIds/TestIds';
import { MatchHeaderTitle } from '../../Commons/matchHeader/MatchHeaderTitle';
import { ContestPage } from '../../ContestDetail/ContestPage';
import type { ContestPageParams } from '../../ContestDetail/contestPageParams';
import { OlderSections } from './OlderSections';

/** The older page of a contest, which is all about its leaderboard. */
export function LeaderboardScreen({ route }: StaticScreenProps<ContestPageParams>) {
  const { matchId, contestId } = route.params;
  const navigation = useNavigation();
  useLayoutEffect(() => {
    const testid = ['header', TestIds.Contests.matchStatus];
    navigation.setOptions({
      headerTitle: () => <MatchHeaderTitle header="Leaderboard" testid={testid} state={route} />,
    });
  }, [navigation, route]);
  return <ContestPage key={`${matchId}-${contestId}`} params={route.params} Sections={OlderSections} />;
}
