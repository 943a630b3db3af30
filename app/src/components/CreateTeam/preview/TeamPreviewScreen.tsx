/*
 * Shows a single team on a full screen and keeps it up to date while the match goes on.
 * useShownTeam turns the route's params into a team or a failure, and also gives retry for the
 * error view and catchUp for refreshing. Until a team is there, the screen shows the error or a
 * spinner. After that SquadList draws the field with TeamHeader over it, and SubstitutesDrawer
 * lies on top where the match allows substitution and the team isn't the ultimate one. The closing
 * and editing handlers are made here and passed down to the header.
 */
import { type StaticScreenProps, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useLayoutEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { MatchHeaderTitle } from '@/components/Commons/matchHeader/MatchHeaderTitle';
import { useMatchEnd, useMatchFollowed } from '@/components/Commons/useMatchEnd';
import { useMatchStatus } from '@/components/Commons/useOpenedMatch';
import { Match } from '@/core/constants/Match';
import { Screen } from '@/core/constants/Screen';
import { disclaimerRulesText } from '@/core/helpers/common/disclaimerRulesText';
import { getMatchDetailById } from '@/core/helpers/getMatchDetailById';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import type { RootStackParams } from '@/shell/navigation/rootStackParams';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { RECONNECTED } from '@/shell/services/sockets/WsMessage';
import { ScreenError } from '@/ui/common/ScreenError';
import { useSocketMessage } from '@/ui/hooks/useSocketMessage';
import { TestIds } from '@/ui/testIds/TestIds';
import { colors } from '@/ui/theme/LegacyTheme';
import { RulesNote } from '../picking/RulesNote';
import { fieldColor, SquadList } from './field/SquadList';
import { SubstitutesDrawer } from './SubstitutesDrawer';
import { TeamHeader } from './TeamHeader';
import type { TeamPreviewParams } from './teamPreviewParams';
import { useShownTeam } from './useShownTeam';

const events = TaxonomyEvents.TEAM_PREVIEW;

/** One team on its field: in the making, saved, a rival's, or the best that the match allows. */
export function TeamPreviewScreen({ route }: StaticScreenProps<TeamPreviewParams>) {
  const { params } = route;
  const { matchId, matchStatus } = params;
  const navigation = useNavigation<NativeStackNavigationProp<RootStackParams>>();
  const store = useAppStore();
  const sportsType = useAppSelector(({ match }) => match.sportsType);
  // The match is looked up once, on the first render, straight from the store rather than through
  // a selector. Later changes to the match list neither render this screen again nor alter what it
  // knows of the match.
  const [match] = useState(() => getMatchDetailById(matchId, store.getState().match.list));
  const { team, rulesDisclaimer, failure, retry, catchUp } = useShownTeam(params);
  const status = useMatchStatus(matchId);

  useMatchFollowed(matchId, status, true);
  // catchUp serves two occasions: the end of the match, and a socket that has reconnected and may
  // have missed messages in between.
  useMatchEnd(status.matchStatus, catchUp);
  useSocketMessage(RECONNECTED, catchUp);
  // A layout effect sets the title and the background before the screen is painted, so the default
  // header doesn't flash. Spreading false adds nothing, so headerRight is emptied only for a team
  // in the making and is otherwise left as the navigator has it.
  useLayoutEffect(() => {
    const testid = ['header', TestIds.Contests.matchStatus];
    navigation.setOptions({
      headerTitle: () => (
        <MatchHeaderTitle
          header={Screen.LABELS.TEAM_PREVIEW}
          testid={testid}
          state={{ params: { matchId } }}
        />
      ),
      ...(params.createTeam && { headerRight: () => null }),
      // The field goes on under the phone's own bar.
      contentStyle: { backgroundColor: fieldColor(sportsType) },
    });
  }, [navigation, matchId, params.createTeam, sportsType]);

  // The empty dependency list queues this once per mount, whether or not the team has arrived by
  // then. All hooks have to stay above the early returns below, because React needs the same hooks
  // in the same order on every render.
  useEffect(() => {
    Taxonomy.queue(params.ultimate ? events.T_ULTIMATE_TEAM_LOADED : events.T_TEAM_PREVIEW_LOADED, {
      matchId,
    });
  }, []);

  // A failure is checked first, so it replaces even a team that is already there.
  if (failure) return <ScreenError errorMessage={failure.message} onPress={retry} />;
  if (!team)
    return <ActivityIndicator size="large" color={colors.ActivityIndicatorcolor} style={styles.area} />;

  const close = () => {
    // After the first press the screen loses focus. Without this check a quick second press would
    // report the closing twice and go back one screen too far.
    if (!navigation.isFocused()) return;
    Taxonomy.queue(params.ultimate ? events.T_ULTIMATE_TEAM_CLOSED : events.T_TEAM_PREVIEW_CLOSED);
    navigation.goBack();
  };
  const editTeam = () => {
    // Teams in the making and ultimate teams are turned away here, which leaves the params that
    // carry a contest and a team id.
    if (params.createTeam || params.ultimate || !navigation.isFocused()) return;
    const { contestId, teamId } = params;
    // Replacing rather than pushing takes this preview off the stack, so going back from the
    // editor doesn't land on the team as it was before the change.
    navigation.replace(Screen.CHOOSE_TEAM_LOADING, {
      matchId,
      contestId,
      teamId: Number(teamId),
      duplicate: false,
      edit: true,
    });
  };

  // This goes by the status the route brought, not by the followed one above. It decides on
  // credits or points and on whether the rules note is wanted.
  const isUpcoming = matchStatus === Match.MATCH_STATUS.UPCOMING;
  const note = isUpcoming ? null : disclaimerRulesText({ sportsType }, null, { data: { rulesDisclaimer } });
  const { captainIds, viceCaptainIds, sides } = team;
  const teamIds = params.teamIds ?? sides.map(({ teamId }) => teamId);
  return (
    <View style={styles.area}>
      {note ? <RulesNote text={note} /> : null}
      <SquadList
        team={team}
        teamIds={teamIds}
        sportsType={sportsType}
        showCredits={isUpcoming}
        header={<TeamHeader team={team} params={params} editTeam={editTeam} close={close} />}
      />
      {match?.addInfo?.substitutionEnabled && !params.ultimate ? (
        <SubstitutesDrawer
          team={team}
          field={{ captainIds, viceCaptainIds, sides, teamIds, sportsType }}
          matchId={matchId}
          matchStatus={matchStatus}
          {...(!params.createTeam && { teamType: params.teamType, fromMyTeams: params.fromMyTeams })}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ area: { flex: 1 } });
