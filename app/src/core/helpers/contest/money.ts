export {
  formatEntryFee,
  formatMoneyInString,
  formatPrizeForMatchTile,
  formatPrizeMoneyInCrores,
  formatWithoutRounding,
  numberRounded as numberWithCommas,
  prizeOfCard as formatPrizeMoney,
  rupeesRounded as formatMoney,
  rupeesRounded as formatVariableFee,
  typedFeeRounded as formatVariableFeeText,
} from '../money';
