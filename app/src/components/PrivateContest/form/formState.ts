import { parseRecord } from '@/core/helpers/parseRecord';
import type { PrivateContestDefaults } from '@/core/records/offers';
import {
  errorsOf,
  type FieldKey,
  type FormErrors,
  type FormValues,
  LONGEST_NAME,
  usualWinners,
} from './formRules';
import { noPrizes, type Prizes, prizesOf } from './prizeBands';

export type FormState = {
  values: FormValues;
  /** As of the last field that was left: nobody is corrected while typing. */
  errors: FormErrors;
  prizes: Prizes;
  left: readonly FieldKey[];
};

const OWN = "'s Contest";
const ALL_FIELDS: readonly FieldKey[] = ['name', 'contestSize', 'entryFee', 'wnrCnt'];
/** Smaller contests take one team from each. */
export const MANY = 4;

const isCount = (value: unknown) => /^\d*$/.test(String(value));

/** The form begins with the contest that the user has hosted last. */
export function firstValues(storedText: string | null, { uName }: PrivateContestDefaults): FormValues {
  const { name, contestSize, wnrCnt, entryFee, isMultiTeamAllowed } = (parseRecord(storedText) ??
    {}) as Partial<FormValues>;
  return {
    name: typeof name === 'string' ? name : `${(uName ?? '').slice(0, LONGEST_NAME - OWN.length)}${OWN}`,
    contestSize: contestSize !== undefined && isCount(contestSize) ? contestSize : 10,
    wnrCnt: wnrCnt !== undefined && isCount(wnrCnt) ? wnrCnt : 2,
    entryFee: typeof entryFee === 'number' ? entryFee : 20,
    isMultiTeamAllowed: isMultiTeamAllowed === 0 ? 0 : 1,
  };
}

export const openForm = (values: FormValues, defaults: PrivateContestDefaults): FormState => ({
  values,
  errors: errorsOf(values, defaults),
  prizes: prizesOf(values, defaults),
  left: [],
});

/** A change that the field doesn't take leaves it as it was. */
export function typeInto(state: FormState, field: FieldKey, text: string): FormState {
  const put = (change: Partial<FormValues>) => ({ ...state, values: { ...state.values, ...change } });
  if (field === 'name') return put({ name: text });
  if (!/^\d*$/.test(text)) return state;
  if (field !== 'entryFee') return put({ [field]: text });
  return put({ entryFee: text === '' ? '' : Number(text) });
}

export const allowTeams = (state: FormState, isMultiTeamAllowed: 0 | 1): FormState => ({
  ...state,
  values: { ...state.values, isMultiTeamAllowed },
});

/** What one field means for the others, once the user is through with it. */
function settled({ values, left }: FormState, field: FieldKey, defaults: PrivateContestDefaults): FormValues {
  if (field === 'entryFee') return values.entryFee === 0 ? { ...values, wnrCnt: 1 } : values;
  if (field === 'name') return values;
  const isMultiTeamAllowed = Number(values[field]) < MANY ? 0 : values.isMultiTeamAllowed;
  const isChosen = field === 'wnrCnt' || left.includes('contestSize') || left.includes('wnrCnt');
  const wnrCnt = (!isChosen && usualWinners(values.contestSize, defaults)) || values.wnrCnt;
  return { ...values, wnrCnt, isMultiTeamAllowed };
}

function checked(typed: FormValues, left: FormState['left'], defaults: PrivateContestDefaults): FormState {
  // The apostrophe that phones write by themselves is as good as the other.
  const values = { ...typed, name: typed.name.replace(/[‘’]/g, "'") };
  const errors = errorsOf(values, defaults);
  const isValid = !Object.keys(errors).length;
  return { values, errors, prizes: isValid ? prizesOf(values, defaults) : noPrizes, left };
}

export const leaveField = (state: FormState, field: FieldKey, defaults: PrivateContestDefaults): FormState =>
  checked(settled(state, field, defaults), [...new Set([...state.left, field])], defaults);

/**
 * For a press while the cursor is still in a field: the contest is taken as the form shows it. Only the
 * impossible is corrected: several winners without a prize, or several teams of one user in a small contest.
 */
export function takeAsShown({ values }: FormState, defaults: PrivateContestDefaults): FormState {
  const { entryFee, contestSize, wnrCnt, isMultiTeamAllowed } = values;
  const possible: FormValues = {
    ...values,
    wnrCnt: entryFee === 0 ? 1 : wnrCnt,
    isMultiTeamAllowed: Number(contestSize) < MANY ? 0 : isMultiTeamAllowed,
  };
  return checked(possible, ALL_FIELDS, defaults);
}
