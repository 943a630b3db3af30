/*
 * Loads the limits and first values of the contest form, shows the form and sends what the host
 * fills in. Until they are there a spinner stands in its place, and a failure to load offers a
 * retry. A submitted form is reported to analytics first; then comes a consent that depends on the
 * fee, and after it `hosting.create` takes over. While that runs the spinner replaces the form.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { useAppDispatch } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { ScreenError } from '@/ui/common/ScreenError';
import { colors } from '@/ui/theme/LegacyTheme';
import { askFirst } from '../askFirst';
import { ContestForm } from './ContestForm';
import { type FormState, openForm } from './formState';
import { useFormStart } from './useFormStart';
import { useHosting } from './useHosting';

export type PrivateContestFormProps = {
  matchId: number;
  onPrivateContestCreate: (isPaid: boolean) => void;
  /** Calls back once a contest with a fee may be opened. */
  onPreSubmit: (proceed: () => void) => void;
  onCreating?: (isCreating: boolean) => void;
};

/** Where a contest among friends is made. */
export function PrivateContestForm({
  matchId,
  onPrivateContestCreate,
  onPreSubmit,
  onCreating,
}: PrivateContestFormProps) {
  const dispatch = useAppDispatch();
  const { start, failure, retry } = useFormStart();
  // The spinner unmounts `ContestForm` during a creation, and its state goes with it. If the
  // creation is refused, the form starts again from what was sent.
  const [last, setLast] = useState<FormState | null>(null);
  const hosting = useHosting({ matchId, onCreated: onPrivateContestCreate });
  const { isCreating } = hosting;
  // Also runs after the first render, so the parent hears the initial state too.
  useEffect(() => onCreating?.(isCreating), [isCreating]);

  if (failure !== null) return <ScreenError errorMessage={failure} onPress={retry} />;
  if (!start || isCreating) {
    return <ActivityIndicator size="large" color={colors.ActivityIndicatorcolor} style={styles.spinner} />;
  }
  const { defaults, first } = start;

  const submit = (form: FormState, editFee: () => void) => {
    const { values, prizes } = form;
    const { rankRanges } = prizes;
    Taxonomy.queue(TaxonomyEvents.PRIVATE_CONTEST.T_CLICK_ON_PRIVATE_CONTEST_CREATE_EARN, {
      contest: { ...values, rankRanges },
      matchId,
    });
    const create = () => {
      setLast(openForm(values, defaults));
      hosting.create({
        ...values,
        entryFee: Number(values.entryFee),
        rankRanges: [...rankRanges],
        revSharePerc: defaults.revSharePerc,
        matchId,
      });
    };
    // With a fee the parent decides when to go on. At 0 its check is skipped: the host may go back
    // to the fee through `editFee` or create the contest at once.
    if (values.entryFee !== 0) return onPreSubmit(create);
    dispatch(
      askFirst({
        name: 'zero-entry-fee-confirmation',
        header: 'Create Private Contest',
        body: 'You are missing on your commission. Would you like to change your entry fee?',
        bodyId: 'zero-entry-fee-confirmation-modal-content',
        answers: [
          { text: 'Change Entry Fee', onPress: editFee },
          { text: 'Create Contest', onPress: create },
        ],
      }),
    );
  };
  return <ContestForm defaults={defaults} first={last ?? first} matchId={matchId} onSubmit={submit} />;
}

const styles = StyleSheet.create({ spinner: { flex: 1 } });
