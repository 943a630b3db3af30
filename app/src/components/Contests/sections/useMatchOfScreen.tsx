/*
 * Looks a screen's match up in the store and puts a title, and a back button if asked for, into
 * the navigation header.
 */
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import { getMatchDetailById } from '@/core/helpers/getMatchDetailById';
import { useAppStore } from '@/core/store/hooks';
import { HeaderBackButton } from '@/ui/common/HeaderBackButton';
import { MatchHeaderTitle } from '../../Commons/matchHeader/MatchHeaderTitle';
import type { MatchOfContests } from '../contestPlace';

/**
 * Returned when the store's list lacks the match, so callers always get an object with these two
 * fields.
 */
const UNKNOWN: MatchOfContests = { myMatch: false, matchStatusStr: '' };

type OfScreen = {
  route: { params: { matchId: number } };
  header: string;
  testid: readonly string[];
  goBack?: () => void;
};

/** The match of a screen with its contests, as it was when the screen opened, and the header that names it. */
export function useMatchOfScreen({ route, header, testid, goBack }: OfScreen): MatchOfContests {
  const { getState } = useAppStore();
  const navigation = useNavigation();
  // The initializer runs at the first rendering only: later changes to the match in the store
  // don't reach this screen.
  const [match] = useState(() => getMatchDetailById(route.params.matchId, getState().match.list) ?? UNKNOWN);
  // A layout effect, so the header is set before the screen is painted. A goBack made anew at each
  // rendering would set it again each time.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerTitle: () => <MatchHeaderTitle header={header} testid={[...testid]} state={route} />,
      ...(goBack && { headerLeft: () => <HeaderBackButton onClickHandler={goBack} /> }),
    });
  }, [navigation, route, goBack]);
  return match;
}
