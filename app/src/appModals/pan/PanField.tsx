/*
 * Lays out one line of the PAN form: a label, a colon, a control and, when there is one, an error
 * below. PanRow takes any control as its children, and PanField fills it with a text input,
 * passing the label and error through.
 */
import type { ReactNode, Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { cardTextScale } from '@/ui/text/cardTextScale';
import { colors } from '@/ui/theme/LegacyTheme';

type PanRowProps = {
  ref?: Ref<View>;
  label: string;
  error?: string;
  errorId: string;
  children: ReactNode;
};

/**
 * The ref goes to the outer view, so scrolling to a row takes its error text along. An empty error
 * counts as none.
 */
export const PanRow = ({ ref, label, error, errorId, children }: PanRowProps) => (
  <View ref={ref} style={styles.field}>
    <View style={styles.row}>
      <CardText size={13} color={colors.textGrayDarker7} style={styles.label}>
        {label}
      </CardText>
      <CardText size={13} color={colors.textGrayDarker7}>
        :
      </CardText>
      <View style={styles.control}>{children}</View>
    </View>
    {error ? (
      <CardText id={errorId} size={11} color={colors.pcInputErrorTxt} grows style={styles.error}>
        {error}
      </CardText>
    ) : null}
  </View>
);

type PanFieldProps = Omit<PanRowProps, 'children'> &
  Omit<TextInputProps, 'style' | 'ref'> & { value: string; id: string };

/**
 * editable and style come after the spread input props, so the caller's props can't undo the
 * locked look or the error border. A wrong field that is locked keeps its grey ground and gets the
 * error colour on its border.
 */
export const PanField = ({ ref, label, error, errorId, id, editable = true, ...input }: PanFieldProps) => (
  <PanRow ref={ref} label={label} error={error} errorId={errorId}>
    <TextInput
      {...setTestIdPlatform(id, input.value)}
      aria-label={label}
      autoCorrect={false}
      maxFontSizeMultiplier={cardTextScale}
      {...input}
      editable={editable}
      style={[styles.input, !editable && styles.fixed, !!error && styles.wrong]}
    />
  </PanRow>
);

/**
 * Also indents the error: 104 + 14 = 118, past the label, the colon and the control's margin of
 * 10.
 */
const LABEL = 104;

const styles = StyleSheet.create({
  field: { marginBottom: 12 },
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { width: LABEL },
  control: { flex: 1, marginLeft: 10 },
  input: {
    height: 38,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.pcInputBorder,
    color: colors.pcInputTxt,
    fontSize: 14,
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
  fixed: { backgroundColor: colors.bgGrayLighter7, color: colors.textGrayDarker3 },
  wrong: { borderColor: colors.pcInputErrorTxt },
  error: { marginTop: 4, marginLeft: LABEL + 14, lineHeight: 15 },
});
