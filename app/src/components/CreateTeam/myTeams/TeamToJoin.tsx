/*
 * Picks one team and hands it to the joinModal callback from the params, then goes back. The teams
 * are those offered in the store, or the user's own where there is no offer. The chosen team is
 * derived at each render from the last tap and the offer, and it drives the marks on the cards,
 * the join button and what is handed over.
 */
import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { FooterButton } from './FooterButton';
import type { MyTeamParams, ToJoin } from './myTeamParams';
import { NewTeamButton } from './NewTeamButton';
import { bundleReport } from './openingReport';
import { TeamsPage } from './TeamsPage';
import { teamCount } from './teamLimit';
import type { TeamsPlace } from './teamsPlace';

function BundleHint() {
  return (
    <CardText
      size={13}
      color={colors.textGrayDarker5}
      style={{ paddingVertical: 8, lineHeight: 18, textAlign: 'center' }}
    >
      {'You can use 1 team for the entire bundle. \nSwitch teams later!'}
    </CardText>
  );
}

/** The team that joins a contest or a bundle; the first one offered unless the user says otherwise. */
export function TeamToJoin({ place, params }: { place: TeamsPlace; params: MyTeamParams & ToJoin }) {
  const { key } = useRoute();
  const offered = useAppSelector(({ myteams }) => myteams.selectTeams);
  const ownTeams = useAppSelector(({ team }) => team.myTeams[place.matchId]) ?? [];
  // True when the user has more teams than are offered: 2 offered out of 3 make the button say
  // "Join+". An unknown count is taken as 0 and gives false.
  const hasOthers = useAppSelector(
    (state) => (offered?.length ?? 0) < (teamCount(state, place.matchId) ?? 0),
  );
  const [tapped, setTapped] = useState(0);
  // A tap wins over the first offered team. As this isn't stored, an offer that arrives later
  // still gets its first team chosen. Own teams shown without an offer have none chosen
  // beforehand: the value is 0 and the join button is off until a tap.
  const activeTeam = tapped || offered?.[0]?.userTeamId || 0;

  const join = () => {
    // The route's key tells whether this very screen is still in front. A second tap made while it
    // is leaving would otherwise join again and go back one screen too far.
    if (!activeTeam || !NavigationService.isInFront(key)) return;
    Taxonomy.queue(TaxonomyEvents.MY_TEAMS.T_TEAM_JOIN_CLICKED, bundleReport(params));
    params.joinModal(activeTeam);
    NavigationService.goBack();
  };

  return (
    <TeamsPage
      place={place}
      teams={offered ?? ownTeams}
      choice={{ isChosen: (teamId) => teamId === activeTeam, changeTeam: setTapped }}
      hint={params.inBundleJourney ? <BundleHint /> : null}
      buttons={
        <>
          <NewTeamButton place={place} params={params} />
          <FooterButton
            id={TestIds.MyTeam.joinButton}
            text={offered && hasOthers ? 'Join+' : 'Join with Team'}
            isOff={!activeTeam}
            onPress={join}
          />
        </>
      }
    />
  );
}
