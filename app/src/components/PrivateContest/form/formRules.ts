/*
 * Judges the values of the private contest form against the limits in the defaults, and works out
 * the usual number of winners for a size. errorsOf runs one check per field and keeps just the
 * messages that came out, so an empty object means a valid form. The winners' check also reads the
 * fee and the size, so the values go in together.
 */
import { numberRounded } from '@/core/helpers/money';
import type { PrivateContestForm } from '@/core/records/joins';
import type { PrivateContestDefaults } from '@/core/records/offers';
import { roundHalfUp } from './prizeBands';

/** Size and winners keep the digits as typed; the fee is empty while its field is. */
export type FormValues = Pick<
  PrivateContestForm,
  'name' | 'contestSize' | 'wnrCnt' | 'isMultiTeamAllowed'
> & {
  entryFee: number | '';
};
export type FieldKey = 'name' | 'contestSize' | 'entryFee' | 'wnrCnt';
export type FormErrors = Partial<Record<FieldKey, string>>;

export const LONGEST_NAME = 25;
const SHORTEST_NAME = 3;
/**
 * The lookahead refuses a leading space, and \w brings in ASCII letters, digits and the
 * underscore. A curly apostrophe fails, which is why checked in formState straightens it first.
 */
const ALLOWED_NAME = /^(?!\s)[\w\s(),.@#$&*'-]*$/;

function nameError(name: string) {
  if (!name) return 'Add a cool name for your private contest';
  if (name.length < SHORTEST_NAME) return 'Minimum 3 characters needed';
  if (name.length > LONGEST_NAME) return 'Max 25 characters allowed';
  return ALLOWED_NAME.test(name) ? undefined : "Only (,.@#$_&-*') special characters allowed";
}

function sizeError(contestSize: number | string, { minTeams, maxTeams }: PrivateContestDefaults) {
  if (contestSize === '') return 'No. of teams is required';
  // The comparison is negated so that text which makes NaN is refused too.
  if (!(Number(contestSize) >= minTeams)) return `Minimum ${minTeams} teams are needed`;
  return Number(contestSize) > maxTeams ? `Max ${numberRounded(maxTeams)} teams allowed` : undefined;
}

function feeError(entryFee: number | '', { maxEfee }: PrivateContestDefaults) {
  if (entryFee === '') return 'Entry fee is required';
  return entryFee > maxEfee ? `Max fee Rs.${numberRounded(maxEfee)} allowed` : undefined;
}

/** A free contest has no prizes, and so no rule for its winners. */
function winnersError({ entryFee, contestSize, wnrCnt }: FormValues, { maxWnrPerc }: PrivateContestDefaults) {
  if (entryFee === 0) return undefined;
  if (wnrCnt === '') return 'No. of winners is required';
  if (!(Number(wnrCnt) >= 1)) return 'Minimum 1 winner is needed';
  // A half rounds up: 5 teams at 50 percent give 2.5, so 3 may win. A share that rounds to 0 still
  // allows 1.
  const most = roundHalfUp((Number(contestSize) * maxWnrPerc) / 100) || 1;
  return Number(wnrCnt) > most ? `Max ${most} winners allowed` : undefined;
}

export function errorsOf(values: FormValues, defaults: PrivateContestDefaults): FormErrors {
  const errors = {
    name: nameError(values.name),
    contestSize: sizeError(values.contestSize, defaults),
    entryFee: feeError(values.entryFee, defaults),
    wnrCnt: winnersError(values, defaults),
  };
  return Object.fromEntries(Object.entries(errors).filter(([, error]) => error));
}

/** How many win in a contest of this size, unless the host says otherwise. */
export function usualWinners(
  contestSize: number | string,
  { wnrCntMap, maxWnrPerc }: PrivateContestDefaults,
) {
  const size = Number(contestSize);
  const rule = wnrCntMap.find(({ min, max }) => size >= min && size <= max);
  // A wnr of -1 asks for the share, rounded down: 5 teams at 50 percent give 2, below the limit of
  // 3. Without a matching range the result is undefined, and settled keeps the count it has.
  return rule?.wnr === -1 ? Math.floor((size * maxWnrPerc) / 100) : rule?.wnr;
}
