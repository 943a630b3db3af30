/*
 * Builds the state of one picking visit: the picks, the saving and the reports, next to the ids
 * and match details that other parts read from the same object. The match and the selected team
 * are read from the store once, while the object is made, so later store changes don't alter these
 * returned values. A tap on a player goes through togglePlayer, which asks the saving first, then
 * the picks, and ends in either a refusal or a report.
 */
import { getMatchDetailById } from '@/core/helpers/getMatchDetailById';
import type { MatchSquad, SquadPlayer } from '@/core/records/teams';
import type { AppStore } from '@/core/store/appStore';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { showTopToast } from '@/ui/toast/showTopToast';
import { sideIds } from '../matchSides';
import { startSaving } from '../saving/startSaving';
import type { TeamJourney } from '../teamJourney';
import { selectionOf } from '../teamSelection';
import { pickReports } from './pickReports';
import { startPicks } from './startPicks';

function refuse(errorMessage: string) {
  Taxonomy.queue(TaxonomyEvents.CREATE_TEAM.T_PLAYER_SELECT_ERROR, { errorMessage });
  showTopToast({ text: errorMessage, icon: 'warning' });
}

type Visit = {
  journey: TeamJourney;
  routeKey: string;
  /** Whatever the configuration says. */
  reportsAll?: boolean;
};

/** Made once for a visit: an edited or copied team is there with its players. */
export function startTeamPicking(
  store: AppStore,
  squad: MatchSquad,
  { journey, routeKey, reportsAll }: Visit,
) {
  const { matchId, contestId } = journey;
  const { match: matches, matchSquad } = store.getState();
  const saving = startSaving(store, journey, routeKey);
  const match = getMatchDetailById(matchId, matches.list);
  // Without a selected team the selection starts from an empty list, as for a new team.
  const selection = selectionOf(matchSquad.selectedTeam?.players ?? [], squad);
  const picks = startPicks({ match, squad, selection });
  const reports = pickReports({
    matchId,
    contestId,
    // Reads the configuration at each call, so a value that arrives after the visit has begun
    // still counts.
    isComplete: () =>
      reportsAll || !!store.getState().root.configData.zkData?.appConfigs?.sendCompleteCreateTeamTaxonomy,
  });
  // The sport falls back from the match to the first player and then to 1, so an unknown match
  // with an empty squad still gets a number.
  return {
    matchId,
    contestId,
    match,
    sportsType: match?.sportsType ?? squad.players[0]?.sportsType ?? 1,
    picks,
    reports,
    saving,
    teamIds: sideIds(squad.players),
    togglePlayer(player: SquadPlayer) {
      // A step back while the team is being saved leads here.
      if (saving.isSaving()) return showTopToast({ text: 'Your team is being saved', icon: 'warning' });
      // The toggle must run before isPicked is asked: the answer is then the state after the tap,
      // so a player just added reports 'pick' and one just dropped 'removal'.
      const { errorMessage } = picks.toggle(player);
      if (errorMessage) refuse(errorMessage);
      else reports.change(picks.isPicked(player) ? 'pick' : 'removal', player.id);
    },
  };
}
