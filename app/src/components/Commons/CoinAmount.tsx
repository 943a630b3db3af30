/*
 * Shows an amount of coins as text beside a coin picture. The text goes through coinText unless
 * isWhole is set, and whatever is in "more" follows it without a space. The remaining props pass
 * on to the text.
 */
import { StyleSheet, View } from 'react-native';
import { getIntegerAndDecimalString } from '@/core/helpers/money';
import { Picture } from '@/ui/common/Picture';
import { CardText, type CardTextProps } from '@/ui/text/CardText';

/** Coins always show their two decimals: 12.50, 0.00. */
export function coinText(amount: number | undefined): string {
  // The defaults step in for a part that is undefined; with both undefined the result is "0.00".
  const { integerPart = '0', decimalPart = '00' } = getIntegerAndDecimalString(amount);
  return `${integerPart}.${decimalPart}`;
}

type CoinAmountProps = CardTextProps & {
  amount: number | undefined;
  more?: string;
  /** As the service tells it: a prize of 20, not of 20.00. */
  isWhole?: boolean;
};

/**
 * With isWhole the number is printed as it comes, without rounding: 20 gives "20", 12.5 gives
 * "12.5", and undefined gives "0".
 */
export function CoinAmount({ amount, more = '', isWhole, size = 12, ...text }: CoinAmountProps) {
  return (
    <View style={styles.row}>
      <Picture
        source={require('@assets/images/booster/boosterCoin.svg')}
        style={{ width: size + 2, height: size + 2 }}
      />
      <CardText {...text} size={size}>
        {`${isWhole ? (amount ?? 0) : coinText(amount)}${more}`}
      </CardText>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 4 } });
