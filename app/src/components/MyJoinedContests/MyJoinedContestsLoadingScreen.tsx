/*
 * Loads what the user has joined in one match behind a spinner, then replaces itself with the
 * screen that shows it. The contests are fetched side by side with a lookup of the match, and
 * nothing is decided until both have finished. An error reply brings up the error screen instead,
 * whose retry raises the attempt count and so runs the effect again.
 */
import { type StaticScreenProps, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useLayoutEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { updateJoinedContests } from '@/core/actions/joinedContestActions';
import { findFinishedMatch } from '@/core/actions/matchListThunks';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { Screen } from '@/core/constants/Screen';
import { useAppStore } from '@/core/store/hooks';
import { watchUser } from '@/core/store/watchUser';
import type { RootStackParams } from '@/shell/navigation/rootStackParams';
import { ScreenError } from '@/ui/common/ScreenError';
import { colors } from '@/ui/theme/LegacyTheme';
import { MatchTopBar } from '../Commons/matchHeader/MatchTopBar';
import { matchNow } from '../Commons/useOpenedMatch';
import { isOfferedAnother, reportMatchCard } from './openedForm';

export type MyJoinedContestsLoadingParams = { matchId: number };

/** Fetches what the user has joined in a match, and gives its place to the screen that shows it. */
export function MyJoinedContestsLoadingScreen({ route }: StaticScreenProps<MyJoinedContestsLoadingParams>) {
  const { matchId } = route.params;
  const [attempt, setAttempt] = useState(0);
  const [error, setError] = useState<string | null>(null);
  const { dispatch, getState } = useAppStore();
  const navigation = useNavigation<NativeStackNavigationProp<RootStackParams>>();

  useEffect(() => {
    let isHere = true;
    const hasLeft = watchUser(getState);
    // A match without a status in the store is looked up below; otherwise the plain true takes
    // that place in Promise.all and costs no wait.
    const isListed = !!matchNow(getState(), matchId).matchStatus;
    void Promise.all([
      ApiWrapper.Api.getJoinedContests(matchId),
      isListed || dispatch(findFinishedMatch(matchId)),
    ]).then(([reply]) => {
      // Read again after the wait, since the lookup may have changed what the store knows of the
      // match.
      const match = matchNow(getState(), matchId);
      reportMatchCard(matchId, match, reply);
      // A reply that comes after the screen has closed, or once hasLeft says so, must neither
      // reach the store nor move the navigation. The report above is made in either case.
      if (!isHere || hasLeft()) return;
      if (isApiError(reply)) {
        setError(reply.errorMessage);
        return;
      }
      const isMarquee = isOfferedAnother(reply, match);
      // When another match is to be offered the reply stays out of the store, and the next screen
      // is told through isMarquee.
      if (!isMarquee) dispatch(updateJoinedContests(reply));
      const { matchStatus } = match;
      // Replacing keeps this screen out of the history, so going back does not land on the
      // spinner.
      navigation.replace(Screen.MY_JOINED_CONTESTS, {
        matchId,
        matchStatus,
        ...(isMarquee && { isMarquee }),
      });
    });
    return () => {
      isHere = false;
    };
  }, [attempt]);

  const retry = () => {
    setError(null);
    // The new number reruns the effect, and the cleanup of the earlier run lowers its own flag
    // first.
    setAttempt(attempt + 1);
  };
  useLayoutEffect(() => navigation.setOptions({ title: Screen.LABELS.JOINED_CONTESTS_NEW }), [navigation]);

  return (
    <View style={styles.screen}>
      <MatchTopBar matchId={matchId} />
      {error === null ? (
        <ActivityIndicator size="large" color={colors.ActivityIndicatorcolor} style={styles.screen} />
      ) : (
        <ScreenError errorMessage={error} onPress={retry} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.liightShadedGray } });
