/*
 * Shows a spinner while a match's contests are fetched, then stores them and puts the contests
 * screen in its own place. A failed request shows its message with a retry that runs the same load
 * again. Since the reply can come after the user has left, isHere and the match already in the
 * store decide what may still be done with it.
 */
import { type StaticScreenProps, useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { getContestsSuccess } from '@/core/actions/contestActions';
import { setMyTeamDetails } from '@/core/actions/teamActions';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { Screen } from '@/core/constants/Screen';
import { useAppStore } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { ScreenError } from '@/ui/common/ScreenError';
import { colors } from '@/ui/theme/LegacyTheme';
import { MatchTopBar } from '../../Commons/matchHeader/MatchTopBar';
import type { ContestsParams } from './ContestsScreen';

/** Fetches a match's contests, and gives its place to their screen. */
export function ContestListLoadingScreen({ route }: StaticScreenProps<ContestsParams>) {
  const { matchId } = route.params;
  const [error, setError] = useState<string | null>(null);
  const store = useAppStore();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  // A ref, not state: load reads it after its await and needs the value of that moment.
  const isHere = useRef(true);

  const load = async () => {
    setError(null);
    const reply = await ApiWrapper.Api.getContests(matchId);
    // Another match may have been opened meanwhile: its contests must not be replaced by these.
    const { matchId: shown } = store.getState().contests.list;
    // If the user left match 5 and match 9 is in the store, the reply for 5 is dropped. With
    // nothing stored, or 5 itself, it is kept even after leaving.
    const isWanted = isHere.current || shown === undefined || shown === matchId;
    if (isApiError(reply)) {
      // Reported even when the user is gone; only the message needs the screen.
      Taxonomy.queue(TaxonomyEvents.MATCHCENTER.T_MATCH_CARD_CLICK_ERROR, { matchId, res: reply });
      if (isHere.current) setError(reply.errorMessage);
      return;
    }
    if (!isWanted) return;
    // Stored before the replace below, so the contests are there when their screen opens.
    store.dispatch(getContestsSuccess(reply));
    if (reply.userTeams) store.dispatch(setMyTeamDetails(reply.matchId, reply.userTeams));
    if (isHere.current) NavigationService.replace(Screen.CONTESTS, route.params);
  };

  useEffect(() => {
    navigation.setOptions({ title: 'Contests' });
    // Set again because the cleanup clears it, and React may run an effect twice on one mount in
    // strict mode.
    isHere.current = true;
    void load();
    return () => {
      isHere.current = false;
    };
  }, []);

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
        <ScreenError errorMessage={error} onPress={() => void load()} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.bgGrayLighter7 },
  spinner: { flex: 1 },
});
