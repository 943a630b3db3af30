import { StyleSheet, TouchableOpacity } from 'react-native';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { pickedCount } from '../selectionRules';
import { usePicks } from './TeamPicking';

/** Pale, and without effect, until the team is whole. */
export function NextButton({ onPress }: { onPress: () => void }) {
  const isWhole = usePicks((picks) => pickedCount(picks.stats()) === picks.squad.teamRule.maxPlayerAllowed);
  return (
    <TouchableOpacity
      accessible={false}
      role="button"
      aria-disabled={!isWhole}
      activeOpacity={isWhole ? 0.7 : 1}
      onPress={isWhole ? onPress : undefined}
      style={[styles.button, isWhole && styles.whole]}
    >
      <CardText id={TestIds.CreateTeam.createTeamNext} size={15} weight="bold" color={colors.textWhite}>
        Next
      </CardText>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    flex: 1,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: colors.bgBlueBtnDisabled,
  },
  whole: { backgroundColor: colors.bgBlueBtn },
});
