/*
 * Holds the form in which a host describes a contest, and passes it on once it has no errors. The
 * rules live in pure functions from formState: typing goes through typeInto, leaving a field
 * through leaveField, and submitting through takeAsShown, each giving the next form. The ref
 * `edited` links them by naming the field whose leaving is still to be handled. Focus, blur and
 * presses elsewhere can come in different orders, and clearing that ref keeps one field from being
 * left twice.
 */
import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, type TextInput, TouchableOpacity, View } from 'react-native';
import { useAppDispatch } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { AboveKeyboard } from '@/ui/common/AboveKeyboard';
import { FieldScroller } from '@/ui/common/FieldScroller';
import { DialogWindow } from '@/ui/dialogs/DialogWindow';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { CreateBar } from './CreateBar';
import { FormField } from './FormField';
import { type FieldKey, LONGEST_NAME } from './formRules';
import { allowTeams, type FormState, leaveField, MANY, takeAsShown, typeInto } from './formState';
import { PrizeBreakupTable } from './PrizeBreakupTable';
import { commissionOf } from './prizeBands';
import { showHostTerms } from './showHostTerms';
import { TeamsChoice } from './TeamsChoice';
import { TopPrizes } from './TopPrizes';
import type { FormStart } from './useFormStart';

const { PRIVATE_CONTEST } = TaxonomyEvents;

/**
 * Needs an entry for each key that field() is called with, since onFocus looks its event up here.
 */
const focusEvents = {
  name: 'T_CLICK_ON_PRIVATE_CONTEST_NAME',
  contestSize: 'T_CLICK_ON_PRIVATE_CONTEST_NO_OF_TEAM',
  entryFee: 'T_CLICK_ON_PRIVATE_CONTEST_ENTRY_FEE',
  wnrCnt: 'T_CLICK_ON_PRIVATE_CONTEST_WINNER',
} as const;

const hasErrors = ({ errors }: FormState) => Object.keys(errors).length > 0;

/**
 * Milliseconds that editFee waits before it focuses the fee.
 */
const CLOSING = 300;
/**
 * Five characters allow at most 99999. The input mode picks the keyboard but filters nothing, so
 * pasted text can still hold other characters.
 */
const NUMBER = { inputMode: 'numeric', maxLength: 5 } as const;

type ContestFormProps = FormStart & {
  matchId: number;
  /** The form has no faults. `editFee`: back to the fee. */
  onSubmit: (form: FormState, editFee: () => void) => void;
};

/** What a host says of the contest. It corrects nobody while typing. */
export function ContestForm({ defaults, first, matchId, onSubmit }: ContestFormProps) {
  const dispatch = useAppDispatch();
  // `first` counts on the first render alone; a later change of that prop doesn't reset what the
  // host has typed.
  const [form, setForm] = useState(first);
  const [isTableOpen, setTableOpen] = useState(false);
  /** The field that the host is at, until something ends it. */
  const edited = useRef<FieldKey | null>(null);
  // These refs let the keyboard's action key lead from name to size, fee and winners. With a fee
  // of 0 the chain ends at the fee.
  const size = useRef<TextInput>(null);
  const fee = useRef<TextInput>(null);
  const winners = useRef<TextInput>(null);
  const { values, errors, prizes, left } = form;
  // Just the number 0 counts as free and hides the prizes. The winners field is stricter: it can't
  // be edited with any falsy fee.
  const isFree = values.entryFee === 0;

  // matchId is spread last, so nothing in `more` can replace it.
  const report = (event: keyof typeof PRIVATE_CONTEST, more?: object) =>
    Taxonomy.queue(PRIVATE_CONTEST[event], { ...more, matchId });
  // Takes the key and clears the ref first, so a second call finds null and does nothing. For
  // example, a press on the prize table while the size is being edited leaves contestSize here;
  // the blur that follows from dismissing the keyboard then no longer matches and is skipped.
  const leave = () => {
    const key = edited.current;
    edited.current = null;
    if (key) setForm((now) => leaveField(now, key, defaults));
  };
  /** A phone keeps the cursor in its field when something else is pressed. */
  const leaveByPress = () => {
    leave();
    Keyboard.dismiss();
  };
  // An error shows once its key is in `left`, which keeps a half-typed value from being marked.
  // The winners field overrides this below and shows its error at once, as its value also depends
  // on other fields.
  const field = (key: FieldKey) => ({
    field: key,
    value: String(values[key]),
    error: left.includes(key) ? errors[key] : undefined,
    // Sets the key again on each change, because reach clears it while the cursor may still be in
    // the field. Without this, text typed after that would never be followed by leaveField.
    onChangeText(text: string) {
      edited.current = key;
      setForm((now) => typeInto(now, key, text));
    },
    onFocus() {
      // The new field's focus may arrive before the old one's blur. The old field is left here
      // first, and its late blur then finds another key and does nothing.
      if (edited.current !== key) leave();
      edited.current = key;
      report(focusEvents[key]);
    },
    // Does nothing if a press, a submit or another field's focus has already ended the editing.
    onBlur: () => edited.current === key && leave(),
  });

  /** A dialog that closes still holds the focus. */
  const editFee = () => setTimeout(() => fee.current?.focus(), CLOSING);
  /**
   * Runs as the finger comes down, before a browser takes the cursor out of its field. Leaving the field
   * would still change others, and the host would get another contest than the one on the screen.
   */
  const reach = () => {
    // With the ref empty, the blur that follows this touch doesn't run leaveField on the form just
    // settled.
    edited.current = null;
    setForm((now) => takeAsShown(now, defaults));
  };
  const submit = () => {
    edited.current = null;
    // Worked out here even though reach has usually run, because setForm doesn't change `form`
    // within this call. The check and onSubmit both need the settled values at once, so they use
    // `ready`.
    const ready = takeAsShown(form, defaults);
    setForm(ready);
    Keyboard.dismiss();
    // A form with errors stays on the screen with them, and onSubmit isn't called.
    if (!hasErrors(ready)) onSubmit(ready, editFee);
  };

  return (
    <AboveKeyboard>
      <FieldScroller contentContainerStyle={styles.content}>
        <View style={styles.card}>
          <FormField
            {...field('name')}
            label="Contest Name:"
            hint={`${LONGEST_NAME - values.name.length}/${LONGEST_NAME} characters left`}
            returnKeyType="go"
            onSubmitEditing={() => size.current?.focus()}
          />
          <FormField
            {...field('contestSize')}
            {...NUMBER}
            ref={size}
            label="No. of Teams:"
            returnKeyType="go"
            onSubmitEditing={() => fee.current?.focus()}
          />
          <FormField
            {...field('entryFee')}
            {...NUMBER}
            ref={fee}
            label="Entry Fee:"
            sign="₹"
            returnKeyType={isFree ? 'done' : 'go'}
            onSubmitEditing={() => !isFree && winners.current?.focus()}
          />
          <View style={styles.winners}>
            <FormField
              {...field('wnrCnt')}
              {...NUMBER}
              ref={winners}
              label="No. of Winners:"
              error={errors.wnrCnt}
              editable={!!values.entryFee}
              returnKeyType="done"
            />
            {isFree ? null : (
              <TopPrizes
                rankRanges={prizes.rankRanges}
                onView={() => {
                  // Leaving comes before opening, so the table is drawn from prizes that already
                  // take the last typed field into account.
                  leaveByPress();
                  setTableOpen(true);
                  report('T_CLICK_ON_PRIVATE_CONTEST_PRIZE_BREAKUP_OPTION');
                }}
              />
            )}
          </View>
          <TeamsChoice
            chosen={values.isMultiTeamAllowed}
            isFixed={Number(values.contestSize) < MANY}
            onChoose={(chosen, value) => {
              // React applies queued updates in order, so allowTeams works on the form that
              // leaveField has returned. The other way round, the choice would be made on values
              // not yet settled.
              leaveByPress();
              setForm((now) => allowTeams(now, chosen));
              report('T_CLICK_ON_PRIVATE_CONTEST_MULTIPLE_PLAYER_OPTION', { value });
            }}
          />
        </View>
        <TouchableOpacity
          {...setTestIdPlatform(TestIds.PrivateContest.tncButton, 'T&C')}
          role="button"
          hitSlop={10}
          onPress={() => {
            leaveByPress();
            dispatch(showHostTerms());
            report('T_CLICK_ON_PRIVATE_CONTEST_TNC');
          }}
          style={styles.terms}
        >
          <CardText size={13} color={colors.pcTnCTxt} style={styles.link}>
            T&C
          </CardText>
        </TouchableOpacity>
      </FieldScroller>
      <CreateBar
        commission={commissionOf(values, defaults)}
        // A phone gives a disabled button no press: it has to open with the last correction.
        isDisabled={hasErrors(form) && hasErrors(takeAsShown(form, defaults))}
        onReach={reach}
        onPress={submit}
      />
      <DialogWindow visible={isTableOpen} animationType="slide" onRequestClose={() => setTableOpen(false)}>
        <PrizeBreakupTable
          {...prizes}
          wnrCnt={values.wnrCnt}
          onPrizeBreakupClose={() => {
            report('T_CLICK_ON_PRIZE_BREAK_UP_CLOSE_CTA', { rankRanges: prizes.rankRanges });
            // The table's own button and the system's close request both end here, but just the
            // button is reported.
            setTableOpen(false);
          }}
        />
      </DialogWindow>
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  content: { padding: 12, paddingBottom: 20 },
  card: {
    padding: 14,
    borderRadius: 10,
    backgroundColor: colors.pcFormbg,
    boxShadow: '0 1px 3px rgba(16, 32, 56, 0.12)',
  },
  winners: {
    marginTop: 8,
    marginHorizontal: -6,
    paddingHorizontal: 6,
    paddingVertical: 4,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.pcWinnerContBorder,
    backgroundColor: colors.pcWinnerContbg,
  },
  terms: { alignSelf: 'flex-end', marginTop: 12, marginRight: 6 },
  link: { textDecorationLine: 'underline' },
});
