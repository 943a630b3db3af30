/*
 * Leads to the making of a new team, or tells why there can't be another. One limit read from the
 * store decides both the button's look and what a tap does. A tap is queued for analytics first,
 * with the error text if there is a limit, and only then refused or sent on to the loading screen.
 */
import { Screen } from '@/core/constants/Screen';
import { useAppSelector } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { TestIds } from '@/ui/testIds/TestIds';
import { FooterButton } from './FooterButton';
import type { MyTeamParams } from './myTeamParams';
import { bundleReport } from './openingReport';
import { limitText, reachedLimit, refuseNewTeam } from './teamLimit';
import type { TeamsPlace } from './teamsPlace';

const { T_CREATE_NEW_TEAM_CLICKED, T_CREATE_TEAM_DURING_SWITCH } = TaxonomyEvents.MY_TEAMS;

/** Pale once the user has as many teams as the match allows; a tap says how many that are. */
export function NewTeamButton({ place, params }: { place: TeamsPlace; params: MyTeamParams }) {
  const { matchId, contestId, isDYW } = place;
  // Empty as long as another team may be made; otherwise it is what both the error text and the
  // refusal are made from.
  const limit = useAppSelector((state) => reachedLimit(state, matchId));

  const create = () => {
    const report = bundleReport(params);
    Taxonomy.queue(params.toSwitch ? T_CREATE_TEAM_DURING_SWITCH : T_CREATE_NEW_TEAM_CLICKED, {
      ...report,
      ...(limit && { errorMessage: limitText(limit) }),
    });
    // The button is only pale at the limit, not off, so a tap does get here and must be stopped
    // before the navigation.
    if (limit) return refuseNewTeam(limit);
    const { inBundleJourney } = report;
    NavigationService.navigate(Screen.CHOOSE_TEAM_LOADING, { matchId, contestId, inBundleJourney, isDYW });
  };

  return (
    <FooterButton
      id={TestIds.MyTeam.createNewTeamButton}
      text="Create New Team"
      isPlain
      isPale={!!limit}
      onPress={create}
    />
  );
}
