import type { ContestRecord } from '@/core/records/contests';
import type { MatchRecord } from '@/core/records/matches';
import type { TaxonomyStoreReader } from '@/shell/services/analytics/TaxonomyStoreReader';
import type { EventParams, Slots } from './definition';
import {
  getSerializedContest,
  getSerializedDiscountInfo,
  getSerializedMatch,
  type SerializedContest,
  type SerializedMatch,
} from './EventSerializers';

/** The match of the caller's `matchId`; an empty record when there is none. */
export function match(reader: TaxonomyStoreReader, params?: EventParams): Partial<SerializedMatch> {
  const found = params?.matchId ? reader.getMatchById(params.matchId) : undefined;
  return found ? getSerializedMatch(found) : {};
}

/**
 * The contest of the caller's `contestId`, or `otherwise` when the store has let go of it;
 * an empty record when there is neither.
 */
export function contest(
  reader: TaxonomyStoreReader,
  params?: EventParams,
  otherwise?: unknown,
): Partial<SerializedContest> {
  if (!params?.contestId) return {};
  const found = reader.getContestById(params.contestId) ?? (otherwise as ContestRecord | undefined);
  return found ? getSerializedContest(found) : {};
}

/** The contest that the caller passes as `contest`; an empty record when it passes none. */
export const passedContest = ({ contest }: EventParams): Partial<SerializedContest> =>
  contest ? getSerializedContest(contest as ContestRecord) : {};

/** The caller's `discountInfo`. */
export function discount(params?: EventParams) {
  const info = params?.discountInfo as Parameters<typeof getSerializedDiscountInfo>[0] | undefined;
  return info ? getSerializedDiscountInfo(info) : undefined;
}

/** The `sectionId` of the caller's `sectionData`. */
export const sectionId = (params: EventParams) =>
  (params.sectionData as { sectionId?: unknown } | undefined)?.sectionId;

export const withMatch: Slots = (reader, params) => ({ str4: match(reader, params) });

export const withMatchAndContest: Slots = (reader, params) => ({
  str4: match(reader, params),
  str6: contest(reader, params),
});

/** The caller's params, whole. */
export const paramsInStr2: Slots = (_reader, params) => ({ str2: params });

/** The match that the booster screens pass as `matchData`, and its sport. */
export const boosterMatch: Slots = (_reader, { matchData }: { matchData: MatchRecord }) => ({
  str4: {
    match_id: matchData.matchId,
    match_name: matchData.displayName,
    series_name: matchData.seriesDname,
  },
  str9: { sportsType: matchData.sportsType },
});

export const paramsAndMatch: Slots = (reader, params) => ({ str2: params, str4: match(reader, params) });
