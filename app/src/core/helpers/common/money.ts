export {
  feeCut as formatMoney,
  getIntegerAndDecimalString,
  numberCut as formatNumber,
  numberCut as numberWithCommas,
  prizeInWords as formatPrizeMoney,
  roundToTwoDecimal,
  rupeesCut as formatVariableFee,
  typedFeeCut as formatVariableFeeText,
} from '../money';
