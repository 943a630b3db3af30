/*
 * Joins the captain step's two ways on to the store, the navigation and the save. Readiness is
 * read from the selected team in the store, and both buttons stay off until the captains are named
 * and while a save runs. The save goes through useSaveGate, whose introduction state also opens
 * the sheet about substitutes and, once read, sets the substitutes button pulsing. Where
 * substitutes are not allowed, that button gives way to the team preview.
 */
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { CreateTeam } from '@/core/constants/CreateTeam';
import { Screen } from '@/core/constants/Screen';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import type { RootStackParams } from '@/shell/navigation/rootStackParams';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { TestIds } from '@/ui/testIds/TestIds';
import { StepButton, StepFooter } from '../StepFooter';
import { useIsSaving } from '../saving/useIsSaving';
import type { CaptainStep } from '../teamJourney';
import { selectionOf } from '../teamSelection';
import { useTeamPreview } from '../useTeamPreview';
import { AddSubstitutesButton } from './AddSubstitutesButton';
import { areNamed, captainsOf } from './captains';
import { SubstitutesIntro } from './SubstitutesIntro';
import { saveFromCaptain } from './saveFromCaptain';
import type { CaptainsOfTeam } from './startCaptains';
import { useSaveGate } from './useSaveGate';

const { SAVE_TEAM_BTN, TEAM_PREVIEW } = CreateTeam.TEXTS;

/** Open once the team has its captains: to the substitutes or a look at the field, and to the save. */
export function CaptainFooter({ step, team }: { step: CaptainStep; team: CaptainsOfTeam }) {
  const { players, squad, allowsSubstitutes, picture } = team;
  const { matchId, teamRule } = squad;
  const { teamIds, saving } = step;
  const store = useAppStore();
  const navigation = useNavigation<NativeStackNavigationProp<RootStackParams>>();
  const preview = useTeamPreview('choose_captain');
  const isSaving = useIsSaving(saving);
  // Gives a boolean, so swapping one captain for another does not redraw the footer as long as the
  // team stays ready.
  const isReady = useAppSelector(({ matchSquad }) =>
    areNamed(captainsOf(matchSquad.selectedTeam, players), teamRule),
  );
  // The save button calls pressSave and not the save itself, so the gate can put the introduction
  // first; confirm is what the introduction calls.
  const { introduction, pressSave, confirm } = useSaveGate({
    matchId,
    allowsSubstitutes,
    save: () => void saveFromCaptain(store, step, team),
  });
  // Covers both buttons, so the team cannot be taken to another screen from here while it is being
  // saved.
  const isOff = isSaving || !isReady;
  // A function, so that the captains are asked for at the press. A value made while drawing could
  // be out of date, as a swap of captains need not redraw the footer.
  const selection = () => ({ players: selectionOf(players, squad), ...team.captains() });

  const addSubstitutes = () => {
    const { CLICK_ON_ADD_SUBSTITUTE_CHOOSE_CAPTAIN_SCREEN } = TaxonomyEvents.SUBSTITUTE;
    Taxonomy.queue(CLICK_ON_ADD_SUBSTITUTE_CHOOSE_CAPTAIN_SCREEN, { matchId });
    // Takes data and sportsType out of the step; the rest travels on as parameters of the next
    // screen. The two underscored names exist only to leave those fields out.
    const { data: _data, sportsType: _sportsType, ...journey } = step;
    navigation.navigate(Screen.CHOOSE_SUBSTITUES, {
      ...journey,
      selectedPlayers: selection(),
      selectedCaptainVC: team.captains(),
      dywBackGroundImageUrl: picture,
    });
  };

  return (
    <StepFooter>
      {allowsSubstitutes ? (
        <AddSubstitutesButton isOff={isOff} isPointedOut={introduction === 'read'} onPress={addSubstitutes} />
      ) : (
        <StepButton
          id="team-preview"
          text={TEAM_PREVIEW}
          isSecond
          isOff={isOff}
          onPress={() => preview({ matchId, teamIds, data: selection() })}
        />
      )}
      <StepButton
        id={TestIds.CreateTeam.saveTeam}
        text={SAVE_TEAM_BTN}
        isOff={isOff}
        isBusy={isSaving}
        onPress={pressSave}
      />
      {introduction === 'open' ? <SubstitutesIntro onConfirm={confirm} /> : null}
    </StepFooter>
  );
}
