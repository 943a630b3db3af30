import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Contest } from '@/core/constants/Contest';
import { btsContestForTaxonomy } from '@/core/helpers/Serializer';
import type { UserTeam } from '@/core/records/teams';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { confirmSwitch } from './confirmSwitch';
import { FooterButton } from './FooterButton';
import type { MyTeamParams, ToSwitch } from './myTeamParams';
import { NewTeamButton } from './NewTeamButton';
import { TeamsPage } from './TeamsPage';
import { type TeamSwitch, tapTeam, teamsToSwitch } from './teamSwitch';
import type { TeamsPlace } from './teamsPlace';

const { T_SWITCH_TEAM_SELECT, T_SWITCH_TEAM_CTA_CLICKED } = TaxonomyEvents.MY_TEAMS;

function reportTap({ matchId, contest }: TeamsPlace, team: UserTeam | undefined) {
  if (!team) return;
  const isAgainstScore = contest?.contestCategoryType === Contest.CONTEST_CATEGORY.BEAT_THE_SCORE;
  Taxonomy.queue(T_SWITCH_TEAM_SELECT, {
    team,
    matchId,
    contestData: isAgainstScore
      ? btsContestForTaxonomy(contest, team.userTeamId)
      : { ...contest, selectedMultiplierObj: team },
  });
}

const NothingToSwitch = () => (
  <View style={styles.notice}>
    <CardText
      id={TestIds.MyTeam.noTeamsAvailableMessage}
      size={14}
      color={colors.textGrayDarker5}
      style={styles.text}
    >
      {'No new team available to switch. \nProceed to create a new team.'}
    </CardText>
  </View>
);

/** Another team for the place of one that has joined the contest. */
export function TeamToSwitch({ place, params }: { place: TeamsPlace; params: MyTeamParams & ToSwitch }) {
  const { key } = useRoute();
  const store = useAppStore();
  const { matchId } = place;
  const { contestId, switchParams } = params;
  const ownTeams = useAppSelector(({ team }) => team.myTeams[matchId]) ?? [];
  const joinedTeams = useAppSelector(({ myteams }) => myteams.switchTeams);
  const [chosen, setChosen] = useState<TeamSwitch | null>(null);

  const joined =
    joinedTeams?.map(({ userTeamId }) => userTeamId) ?? switchParams?.userJoinedTeamsForCurrentContest ?? [];
  const teams = switchParams ? teamsToSwitch(ownTeams, joined, switchParams.currentTeam) : ownTeams;
  const isChosen = (teamId: number) =>
    teamId === chosen?.newTeamId || (joined.includes(teamId) && teamId !== chosen?.oldTeamId);

  const changeTeam = (teamId: number) => {
    const next = tapTeam(chosen, teamId, { joined, currentTeam: switchParams?.currentTeam });
    if (next === chosen) return;
    setChosen(next);
    reportTap(
      place,
      ownTeams.find(({ userTeamId }) => userTeamId === teamId),
    );
  };
  const askToSwitch = () => {
    if (!chosen) return;
    Taxonomy.queue(T_SWITCH_TEAM_CTA_CLICKED);
    confirmSwitch(store, { matchId, contestId, ...chosen }, () => {
      if (NavigationService.isInFront(key)) NavigationService.goBack();
    });
  };

  return (
    <TeamsPage
      place={place}
      teams={teams}
      choice={{ isSwitch: true, isChosen, changeTeam }}
      notice={teams.every(({ userTeamId }) => joined.includes(userTeamId)) ? <NothingToSwitch /> : undefined}
      buttons={
        <>
          <NewTeamButton place={place} params={params} />
          <FooterButton
            id={TestIds.MyTeam.switchTeamButton}
            text="Switch Team"
            isOff={!chosen}
            onPress={askToSwitch}
          />
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  notice: { flex: 1, justifyContent: 'center', paddingHorizontal: 24 },
  text: { lineHeight: 21, textAlign: 'center' },
});
