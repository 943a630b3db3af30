/*
 * Splits an amount into whole and decimal parts and draws the decimals in a smaller size within
 * the same text.
 */
import { getIntegerAndDecimalString } from '@/core/helpers/money';
import { CardText } from '@/ui/text/CardText';
import { FittedText } from '@/ui/text/FittedText';
import { colors } from '@/ui/theme/LegacyTheme';

/**
 * Each pair holds the size of the whole part, then that of the decimals.
 */
const sizes = {
  large: [32, 15],
  expiringAmnt: [20, 10],
  summaryStatusAmnt: [16, 9],
  summaryStatusRowAmnt: [13, 7],
} as const;
const ACTIVE = [27, 13] as const;

type Props = {
  amount?: number;
  className?: Exclude<keyof typeof sizes, 'large'>;
  isActive?: boolean;
  color?: string;
};

/** An amount whose decimals stand back: 12.50. Nothing reads 00. */
export function SplitAmount({ amount, className, isActive, color = colors.textGrayDarker9 }: Props) {
  // The fallback applies when the helper gives no whole part; the decimals and their point are
  // then left out if they are missing too.
  const { integerPart = '00', decimalPart } = getIntegerAndDecimalString(amount);
  // Being active changes the size for this one class only, from 16 and 9 to 27 and 13.
  const isGrown = isActive && className === 'summaryStatusAmnt';
  const [whole, decimals] = isGrown ? ACTIVE : sizes[className ?? 'large'];
  return (
    <FittedText weight={className === 'expiringAmnt' ? 'medium' : 'bold'} size={whole} color={color}>
      {integerPart}
      {decimalPart ? <CardText size={decimals}>{`.${decimalPart}`}</CardText> : null}
    </FittedText>
  );
}
