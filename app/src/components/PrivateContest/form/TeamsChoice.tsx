/*
 * Offers Yes and No as two radio buttons for one setting. The component keeps no state: the parent
 * passes the chosen value in and gets a press back through `onChoose`, so the dot moves when the
 * parent changes `chosen`.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { RadioDot } from '../../Commons/RadioDot';

const ids = TestIds.PrivateContest;
/**
 * The numbers are the values the form holds, and they also go into the keys and test ids.
 */
const choices = [
  { value: 1, text: 'Yes' },
  { value: 0, text: 'No' },
] as const;

/**
 * While `isFixed` is set both answers are pale and ignore presses, but the chosen one stays
 * marked. `text` hands the label to the parent along with the value.
 */
type TeamsChoiceProps = { chosen: 0 | 1; isFixed: boolean; onChoose: (value: 0 | 1, text: string) => void };

/** Whether a friend may join with several teams. */
export const TeamsChoice = ({ chosen, isFixed, onChoose }: TeamsChoiceProps) => (
  <View style={styles.row}>
    <CardText id="multiple-teams-header" size={13} color={colors.textGrayDarker7} style={styles.label}>
      Allow Multiple teams
    </CardText>
    {choices.map(({ value, text }) => (
      <TouchableOpacity
        key={value}
        {...setTestIdPlatform(ids.radioButton(value))}
        role="radio"
        aria-checked={value === chosen}
        disabled={isFixed}
        hitSlop={8}
        onPress={() => onChoose(value, text)}
        style={[styles.choice, isFixed && styles.pale]}
      >
        <RadioDot isChosen={value === chosen} />
        <CardText id={`pc-radio-label-${value}`} size={13} color={colors.textGrayDarker7}>
          {text}
        </CardText>
      </TouchableOpacity>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 18, marginTop: 8 },
  label: { flex: 1 },
  choice: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  pale: { opacity: 0.4 },
});
