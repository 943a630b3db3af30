/*
 * Shows the coins that go towards a contest's fee as a small tooltip, whose arrow leaves its right
 * side towards whatever stands next in the row. The rounded amount serves both as the title and as
 * the label given with the test id.
 */
import { StyleSheet } from 'react-native';
import { numberRounded } from '@/core/helpers/money';
import { Tooltip } from '@/ui/common/Tooltip';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { base } from '@/ui/theme/DesignTokens';

/** How much of the fee the user's coins pay; points at the join button. */
export function CoinsBubble({ contestId, coins }: { contestId: number; coins: number }) {
  // Zero and negative amounts draw nothing, so a caller can pass its count without checking it
  // first.
  if (coins <= 0) return null;
  const text = numberRounded(coins);
  return (
    <Tooltip
      {...setTestIdPlatform(TestIds.ContestsV2.coins(contestId), text)}
      position="right"
      bgColor={base.primary960}
      textColor={base.primary0}
      img={require('@assets/images/booster/boosterCoin.svg')}
      title={text}
      styleProps={styles.bubble}
      stylePropsArrow={styles.arrow}
    />
  );
}

/**
 * The arrow sits at half the bubble's height: 6 + 10 / 2 = 11, which is half of 22.
 */
const styles = StyleSheet.create({
  bubble: { height: 22, paddingHorizontal: 6, paddingVertical: 0 },
  arrow: { right: -3, top: 6, width: 10, height: 10 },
});
