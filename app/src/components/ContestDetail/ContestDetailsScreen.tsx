import { type StaticScreenProps, useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { TestIds } from '@/ui/testIds/TestIds';
import { MatchHeaderTitle } from '../Commons/matchHeader/MatchHeaderTitle';
import { ContestPage } from './ContestPage';
import type { ContestPageParams } from './contestPageParams';

/** One contest of one match: the way in, its prizes, and how it stands or has ended. */
export function ContestDetailsScreen({ route }: StaticScreenProps<ContestPageParams>) {
  const { matchId, contestId } = route.params;
  const navigation = useNavigation();
  useLayoutEffect(() => {
    const testid = ['header', TestIds.Contests.matchStatus];
    navigation.setOptions({
      headerTitle: () => <MatchHeaderTitle header="Leaderboard" testid={testid} state={route} />,
    });
  }, [navigation, route]);
  // An open page can be sent to another contest: that one begins anew.
  return <ContestPage key={`${matchId}-${contestId}`} params={route.params} />;
}
