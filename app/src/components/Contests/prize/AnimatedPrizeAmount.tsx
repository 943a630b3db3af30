/*
 * Shows a prize and, when it was raised above a crore, counts it up frame by frame. The amount is
 * formatted first, the number in that text becomes the target, and the counted value is put back
 * before the same unit. The owner is told on arrival, also when a raised prize stands still.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { formatPrizeMoneyInCrores } from '@/core/helpers/money';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

const CRORE = 10_000_000;
const STEP_TIME = 10;

type AnimatedPrizeAmountProps = {
  contestId: number;
  prizeAmount: number;
  /** The prize has been raised: it counts up, if it is large enough. */
  showAnimation?: boolean;
  fromContestDetailPage?: boolean;
  animatePrizeCompleted?: () => void;
};

/** With two decimals, cut and not rounded. */
export function formatter(value?: number): string {
  // 12.3456 splits into 12 and 3456 and reads 12.34; 7.1 is padded to 7.10, and undefined becomes
  // 0.00.
  const [whole, decimals = ''] = String(value || 0).split('.');
  return `${whole}.${decimals.slice(0, 2).padEnd(2, '0')}`;
}

/** From 1 to the target, a hundredth each 10 ms. Without a target it has arrived already. */
function useCountUp(target: number | undefined, onArrival: () => void) {
  const [value, setValue] = useState(1);
  // onArrival is a new function at each render, and each step renders again. As an effect event it
  // stays out of the dependencies, so the count does not restart.
  const arrive = useEffectEvent(onArrival);
  useEffect(() => {
    if (target === undefined) return arrive();
    const start = performance.now();
    let frame = 0;
    const count = () => {
      // Goes by elapsed time, not by frames: after 250 ms it is (100 + 25) / 100 = 1.25, and a
      // slow device skips steps instead of finishing late.
      const reached = (100 + Math.floor((performance.now() - start) / STEP_TIME)) / 100;
      setValue(Math.min(reached, target));
      if (reached < target) frame = requestAnimationFrame(count);
      else arrive();
    };
    count();
    return () => cancelAnimationFrame(frame);
  }, [target]);
  return value;
}

export function AnimatedPrizeAmount(props: AnimatedPrizeAmountProps) {
  const { contestId, prizeAmount, showAnimation, fromContestDetailPage, animatePrizeCompleted } = props;
  const text = formatPrizeMoneyInCrores(prizeAmount);
  // ₹1.5 Crores splits into 1.5 and the unit with its leading space; the currency sign is skipped.
  const [, number = '', unit = ''] = /^.([\d.]+)(.*)$/.exec(text) ?? [];
  const counts = !!showAnimation && !fromContestDetailPage && prizeAmount > CRORE;
  const value = useCountUp(counts ? Number(number) : undefined, () => {
    if (showAnimation) animatePrizeCompleted?.();
  });
  return (
    <CardText
      id={TestIds.ContestsV2.actualFirstPrize(contestId)}
      weight="bold"
      size={16}
      color={colors.textGrayDarker9}
      lines={1}
      style={{ fontVariant: ['tabular-nums'] }}
    >
      {counts ? `₹${formatter(value)}${unit}` : text}
    </CardText>
  );
}
