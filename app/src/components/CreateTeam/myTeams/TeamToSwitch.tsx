/*
 * Swaps a team that has joined the contest for another of the user's teams. A tap goes through
 * tapTeam, which gives the pair of old and new team; the pair is kept as state, checked against
 * the joined teams at each render, and sent to confirmSwitch by the button. The joined teams come
 * from the store, or from the params until the store has them, and they decide which teams are
 * listed and which are marked.
 */
import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { Contest } from '@/core/constants/Contest';
import { btsContestForTaxonomy } from '@/core/helpers/Serializer';
import type { UserTeam } from '@/core/records/teams';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { TestIds } from '@/ui/testIds/TestIds';
import { confirmSwitch } from './confirmSwitch';
import { FooterButton } from './FooterButton';
import type { MyTeamParams, ToSwitch } from './myTeamParams';
import { NewTeamButton } from './NewTeamButton';
import { TeamsNotice } from './TeamsNotice';
import { TeamsPage } from './TeamsPage';
import { isPossible, type TeamSwitch, tapTeam, teamInPlace, teamsToSwitch } from './teamSwitch';
import type { TeamsPlace } from './teamsPlace';

const { T_SWITCH_TEAM_SELECT, T_SWITCH_TEAM_CTA_CLICKED } = TaxonomyEvents.MY_TEAMS;

function reportTap({ matchId, contest }: TeamsPlace, team: UserTeam | undefined) {
  // The team is looked up by its id among the own teams; where it isn't found there is nothing to
  // report.
  if (!team) return;
  // Contests of this category have their data built by a helper of their own; others send their
  // fields with the team added as selectedMultiplierObj.
  const isAgainstScore = contest?.contestCategoryType === Contest.CONTEST_CATEGORY.BEAT_THE_SCORE;
  Taxonomy.queue(T_SWITCH_TEAM_SELECT, {
    team,
    matchId,
    contestData: isAgainstScore
      ? btsContestForTaxonomy(contest, team.userTeamId)
      : { ...contest, selectedMultiplierObj: team },
  });
}

const NOTHING = 'No new team available to switch. \nProceed to create a new team.';

/** Another team for the place of one that has joined the contest. */
export function TeamToSwitch({ place, params }: { place: TeamsPlace; params: MyTeamParams & ToSwitch }) {
  const { key } = useRoute();
  const store = useAppStore();
  const { matchId } = place;
  const { contestId, switchParams } = params;
  const ownTeams = useAppSelector(({ team }) => team.myTeams[matchId]) ?? [];
  const joinedTeams = useAppSelector(({ myteams }) => myteams.switchTeams);
  const [tapped, setTapped] = useState<TeamSwitch | null>(null);

  const joined =
    joinedTeams?.map(({ userTeamId }) => userTeamId) ?? switchParams?.userJoinedTeamsForCurrentContest ?? [];
  // The joined teams as they were at the first render. They are never updated, so that teamInPlace
  // can be given both the earlier and the present list.
  const [joinedBefore] = useState(joined);
  const currentTeam = teamInPlace(params.currentTeam, joined, joinedBefore);
  // Checked at each render instead of being cleared by an effect: once the joined teams change so
  // that the pair is no longer possible, the choice is gone at once and the button is off.
  const chosen = tapped && isPossible(tapped, joined) ? tapped : null;
  const teams = switchParams ? teamsToSwitch(ownTeams, joined, currentTeam) : ownTeams;
  // Marks the teams as they would be after the switch. With 1 and 2 joined and 2 to be replaced by
  // 5, the marks are on 1 and 5; with no pair chosen they are on 1 and 2.
  const isChosen = (teamId: number) =>
    teamId === chosen?.newTeamId || (joined.includes(teamId) && teamId !== chosen?.oldTeamId);

  const changeTeam = (teamId: number) => {
    const next = tapTeam(chosen, teamId, { joined, currentTeam });
    // Getting the same pair back means the tap changed nothing, so it isn't reported either.
    if (next === chosen) return;
    setTapped(next);
    reportTap(
      place,
      ownTeams.find(({ userTeamId }) => userTeamId === teamId),
    );
  };
  const askToSwitch = () => {
    if (!chosen) return;
    Taxonomy.queue(T_SWITCH_TEAM_CTA_CLICKED);
    // The callback may run long after the press, so it goes back only if this screen is still the
    // one in front.
    confirmSwitch(store, { matchId, contestId, ...chosen }, () => {
      if (NavigationService.isInFront(key)) NavigationService.goBack();
    });
  };

  // The notice takes the list's place when each listed team has joined already. That is also so
  // for an empty list, as every() is true there. The button for a new team stays below it.
  return (
    <TeamsPage
      place={place}
      teams={teams}
      choice={{ isSwitch: true, isChosen, changeTeam }}
      notice={
        teams.every(({ userTeamId }) => joined.includes(userTeamId)) ? (
          <TeamsNotice text={NOTHING} />
        ) : undefined
      }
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
