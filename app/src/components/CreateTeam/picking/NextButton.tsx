/*
 * Asks whether the picked count equals the squad's maxPlayerAllowed inside the selector, so a pick
 * redraws the button only when that yes or no flips.
 */
import { TestIds } from '@/ui/testIds/TestIds';
import { StepButton } from '../StepFooter';
import { pickedCount } from '../selectionRules';
import { usePicks } from './TeamPicking';

/** Pale, and without effect, until the team is whole. */
export function NextButton({ onPress }: { onPress: () => void }) {
  const isWhole = usePicks((picks) => pickedCount(picks.stats()) === picks.squad.teamRule.maxPlayerAllowed);
  return <StepButton id={TestIds.CreateTeam.createTeamNext} text="Next" isOff={!isWhole} onPress={onPress} />;
}
