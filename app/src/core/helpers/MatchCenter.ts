/*
 * Serves match screens with timers, match groups and money formats from other modules, and adds
 * its own rules for registration, status, toss and tile pictures. Here formatMoney stands for
 * feeAsSent, and the rounding versions carry names ending in New.
 */
import { Match } from '@/core/constants/Match';
import { serviceNow } from '@/core/helpers/serviceClock';
import type { MatchRecord } from '@/core/records/matches';
import type { Millis } from '@/core/records/units';
import { type FootballScore, longMatchStatus, shortMatchStatus } from './common/matchStatus';

export { getMatchStatusDate, getTimerString } from './common/countdowns';
export { getMatchStatusStringForFootball } from './common/matchStatus';
export { validateGeoLocation } from './common/validateGeoLocation';
export { getFinalMatchData, getMatchlistByJoinedFlag } from './matchGroups';
export {
  feeAsSent as formatMoney,
  feeRounded as formatMoneyNew,
  formatUserBalance,
  numberAsSent as formatNumber,
  numberAsSent as numberWithCommas,
  numberRounded as numberWithCommasNew,
} from './money';

const HOUR = 3_600_000;

/** The window is in whole hours here. */
export const isRegStarted = (start: Millis, hours: number, offset = 0, now = serviceNow()) =>
  Math.floor((start - (now + offset)) / HOUR) < hours;

export function getMatchStatusString(
  text: string | null | undefined,
  status: number,
  size: string,
  hideAbandoned = false,
): FootballScore | string | null | undefined {
  // The whole "or" is the condition: the word appears only when there is no text and it is not to
  // be hidden.
  if (status === Match.MATCH_STATUS.ABANDONED) return text || hideAbandoned ? '' : 'Abandoned';
  if (size === 'sm') return shortMatchStatus(text, status) ?? text;
  // An empty status text is kept, since only null or undefined falls back to the given one. Sizes
  // other than 'sm' and 'lg' show the text unchanged.
  return size === 'lg' ? (longMatchStatus(text, status) ?? text) : text;
}

export const getTossInfo = (text: string | null = '', hasLineBreak = false) =>
  text || `Teams${hasLineBreak ? '\n' : ' '}Announced`;

type TileAssets = { mTileBGImg?: string; mTileSrsImg?: string };

export function getMatchAssets(addInfo: MatchRecord['addInfo'] | null): TileAssets | undefined {
  const { mTileBGImg, mTileSrsImg } = addInfo ?? {};
  // One picture of its own is enough to pass over the other assets. The two sources are never
  // mixed, so the second picture may be undefined.
  return mTileBGImg || mTileSrsImg ? { mTileBGImg, mTileSrsImg } : addInfo?.dYWProps?.assets;
}
