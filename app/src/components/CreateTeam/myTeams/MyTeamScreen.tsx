/*
 * Shows the user's teams of one match and lets the route's params decide what they are listed for:
 * a switch, a booster, a join, or just a look. The place is worked out once from the store and
 * goes with the params to whichever page is picked, which then reads its own teams from the store.
 * Around that page the screen sets the header title, watches the deadline, reports its opening,
 * and resets the lists for switching and choosing when it closes.
 */
import { type StaticScreenProps, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MatchHeaderTitle } from '@/components/Commons/matchHeader/MatchHeaderTitle';
import { MatchTopBar } from '@/components/Commons/matchHeader/MatchTopBar';
import { resetSwitchAndSelectTeams } from '@/core/actions/myTeamActions';
import { Screen } from '@/core/constants/Screen';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import type { RootStackParams } from '@/shell/navigation/rootStackParams';
import { TestIds } from '@/ui/testIds/TestIds';
import { colors } from '@/ui/theme/LegacyTheme';
import { tellTooLate } from '../../Commons/tellTooLate';
import { useDeadline } from '../useDeadline';
import type { MyTeamParams } from './myTeamParams';
import { NewTeamButton } from './NewTeamButton';
import { reportOpening } from './openingReport';
import { TeamsNotice } from './TeamsNotice';
import { TeamsPage } from './TeamsPage';
import { TeamToBoost } from './TeamToBoost';
import { TeamToJoin } from './TeamToJoin';
import { TeamToSwitch } from './TeamToSwitch';
import { type TeamsPlace, teamsPlace } from './teamsPlace';

type TeamsProps = { place: TeamsPlace; params: MyTeamParams };

function AllTeams({ place, params }: TeamsProps) {
  // The fallback stands outside the selector: a new empty array made inside it would count as a
  // change at every store update.
  const teams = useAppSelector(({ team }) => team.myTeams[place.matchId]) ?? [];
  return (
    <TeamsPage
      place={place}
      teams={teams}
      notice={teams.length ? undefined : <TeamsNotice text="You haven't created any team yet" />}
      buttons={<NewTeamButton place={place} params={params} />}
    />
  );
}

function Teams({ place, params }: TeamsProps) {
  // The order decides: toSwitch wins even where select is set too, and isComingFromBooster counts
  // only together with select. With select alone the user gets the page to join.
  if (params.toSwitch) return <TeamToSwitch place={place} params={params} />;
  if (!params.select) return <AllTeams place={place} params={params} />;
  if (params.isComingFromBooster) return <TeamToBoost place={place} params={params} />;
  return <TeamToJoin place={place} params={params} />;
}

/** The user's teams of an upcoming match: to look after them, or to choose one. */
export function MyTeamScreen({ route }: StaticScreenProps<MyTeamParams>) {
  const { params } = route;
  const navigation = useNavigation<NativeStackNavigationProp<RootStackParams>>();
  const store = useAppStore();
  // Worked out at the first render only, so the place stays the same while the screen is open,
  // whatever changes in the store.
  const [place] = useState(() => teamsPlace(store.getState(), params));

  // A layout effect, so that the title is set before the screen is painted; it runs again when the
  // params change, as the title is given them.
  useLayoutEffect(() => {
    const testid = ['header', TestIds.Contests.matchStatus];
    navigation.setOptions({
      headerTitle: () => (
        <MatchHeaderTitle header={Screen.LABELS.MY_TEAMS} testid={testid} state={{ params }} />
      ),
    });
  }, [navigation, params]);

  useDeadline(params.matchId, false, params.select ? tellTooLate : undefined);
  useEffect(() => {
    // The count is read from the store here and not by a selector: the report is about the moment
    // of opening, and later teams must not send it again. No list for the match counts as 0.
    reportOpening(params, store.getState().team.myTeams[params.matchId]?.length ?? 0);
    return () => {
      // A bundle closes this screen and opens another one, which has its lists already.
      const isOpenAnew = navigation.getState()?.routes.some(({ name }) => name === Screen.MY_TEAM);
      if (!isOpenAnew) store.dispatch(resetSwitchAndSelectTeams());
    };
  }, []);

  return (
    <View style={styles.screen}>
      <MatchTopBar matchId={params.matchId} />
      <Teams place={place} params={params} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.bgGrayLighter7 } });
