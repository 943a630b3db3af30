import { Match } from '@/core/constants/Match';
import { serviceNow } from '@/core/helpers/serviceClock';
import type { MatchRecord } from '@/core/records/matches';
import type { Millis } from '@/core/records/units';
import type { Amount } from './Amount';
import { type FootballScore, longMatchStatus, shortMatchStatus } from './common/matchStatus';
import { numberWithCommas as numberWithCommasNew } from './contest/money';
import { groupDecimal } from './indianGrouping';

export { getMatchStatusDate, getTimerString } from './common/countdowns';
export { getMatchStatusStringForFootball } from './common/matchStatus';
export { validateGeoLocation } from './common/validateGeoLocation';
export { getFinalMatchData, getMatchlistByJoinedFlag } from './matchGroups';
/** Rounded to two decimals, without trailing zeros. */
export { numberWithCommasNew };

const HOUR = 3_600_000;

/** The whole fraction, as it was sent. */
export const numberWithCommas = (value: Amount) => (value ? groupDecimal(String(value)) : '0');

export const formatNumber = numberWithCommas;
export const formatMoney = (amount: Amount) => (amount ? `₹${numberWithCommas(amount)}` : 'Free');
export const formatMoneyNew = (amount: Amount) => (amount ? `₹${numberWithCommasNew(amount)}` : 'Free');

/** Whole rupees, or the invitation to add some. */
export const formatUserBalance = (balance: Amount) =>
  balance ? `₹${groupDecimal(String(balance), 0)}` : 'Add Cash';

/** The window is in whole hours here. */
export const isRegStarted = (start: Millis, hours: number, offset = 0, now = serviceNow()) =>
  Math.floor((start - (now + offset)) / HOUR) < hours;

export function getMatchStatusString(
  text: string | null | undefined,
  status: number,
  size: string,
  hideAbandoned = false,
): FootballScore | string | null | undefined {
  if (status === Match.MATCH_STATUS.ABANDONED) return text || hideAbandoned ? '' : 'Abandoned';
  if (size === 'sm') return shortMatchStatus(text, status) ?? text;
  return size === 'lg' ? (longMatchStatus(text, status) ?? text) : text;
}

export const getTossInfo = (text: string | null = '', hasLineBreak = false) =>
  text || `Teams${hasLineBreak ? '\n' : ' '}Announced`;

type TileAssets = { mTileBGImg?: string; mTileSrsImg?: string };

export function getMatchAssets(addInfo: MatchRecord['addInfo'] | null): TileAssets | undefined {
  const { mTileBGImg, mTileSrsImg } = addInfo ?? {};
  return mTileBGImg || mTileSrsImg ? { mTileBGImg, mTileSrsImg } : addInfo?.dYWProps?.assets;
}
