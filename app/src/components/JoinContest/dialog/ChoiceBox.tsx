/*
 * Lays a fixed question above a row of radio options, each with a dot and whatever content the
 * caller hands in. No choice is kept here: a press only calls the onPress of its option, and the
 * dot moves once the caller renders again with a changed isChosen.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { RadioDot } from '../../Commons/RadioDot';

type Option = {
  /**
   * Both the React key and the test id, so it must be unique within one box.
   */
  id: string;
  /** For the screen reader. */
  label: string;
  /**
   * Nothing here makes the options exclude each other; the caller must set this on one at a time.
   */
  isChosen: boolean;
  /**
   * Stops the press and dims the option, but leaves the dot as isChosen has it.
   */
  isDisabled?: boolean;
  onPress: () => void;
  content: ReactNode;
};

/** Two ways to pay, side by side. */
export function ChoiceBox({ headerId, options }: { headerId: string; options: readonly Option[] }) {
  return (
    <View style={styles.box}>
      <CardText id={headerId} size={12} color={colors.textGrayDarker7} style={styles.question}>
        How would you like to join this contest?
      </CardText>
      <View style={styles.options}>
        {options.map(({ id, label, isChosen, isDisabled, onPress, content }) => (
          <TouchableOpacity
            key={id}
            {...setTestIdPlatform(id, label)}
            role="radio"
            aria-checked={isChosen}
            disabled={isDisabled}
            onPress={onPress}
            style={[styles.option, isDisabled && styles.disabled]}
          >
            <RadioDot isChosen={isChosen} />
            {content}
          </TouchableOpacity>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    marginTop: 10,
    paddingVertical: 10,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.borderGrayLighter5,
  },
  question: { textAlign: 'center', marginBottom: 8 },
  options: { flexDirection: 'row', justifyContent: 'space-evenly', flexWrap: 'wrap', rowGap: 8 },
  option: { minHeight: 34, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 8 },
  disabled: { opacity: 0.5 },
});
