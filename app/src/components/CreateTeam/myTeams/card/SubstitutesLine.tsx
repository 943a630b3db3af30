/*
 * Tells how many substitutes a team has, next to a button to add or edit them. The caller decides
 * whether the team is complete and what a press does; this only turns that into words, icon and
 * colour.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

/**
 * Functions of the team's id, so that each card in the list gets test ids of its own.
 */
const { subsSelectedLabel, addSubsBtn, addEditSubsLabel } = TestIds.MyTeam;

/**
 * isComplete changes the look only: onPress is called alike in both cases, so the caller has to
 * pass one that fits.
 */
type SubstitutesLineProps = { teamId: number; count: number; isComplete: boolean; onPress: () => void };

/** How many substitutes the team has, and the way to more or others. */
export function SubstitutesLine({ teamId, count, isComplete, onPress }: SubstitutesLineProps) {
  // A count of 2 that isn't complete reads "Subs Selected: 2" with a plus and "Add Subs"; once
  // complete, the button has a pencil and "Edit Subs".
  return (
    <View style={styles.line}>
      <CardText id={subsSelectedLabel(teamId)} size={11} lines={1} color={colors.textGrayDarker5}>
        {`Subs Selected: ${count}`}
      </CardText>
      <TouchableOpacity
        {...setTestIdPlatform(addSubsBtn(teamId))}
        role="button"
        hitSlop={10}
        onPress={onPress}
        style={styles.button}
      >
        <View {...setTestIdPlatform(isComplete ? 'edit-subs-icon' : 'add-subs-icon')}>
          <Icon
            name={isComplete ? 'pencil' : 'add-circle-outline'}
            size={15}
            color={isComplete ? colors.textBlue : colors.textGreenDraker1}
          />
        </View>
        <CardText id={addEditSubsLabel(teamId)} size={12} weight="bold" color={colors.textBlue}>
          {isComplete ? 'Edit Subs' : 'Add Subs'}
        </CardText>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingRight: 10 },
  button: { flexDirection: 'row', alignItems: 'center', gap: 3 },
});
