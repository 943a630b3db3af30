/*
 * Draws one labelled text field of the contest form, with an optional sign before the value and
 * one line of text below it. The parent owns the value: it comes in as text, and changes go out
 * through the handlers among the remaining input props. The field key yields the test ids of the
 * input, the label (with `-label` added) and the line below. An error turns the border and that
 * line to the error colour, and a field that can't be edited gets a different ground.
 */
import type { Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { cardTextScale } from '@/ui/text/cardTextScale';
import { colors } from '@/ui/theme/LegacyTheme';
import type { FieldKey } from './formRules';

const ids = TestIds.PrivateContest;

/**
 * `value` is made required and must be text, so a number has to be converted by the caller.
 * `style` can't be passed, as the look is fixed here.
 */
type FormFieldProps = Omit<TextInputProps, 'style' | 'value' | 'ref'> & {
  ref?: Ref<TextInput>;
  field: FieldKey;
  label: string;
  value: string;
  /** Stands before the value. */
  sign?: string;
  error?: string;
  /** Shown below the field while there is no error. */
  hint?: string;
};

/** A label, what the host types, and what is wrong with it. */
export function FormField(props: FormFieldProps) {
  // What is left in `input` is spread after the defaults of the TextInput, so a caller may
  // override `selectTextOnFocus` or `submitBehavior`, but not the style, which comes last.
  const { ref, field, label, value, sign = '', error, hint, editable = true, ...input } = props;
  const id = ids.textInput(field);
  // An error takes the place of the hint. Even an empty error does, and then no line is drawn.
  const note = error ?? hint;
  return (
    <View style={styles.row}>
      <CardText id={`${id}-label`} size={13} color={colors.textGrayDarker7} style={styles.label}>
        {label}
      </CardText>
      <View style={styles.side}>
        <View style={[styles.box, !editable && styles.fixed, !!error && styles.wrong]}>
          {sign ? (
            <CardText weight="bold" size={15} color={colors.pcInputTxt}>
              {sign}
            </CardText>
          ) : null}
          <TextInput
            {...setTestIdPlatform(id, `${sign}${value}`)}
            ref={ref}
            aria-label={label}
            value={value}
            editable={editable}
            selectTextOnFocus
            submitBehavior="blurAndSubmit"
            maxFontSizeMultiplier={cardTextScale}
            {...input}
            style={styles.input}
          />
        </View>
        {note ? (
          <CardText
            id={ids.inlineErrorMessages(field)}
            size={11}
            color={error ? colors.pcInputErrorTxt : colors.textGray}
            grows
            style={styles.note}
          >
            {note}
          </CardText>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: 7 },
  label: { width: 116, lineHeight: 40 },
  side: { flex: 1 },
  box: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    paddingHorizontal: 11,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.pcInputBorder,
    backgroundColor: colors.pcFormbg,
  },
  fixed: { backgroundColor: colors.bgGrayLighter7 },
  wrong: { borderColor: colors.pcInputErrorTxt },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    padding: 0,
    color: colors.pcInputTxt,
    fontSize: 15,
    fontWeight: 'bold',
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
  note: { marginTop: 3, marginLeft: 2, lineHeight: 15 },
});
