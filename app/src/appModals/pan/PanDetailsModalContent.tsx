/*
 * Shows the PAN form and joins its fields to the state and rules in usePanForm. Typing, leaving a
 * field and choosing a date go to the hook, which gives back the values and the errors to show.
 * The component itself keeps whether the date columns are open and where each row's view is, so
 * that a refused submit can scroll to the first wrong field. Closing is left to the caller: Cancel
 * calls onCancelPress, and a successful save calls onSubmitSuccess.
 */
import { useRef, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { CheckLoginResponse } from '@/core/records/login';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { CtaButton } from '@/ui/buttons/CtaButton';
import { FieldScroller, type FieldScrollerHandle } from '@/ui/common/FieldScroller';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { DateColumns } from './DateColumns';
import { PanField, PanRow } from './PanField';
import { dateText } from './panRules';
import { type PanKey, usePanForm } from './usePanForm';

const { PRIVATE_CONTEST } = TaxonomyEvents;
const ids = TestIds.PanDetails;
const NOTE = 'Note: Based on Govt. mandate a TDS of 20% will be\nDeducted if PAN is not update';

/**
 * onSubmitSuccess can come after the form is gone, since a save that has begun isn't stopped by
 * closing.
 */
export type PanDetailsModalContentProps = {
  checkLoginResp: Partial<Pick<CheckLoginResponse, 'email'>>;
  onCancelPress: () => void;
  onSubmitSuccess: () => void;
};

/** The tax details without which a host gets no commission. */
export function PanDetailsModalContent(props: PanDetailsModalContentProps) {
  const { checkLoginResp, onCancelPress, onSubmitSuccess } = props;
  // Fixed at the first render. The hook copies the address into the form once, so a login record
  // that changes later must not lock the field or drop the address from the request while the form
  // holds something else. An empty address becomes undefined, which leaves the field editable.
  const [heldEmail] = useState(() => checkLoginResp.email || undefined);
  const [isChoosing, setChoosing] = useState(false);
  const pan = usePanForm(heldEmail, onSubmitSuccess);
  const { form } = pan;
  const scroller = useRef<FieldScrollerHandle>(null);
  // The date columns open inside a scroller of fixed height, so they are scrolled into view once
  // they have been laid out; before that they have no position to scroll to.
  const dates = useRef<View>(null);
  // Views by field, kept in a ref because a change here needs no render. React passes null when a
  // row goes, so a value may be null.
  const rows = useRef(new Map<PanKey, View | null>());
  // Makes a ref callback for one field. void keeps the Map that set returns from becoming the
  // callback's own result, which React could take for a cleanup.
  const row = (key: PanKey) => (view: View | null) => void rows.current.set(key, view);

  // Props that the four text fields share. The date is left out of the key type because it is
  // chosen, not typed, and has its own row below.
  const field = (
    key: 'panName' | 'panNumber' | 'panFatherName' | 'email',
    event?: keyof typeof PRIVATE_CONTEST,
  ) => ({
    ref: row(key),
    value: form[key],
    error: pan.errorOf(key),
    onChangeText: pan.type(key),
    onBlur: pan.leave(key),
    // The email field passes no event, so its focus queues nothing.
    onFocus: () => event && Taxonomy.queue(PRIVATE_CONTEST[event]),
  });
  // Pressing the date again while the columns are open changes nothing; they close by their own
  // Cancel or Done.
  const openDates = () => {
    Taxonomy.queue(PRIVATE_CONTEST.T_CLICK_ON_PAN_CARD_DOB);
    setChoosing(true);
  };
  const cancel = () => {
    Taxonomy.queue(PRIVATE_CONTEST.T_CLICK_ON_CLOSE_PAN_CARD_OVERLAY);
    onCancelPress();
  };

  // submit gives the first wrong field in screen order. It gives undefined both when the save has
  // started and when one is already running, and then there is nothing to scroll to.
  const submit = () => {
    const wrong = pan.submit();
    if (wrong) scroller.current?.show(rows.current.get(wrong));
  };

  return (
    <View style={styles.panel}>
      <FieldScroller ref={scroller} style={styles.scroller} contentContainerStyle={styles.fields}>
        <PanField
          {...field('panName', 'T_CLICK_ON_PAN_CARD_NAME')}
          label="Name"
          id={ids.panDetailsFieldName}
          errorId={ids.panDetailsErrorName}
          autoCapitalize="words"
        />
        <PanField
          {...field('panNumber', 'T_CLICK_ON_PAN_CARD_NUMBER')}
          label="PAN Number"
          id={ids.panDetailsFieldPanNumber}
          errorId={ids.panDetailsErrorPanNumber}
          autoCapitalize="characters"
        />
        <PanRow
          ref={row('panDOB')}
          label="Date of Birth"
          error={pan.errorOf('panDOB')}
          errorId={ids.panDetailsErrorDOB}
        >
          <TouchableOpacity
            {...setTestIdPlatform(ids.panDetailsFieldDOB, `Date of Birth ${dateText(form.panDOB)}`)}
            role="button"
            onPress={openDates}
            style={styles.date}
          >
            <CardText size={14} color={colors.pcInputTxt}>
              {dateText(form.panDOB)}
            </CardText>
            <Icon name="calendar" size={18} color={colors.textBlue} />
          </TouchableOpacity>
        </PanRow>
        {isChoosing ? (
          <View ref={dates} onLayout={() => scroller.current?.show(dates.current)} style={styles.columns}>
            <DateColumns
              date={form.panDOB}
              onCancel={() => setChoosing(false)}
              onDone={(date) => {
                // Done both stores the date and checks it at once, so a date that is too recent
                // shows its error as the columns close. Cancel leaves the form's date and its
                // error as they were.
                setChoosing(false);
                pan.chooseDate(date);
              }}
            />
          </View>
        ) : null}
        <PanField
          {...field('panFatherName', 'T_CLICK_ON_PAN_CARD_FATHER_NAME')}
          label="Father's Name"
          id={ids.panDetailsFieldFathersName}
          errorId={ids.panDetailsErrorFathersName}
          autoCapitalize="words"
        />
        <PanField
          {...field('email')}
          label="Email Address"
          id={ids.panDetailsEmailField}
          errorId={ids.panDetailsErrorEmailField}
          editable={!heldEmail}
          autoCapitalize="none"
          keyboardType="email-address"
        />
        <CardText
          id="pan-details-disclaimer"
          size={11}
          color={colors.textGrayDarker3}
          grows
          style={styles.note}
        >
          {NOTE}
        </CardText>
      </FieldScroller>
      <View style={styles.footer}>
        <CtaButton
          type="linkTxt"
          size="md"
          text="Cancel"
          testID={ids.panDetailsButtonCancel}
          onPress={cancel}
        />
        <CtaButton
          type="blueBtn"
          text="Submit"
          testID={ids.panDetailsButtonSubmit}
          disabled={pan.isSaving}
          onPress={submit}
        />
      </View>
    </View>
  );
}

/**
 * The date button copies the height, border and padding of the text inputs in PanField, so a
 * change there belongs here too. The columns' margin of -10 takes back most of the 12 below the
 * date row and leaves a gap of 2.
 */
const styles = StyleSheet.create({
  panel: { flexShrink: 1, backgroundColor: colors.bgWhite },
  /** As high as without an error: the buttons below stand still when one comes or goes. */
  scroller: { flexGrow: 0, height: 316 },
  fields: { paddingHorizontal: 16, paddingTop: 18 },
  date: {
    height: 38,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.pcInputBorder,
  },
  columns: { marginTop: -10, marginBottom: 12 },
  note: { marginVertical: 6, textAlign: 'center', lineHeight: 16 },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
    paddingVertical: 10,
    borderTopWidth: 1,
    borderTopColor: colors.borderGrayLighter8,
  },
});
