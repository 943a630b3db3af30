/*
 * Turns a leaderboard's scoring settings into the words and columns of its table and dialogs.
 * `scoringFormulaType` decides what is taken off, and `additionalScoreType` whether and what is
 * added. Columns and dialogs alike go by the null of `additionalLabel` to leave the added part
 * out.
 */
import { Leaderboard } from '@/core/constants/Leaderboard';
import type { LBScoreBreakup } from '@/core/records/leaderboards';

export type ScoringDetails = Partial<LBScoreBreakup['scoringDetails']>;
export type LBMatchScore = LBScoreBreakup['matchScores'][number];

const { SCORING_FORMULA_TYPE, ADDITIONAL_SCORING } = Leaderboard;

/** What is taken off a user's points, as the formulas call it. */
export const subtractedLabel = ({ scoringFormulaType, cutoffPercentile }: ScoringDetails) =>
  scoringFormulaType === SCORING_FORMULA_TYPE.NORMAL
    ? `Cutoff Percentile ${cutoffPercentile === undefined ? '' : `(${cutoffPercentile}%ile) `}Points`
    : "Expert's Points";

/** What is added to them; null where the leaderboard adds nothing. */
export function additionalLabel({ additionalScoreType }: ScoringDetails) {
  if (!additionalScoreType) return null;
  return additionalScoreType === ADDITIONAL_SCORING.CONTEST_JOIN ? 'Contest Join Points' : 'Entry Fee Points';
}

/**
 * Makes the same choice as `additionalLabel`, but has no null: without a type it names the entry
 * fee, so callers check the label first.
 */
export const additionalBasis = (
  { additionalScoreType }: ScoringDetails,
  { contestCnt, totalEFee }: LBMatchScore,
) =>
  additionalScoreType === ADDITIONAL_SCORING.CONTEST_JOIN
    ? { label: 'Contests Joined', figure: contestCnt }
    : { label: 'Entry Fee Paid', figure: totalEFee };

export type ScoreColumn = {
  title: string;
  /**
   * May give undefined, for which the row shows a dash.
   */
  of: (score: LBMatchScore, serial: number) => string | number | undefined;
  isWide?: boolean;
  isResult?: boolean;
};

export function scoreColumns(details: ScoringDetails): ScoreColumn[] {
  const { scoringFormulaType, cutoffPercentile } = details;
  const additional = additionalLabel(details);
  // Shorter than `subtractedLabel`: a normal formula with 80 gives "80%ile Points" here and
  // "Cutoff Percentile (80%ile) Points" there.
  const base =
    scoringFormulaType === SCORING_FORMULA_TYPE.NORMAL
      ? `${cutoffPercentile === undefined ? 'Cutoff' : `${cutoffPercentile}%ile`} Points`
      : "Expert's Points";
  // There are five columns either way, as the serial number makes room for the added points.
  // Titles serve as React keys in header and rows, so they must differ from each other.
  return [
    ...(additional ? [] : [{ title: 'S No.', of: (_score: LBMatchScore, serial: number) => serial }]),
    { title: 'Matches', of: ({ matchDName }) => matchDName, isWide: true },
    { title: 'User Points', of: ({ points }) => points },
    { title: scoringFormulaType ? base : '', of: ({ basePoints }) => basePoints },
    ...(additional ? [{ title: additional, of: ({ addtnlPoints }: LBMatchScore) => addtnlPoints }] : []),
    { title: 'Match Points', of: ({ lbPoints }) => lbPoints, isResult: true },
  ];
}
