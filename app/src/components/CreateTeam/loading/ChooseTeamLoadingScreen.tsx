/*
 * Loads the squad and, for an edit or a copy, the saved team, then replaces itself with the next
 * step. An effect calls loadTeamBuilding and passes the result to goOn, which fills the store
 * before it navigates, or records a failure. The failure shows an error with a retry button, and
 * retrying raises attempt, which runs the effect again. The header stays in place throughout.
 */
import { type StaticScreenProps, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { setMatchSquadData, setSelectedTeam } from '@/core/actions/matchSquadActions';
import { Screen } from '@/core/constants/Screen';
import { HmsManager } from '@/core/featureData/HmsManager';
import { SplitTest } from '@/core/featureData/SplitTest';
import { useAppStore } from '@/core/store/hooks';
import type { RootStackParams } from '@/shell/navigation/rootStackParams';
import { ScreenError } from '@/ui/common/ScreenError';
import { colors } from '@/ui/theme/LegacyTheme';
import { showTopToast } from '@/ui/toast/showTopToast';
import { MatchHeader } from '../matchHeader/MatchHeader';
import { teamCount } from '../myTeams/teamLimit';
import { leaversText } from '../saving/findLeavers';
import type { TeamJourney } from '../teamJourney';
import { useTeamDeadline } from '../useDeadline';
import { getDataforSubstituteScren, loadTeamBuilding } from './loadTeamBuilding';

export type ChooseTeamLoadingParams = TeamJourney & {
  /** Straight to the substitutes of the saved team. */
  substitute?: boolean;
  dywBackGroundImageUrl?: string;
};

/** Only for users who have teams: without one it is clear why a join leads here. */
const ALL_ARE_IN = 'All your teams have joined this contest. Create a new team to join again.';

/** The way into every team: fetches what its steps need and gives them its place. */
export function ChooseTeamLoadingScreen({ route }: StaticScreenProps<ChooseTeamLoadingParams>) {
  const { params } = route;
  const navigation = useNavigation<NativeStackNavigationProp<RootStackParams>>();
  const { dispatch, getState } = useAppStore();
  const [attempt, setAttempt] = useState(0);
  // Null means still loading. A failure without a message is still an object, so the error appears
  // even when there is no text.
  const [failure, setFailure] = useState<{ message?: string } | null>(null);

  useLayoutEffect(() => {
    if (SplitTest.showPerksOrCoinsInfo()) navigation.setOptions({ headerRight: () => null });
  }, [navigation]);

  useTeamDeadline(params.matchId);
  // Runs on mount only, so a retry doesn't repeat the toast.
  useEffect(() => {
    const hasTeams = !!teamCount(getState(), params.matchId);
    if (hasTeams && params.joinAfterTeamCreate) showTopToast({ text: ALL_ARE_IN, durationMs: 3500 });
  }, []);

  // An effect event sees the current params and navigation without being a dependency, so only a
  // new attempt starts another load.
  const goOn = useEffectEvent(
    ({ squad, team, hasTeamFailed, errorMessage }: Awaited<ReturnType<typeof loadTeamBuilding>>) => {
      // For a new team this passes undefined on purpose of the same path: no request was made, so
      // nothing failed.
      if (!hasTeamFailed) dispatch(setSelectedTeam(team));
      // The squad is stored even if the team's request failed; the screen then still stops at the
      // error below.
      if (squad) {
        dispatch(setMatchSquadData(squad));
        void HmsManager.getAllHMSData();
      }
      if (!squad || hasTeamFailed) return setFailure({ message: errorMessage });
      // Saved players whose id is no longer in the squad. With no saved team the list is empty and
      // no warning appears.
      const leavers =
        team?.players.filter(({ id }) => !squad.players.some((player) => player.id === id)) ?? [];
      if (leavers.length) showTopToast({ text: leaversText(leavers), icon: 'warning' });
      // A team that isn't whole can't be saved, with substitutes or without.
      if (params.substitute && team && !leavers.length) {
        // Replace takes this screen off the stack, so going back doesn't land on the spinner and
        // load again.
        navigation.replace(Screen.CHOOSE_SUBSTITUES, getDataforSubstituteScren(squad, team, params));
      } else navigation.replace(Screen.CREATE_TEAM, params);
    },
  );

  useEffect(() => {
    let isHere = true;
    // The next team's squad must not be overwritten by one that nobody waits for any more.
    void loadTeamBuilding(params).then((loaded) => isHere && goOn(loaded));
    // Runs on leaving and before each new attempt, so a late reply of the earlier load is dropped.
    return () => {
      isHere = false;
    };
  }, [attempt]);

  // Clearing the failure brings the spinner back; the new attempt number is what restarts the
  // loading effect.
  const retry = () => {
    setFailure(null);
    setAttempt(attempt + 1);
  };

  return (
    <View style={styles.screen}>
      <MatchHeader matchId={params.matchId} />
      {failure ? (
        <ScreenError errorMessage={failure.message} onPress={retry} />
      ) : (
        <ActivityIndicator size="large" color={colors.ActivityIndicatorcolor} style={styles.spinner} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.bgBlueLighter4 },
  spinner: { flex: 1 },
});
