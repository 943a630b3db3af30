/*
 * Sets the header title of the current screen from a layout effect, and sets it again whenever the
 * route object changes, since the title component gets the route as its state.
 */
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { TestIds } from '@/ui/testIds/TestIds';
import { MatchHeaderTitle } from '../Commons/matchHeader/MatchHeaderTitle';

const testid = ['header', TestIds.Contests.matchStatus];

/** Over every form of a contest's page: how its match stands. */
export function usePageTitle(route: { params: object }) {
  const navigation = useNavigation();
  useLayoutEffect(() => {
    navigation.setOptions({
      headerTitle: () => <MatchHeaderTitle header="Leaderboard" testid={testid} state={route} />,
    });
  }, [navigation, route]);
}
