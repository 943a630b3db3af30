/*
 * Collects entry fee, size and a team rule for a private contest, shows the winnings that follow
 * from them, and hands the result to `onCreate`. Typed text is checked before it enters the draft,
 * so whatever reads the draft finds an empty text or a whole number within the limit. After a
 * contest is sent, further presses are ignored for five seconds, however the request ends.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, Switch, View } from 'react-native';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { FloatingLabelInput } from '@/ui/common/FloatingLabelInput';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import type { CreatePrivateContest } from '../../JoinContest/joinCall';
import { HIGHEST_FEE, isTakenUpTo, LARGEST_SIZE, totalWinnings, winningsText } from './contestDraft';
import { PanelButton } from './PanelSection';

const { CONTESTS } = TaxonomyEvents;
/** Whatever the service answers, the next contest has to wait so long. */
const REST = 5000;

const note = { size: 11, color: colors.textGray } as const;

type CreateSectionProps = { matchId: number; onCreate: CreatePrivateContest };

/** A contest in three answers; its prizes are the usual ones. */
export function CreateSection({ matchId, onCreate }: CreateSectionProps) {
  // Kept as text so that an empty field stays empty instead of turning into 0; numbers are made
  // where they are needed.
  const [draft, setDraft] = useState({ entryFee: '', size: '' });
  const [isSingle, setSingle] = useState(false);
  // A ref and not state, because a second tap must see the change at once, before a new render.
  // The button therefore keeps its colour while it rests.
  const isResting = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Drops a timer still running when the section goes away.
  useEffect(() => () => clearTimeout(timer.current), []);
  // An empty field gives 0 just as a typed "0" does, and either one keeps the contest from being
  // created.
  const size = Number(draft.size);

  // Makes the change handler for one field. A refused text leaves the draft as it was, and the
  // field with it: with a size of "10" and a limit of 100, "100" is taken, while "101" or "1a" is
  // not.
  const type = (field: keyof typeof draft, limit: number) => (text: string) => {
    if (isTakenUpTo(limit, text)) setDraft({ ...draft, [field]: text });
  };
  const toggle = () => {
    Taxonomy.queue(CONTESTS.T_MULTIPLE_TEAMS_TOGGLED, { switchValue: isSingle ? 'Single' : 'Multiple' });
    setSingle(!isSingle);
  };
  const create = () => {
    Taxonomy.queue(CONTESTS.T_CREATE_PRIVATE_CONTEST_CTA, { matchId });
    // The press is logged above this check, so taps during the rest are counted as well. The fee
    // is not checked: left empty, it is sent as 0.
    if (isResting.current || !size) return;
    isResting.current = true;
    timer.current = setTimeout(() => {
      isResting.current = false;
    }, REST);
    // The last argument is 1 when friends may bring several teams and 0 for a single one.
    onCreate(matchId, Number(draft.entryFee), totalWinnings(draft), size, isSingle ? 0 : 1);
  };

  return (
    <>
      <View style={styles.row}>
        <FloatingLabelInput
          label="Entry fee per team "
          testID="entry-fee-private-contest"
          value={draft.entryFee}
          inputMode="numeric"
          onChangeText={type('entryFee', HIGHEST_FEE)}
          onBlur={() => Taxonomy.queue(CONTESTS.T_ENTRY_FREE_ENTERED, { entryFee: draft.entryFee })}
          error=""
          containerStyle={styles.wide}
        />
        <CardText {...note}>(max 1,00,000)</CardText>
      </View>
      <View style={styles.row}>
        <FloatingLabelInput
          label="Contest size"
          testID="contest-size-private-contest"
          value={draft.size}
          inputMode="numeric"
          onChangeText={type('size', LARGEST_SIZE)}
          onBlur={() => Taxonomy.queue(CONTESTS.T_CONTEST_SIZE_ENTERED, { contestSize: draft.size })}
          error=""
          containerStyle={styles.wide}
        />
        <CardText {...note}>(max 100)</CardText>
      </View>
      <View style={styles.row}>
        <CardText size={13} color={colors.textGrayDarker7} style={styles.wide}>
          Allow friends to join with multiple teams
        </CardText>
        <CardText weight="medium" size={12} color={colors.textBlue}>
          {isSingle ? 'Single' : 'Multiple'}
        </CardText>
        <Switch testID="allow-multiple-private-contest" value={isSingle} onValueChange={toggle} />
      </View>
      <View style={styles.winnings}>
        <CardText size={13} color={colors.textGrayDarker7}>
          {'Total Winning Amount: '}
          <CardText weight="bold" size={17}>
            {winningsText(draft)}
          </CardText>
        </CardText>
        <CardText {...note} grows>
          The total winning amount will be calculated basis the above entries.
        </CardText>
      </View>
      <PanelButton
        id="create-contest-private-contest"
        text="Create Contest & Invite"
        isOn={size > 0}
        onPress={create}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  wide: { flex: 1 },
  winnings: { gap: 5, padding: 12, borderRadius: 6, backgroundColor: colors.bgBlueLighter1 },
});
