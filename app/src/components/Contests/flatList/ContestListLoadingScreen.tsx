/*
 * Runs loadContests for the match in the route and shows a spinner meanwhile. A null result
 * replaces this screen with the contests screen under the same params; a string is shown as an
 * error with a retry. Raising the attempt counter is what starts the load again, since the effect
 * depends on it alone.
 */
import { type StaticScreenProps, useIsFocused, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { MatchTopBar } from '@/components/Commons/matchHeader/MatchTopBar';
import { Screen } from '@/core/constants/Screen';
import { useAppStore } from '@/core/store/hooks';
import type { RootStackParams } from '@/shell/navigation/rootStackParams';
import { ScreenError } from '@/ui/common/ScreenError';
import { colors } from '@/ui/theme/LegacyTheme';
import type { ContestsParams } from './ContestsScreen';
import { loadContests } from './loadContests';

/** Fetches a match's contests, and gives its place to their screen. */
export function ContestListLoadingScreen({ route }: StaticScreenProps<ContestsParams>) {
  const { matchId } = route.params;
  const [attempt, setAttempt] = useState(0);
  const [error, setError] = useState<string | null>(null);
  const store = useAppStore();
  const navigation = useNavigation<NativeStackNavigationProp<RootStackParams>>();
  const isFocused = useIsFocused();

  useEffect(() => {
    // Belongs to one run of the effect. The cleanup turns it off on unmount or before the next
    // attempt, so a late answer neither navigates nor sets an error.
    let isHere = true;
    void loadContests(store, matchId, () => isHere).then((failure) => {
      if (!isHere) return;
      // replace and not navigate: the loading screen leaves the stack, so going back doesn't land
      // on it and load again.
      if (failure === null) navigation.replace(Screen.CONTESTS, route.params);
      else setError(failure);
    });
    return () => {
      isHere = false;
    };
  }, [attempt]);

  const retry = () => {
    // Clearing the error brings the spinner back in the same redraw that starts the next attempt.
    setError(null);
    setAttempt(attempt + 1);
  };
  useEffect(() => navigation.setOptions({ title: 'Contests' }), [navigation]);

  return (
    <View style={styles.screen}>
      <MatchTopBar matchId={matchId} />
      {error === null ? (
        <ActivityIndicator
          size="large"
          animating={isFocused}
          color={colors.ActivityIndicatorcolor}
          style={styles.spinner}
        />
      ) : (
        <ScreenError errorMessage={error} onPress={retry} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.bgGrayLighter7 },
  spinner: { flex: 1 },
});
