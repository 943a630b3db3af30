export {
  getCurrentMonth,
  getMatchStatusDate,
  getPlainTimerString,
  getTimerString,
  getTimerStringForMyWallet,
  isRegStarted,
} from './common/countdowns';
export { disclaimerRulesText } from './common/disclaimerRulesText';
export { getPaymentTilesData } from './common/getPaymentTilesData';
export { getPlayersData } from './common/getPlayersData';
export { JSONParse } from './common/JSONParse';
export { getMatchStatusString } from './common/matchStatus';
export { mergeLeaderBoardTeamsData } from './common/mergeLeaderBoardTeamsData';
export {
  cardNumberIsValid,
  checkDateValidity,
  daysInMonth,
  mobileNumberValidator,
} from './common/typedValues';
export { validateGeoLocation } from './common/validateGeoLocation';
export { getInviteCodeMessage } from './inviteTexts';
export {
  feeCut as formatMoney,
  getIntegerAndDecimalString,
  numberCut as formatNumber,
  numberCut as numberWithCommas,
  prizeInWords as formatPrizeMoney,
  roundToTwoDecimal,
  rupeesCut as formatVariableFee,
  typedFeeCut as formatVariableFeeText,
} from './money';

/**
 * The comparison is exact: any other platform name gets '2003', one in different case such as
 * 'iOS' included.
 */
export const getChannelId = (platform: string) => (platform === 'ios' ? '2004' : '2003');

/**
 * An empty text gives null just as a missing one does, so the result is never a bare pair of
 * quotes. A caller has to handle that null, since nothing is quoted in its place.
 */
export const getTextWithQuotes = (text: string | null | undefined) => (text ? `"${text}"` : null);
