/*
 * Lets the user choose substitutes for a team whose players and captains are already settled, then
 * preview or save it. The outer component takes the squad from the store; the inner one ties the
 * slots, the saving and the page's parts together. A choice in the list or a tap on the strip goes
 * to useSlots, whose new slots redraw both. The save button hands the same slots to
 * saveSubstitutes.
 */
import { type StaticScreenProps, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CreateTeam } from '@/core/constants/CreateTeam';
import type { MatchSquad } from '@/core/records/teams';
import { useAppStore } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { TestIds } from '@/ui/testIds/TestIds';
import { colors } from '@/ui/theme/LegacyTheme';
import { MatchHeader } from '../matchHeader/MatchHeader';
import { StepButton, StepFooter } from '../StepFooter';
import { StepHead } from '../StepHead';
import { startSaving } from '../saving/startSaving';
import { useIsSaving } from '../saving/useIsSaving';
import type { SubstitutesStep } from '../teamJourney';
import { useTeamDeadline } from '../useDeadline';
import { useOwnSquad } from '../useOwnSquad';
import { useStepTitle } from '../useStepTitle';
import { useTeamPreview } from '../useTeamPreview';
import { Candidates } from './Candidates';
import { SlotStrip } from './SlotStrip';
import { SubstitutesHead } from './SubstitutesHead';
import { saveSubstitutes } from './saveSubstitutes';
import { areEnough, playersIn } from './slots';
import { useSlots } from './useSlots';

const { TEAM_PREVIEW, SAVE_TEAM_BTN, SKIP_AND_SAVE_TEAM } = CreateTeam.TEXTS;

/**
 * Kept apart from the screen because its hooks need a squad from their first run: useSlots reads
 * the squad's players and rule to set up its places.
 */
function Substitutes({ squad, step }: { squad: MatchSquad; step: SubstitutesStep }) {
  const { matchId, teamRule } = squad;
  const { teamIds, teamId, isDYW, dywBackGroundImageUrl, selectedPlayers, selectedCaptainVC } = step;
  const store = useAppStore();
  const { key: routeKey } = useRoute();
  // A change of a saved team's substitutes starts a saving of its own, tied to this route's key.
  // Otherwise the step brings along the saving that it was given. The initialiser function keeps a
  // redraw from starting another one.
  const [saving] = useState(() => (step.editSubstitutes ? startSaving(store, step, routeKey) : step.saving));
  const isSaving = useIsSaving(saving);
  useTeamDeadline(matchId, saving);
  const preview = useTeamPreview('substitution_screen');
  const { players } = selectedPlayers;
  const { slots, choose, clear } = useSlots(squad, players, saving);
  // Too few substitutes don't block the save. The button then offers to skip, and those already
  // chosen are still sent.
  const isSkip = !areEnough(slots, teamRule);

  useStepTitle('Select Substitutes', matchId, TestIds.CreateTeam.chooseSubstituesHeader);
  useEffect(() => {
    Taxonomy.queue(TaxonomyEvents.SUBSTITUTE.LOAD_OF_SUBSTITUTE_PAGE, { matchId });
  }, [matchId]);

  const showTeam = () => {
    // Gaps are closed here: slots of [1, undefined, 3] give the preview players 1 and 3 in that
    // order.
    const data = { players, substitutes: playersIn(slots, squad) };
    preview({ matchId, teamIds, data }, { ...data, ...selectedCaptainVC, userTeamId: teamId });
  };

  return (
    <View style={styles.screen}>
      <StepHead matchId={matchId} picture={isDYW ? dywBackGroundImageUrl : undefined}>
        <MatchHeader matchId={matchId} />
        <SubstitutesHead matchId={matchId} count={slots.length} />
        <SlotStrip slots={slots} players={squad.players} teamIds={teamIds} onClear={clear} />
      </StepHead>
      <Candidates squad={squad} team={players} teamIds={teamIds} slots={slots} onChoose={choose} />
      <StepFooter>
        <StepButton
          id={TestIds.ChooseSubstitute.teamPreviewBtn}
          text={TEAM_PREVIEW}
          isSecond
          onPress={showTeam}
        />
        <StepButton
          id={TestIds.CreateTeam.saveTeam}
          text={isSkip ? SKIP_AND_SAVE_TEAM : SAVE_TEAM_BTN}
          isOff={isSaving}
          isBusy={isSaving}
          onPress={() => void saveSubstitutes(store, { step, saving, squad, slots, isSkip })}
        />
      </StepFooter>
    </View>
  );
}

/** Who takes the place of players that don't play after all, in the order of the user's choice. */
export function ChooseSubstitutesScreen({ route }: StaticScreenProps<SubstitutesStep>) {
  const store = useAppStore();
  // Read once, when the screen mounts, so a later change of the store doesn't swap the squad under
  // the user's choice. Without a squad the screen stays empty.
  const [squad] = useState(() => store.getState().matchSquad.data);
  useOwnSquad();
  return squad ? <Substitutes squad={squad} step={route.params} /> : null;
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.bgWhite } });
