import { updateUserTeams } from '@/core/actions/contestActions';
import { showGenericError } from '@/core/actions/errorActions';
import { setSelectedTeam } from '@/core/actions/matchSquadActions';
import { updateMyTeams } from '@/core/actions/myTeamActions';
import { setMyTeamDetails } from '@/core/actions/teamActions';
import { type ApiError, isApiError } from '@/core/api/ApiError';
import type { SavedTeams, TeamChoice } from '@/core/api/operations/teams';
import { CreateTeam } from '@/core/constants/CreateTeam';
import { Events as EventNames } from '@/core/constants/Events';
import { Screen } from '@/core/constants/Screen';
import { Events } from '@/core/events';
import type { MatchSquad } from '@/core/records/teams';
import type { StoreAccess } from '@/core/store/storeAccess';
import { watchUser } from '@/core/store/watchUser';
import { reportCrash } from '@/shell/services/crashReports';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { colors } from '@/ui/theme/LegacyTheme';
import { showTopToast } from '@/ui/toast/showTopToast';
import { playersIn } from '../substitutes/slots';
import type { TeamJourney } from '../teamJourney';
import type { TeamSaving } from './TeamSaving';

type Order = {
  saving: TeamSaving;
  journey: TeamJourney;
  squad: MatchSquad;
  team: TeamChoice;
  creditsUsed: number;
  /** The screen's own steps, before all others. */
  onSaved: readonly ((reply: SavedTeams) => void)[];
  onRefused?: (refusal: ApiError) => void;
  /** What the user reads after a change of a saved team. */
  changedText?: string;
};

/** A copy is a new team too. */
export const isChange = ({ edit, duplicate }: Pick<TeamJourney, 'edit' | 'duplicate'>) =>
  edit === true && duplicate === false;

const tell = (text: string) => showTopToast({ text, icon: 'check', iconColor: colors.toastGreen });

/** A team that nobody waits for may lead to the offer of several contests at once. */
function offerBundle(journey: TeamJourney) {
  const { matchId, edit, duplicate, inBundleJourney, isPrivate, isMarquee } = journey;
  if (edit || duplicate || journey.joinAfterTeamCreate || inBundleJourney) return;
  if (journey.showBundleAfterTeamCreate) journey.showBundleAfterTeamCreate();
  else if (!isPrivate && !isMarquee) Events.emit(EventNames.BUNDLE_CREATE_TEAM_TRIGGER, { matchId });
}

/** The team is saved by now. If one of these steps fails, the others are taken all the same. */
function takeAll(steps: readonly (() => void)[]) {
  for (const step of steps) {
    try {
      step();
    } catch (error) {
      reportCrash(error, false);
    }
  }
}

/** From the press on "Save Team" to the screen that wanted the team. */
export async function saveTeam({ dispatch, getState }: StoreAccess, order: Order) {
  const { saving, journey, squad, team, creditsUsed, onSaved, onRefused, changedText } = order;
  const hasLeft = watchUser(getState);
  const screen = NavigationService.frontKey();
  const reply = await saving.save(team, creditsUsed, squad);
  if (!reply || hasLeft()) return;
  if (isApiError(reply)) {
    onRefused?.(reply);
    if (saving.hasNewSquad() && screen === NavigationService.frontKey()) {
      // The chosen substitutes go back with the user.
      const substitutes = playersIn(team.substituteIds, squad);
      dispatch(setSelectedTeam({ ...getState().matchSquad.selectedTeam, substitutes }));
      NavigationService.backTo(saving.firstScreen);
    }
    dispatch(showGenericError(reply.ErrorMessage));
    return;
  }

  const { matchId, userTeams, teamIdModified } = reply;
  // The screen of a challenge that was won meanwhile stays open.
  const close = () => NavigationService.close(saving.firstScreen, Screen.CHALLENGER);
  takeAll([
    ...onSaved.map((step) => () => step(reply)),
    () => dispatch(updateMyTeams(matchId, userTeams, teamIdModified)),
    () => dispatch(updateUserTeams(userTeams)),
    () => dispatch(setMyTeamDetails(matchId, userTeams)),
    ...(isChange(journey)
      ? [close, () => changedText && tell(changedText)]
      : [
          () => journey.joinAfterTeamCreate?.(teamIdModified),
          close,
          () => tell(CreateTeam.TEXTS.CREATE_SUCCESS),
          () => offerBundle(journey),
        ]),
  ]);
}
