import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { MatchHeaderTitle } from '@/components/Commons/matchHeader/MatchHeaderTitle';
import { useOpenedMatch } from '@/components/Commons/useOpenedMatch';
import { HeaderBackButton } from '@/ui/common/HeaderBackButton';
import type { MatchOfContests } from '../contestPlace';

type OfScreen = {
  route: { params: { matchId: number } };
  header: string;
  testid: readonly string[];
  goBack?: () => void;
};

/** The match of a screen with its contests, as it was when the screen opened, and the header that names it. */
export function useMatchOfScreen({ route, header, testid, goBack }: OfScreen): MatchOfContests {
  const navigation = useNavigation();
  const match = useOpenedMatch(route.params.matchId);
  useLayoutEffect(() => {
    navigation.setOptions({
      headerTitle: () => <MatchHeaderTitle header={header} testid={[...testid]} state={route} />,
      ...(goBack && { headerLeft: () => <HeaderBackButton onClickHandler={goBack} /> }),
    });
  }, [navigation, route, goBack]);
  return match;
}
