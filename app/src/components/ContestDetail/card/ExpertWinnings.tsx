/*
 * Tells what a team wins against the expert and offers a way to the full prizes. The figures come
 * from expertWinnings and vipWinning, and Line only sets them out. Depending on the contest and on
 * whether the place offers VIP, there is a VIP line, a VIP line with one for the others, a single
 * line for everyone, or none. The link below stays in each case.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { DownChevron } from '@/components/Contests/olderCards/ordinary/DownChevron';
import type { ContestRecord } from '@/core/records/contests';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { VipCrown } from '../../Commons/VipCrown';
import { expertWinnings, vipWinning } from '../../Contests/contestFacts';
import { useContestPlace } from '../../Contests/contestPlace';

const ids = TestIds.LoyaltyPoints;
const EVERYBODY = 'Unlimited Winners';

/**
 * Line does no arithmetic: winnings has to arrive already multiplied, for example 100 for a
 * multiplier of 2 and an entry of 50.
 */
type LineProps = { id: string; label: string; multiplier: number; entry: number; winnings: number };

/** "WIN : 2x ₹50 = ₹100" */
const Line = ({ id, label, multiplier, entry, winnings }: LineProps) => (
  <CardText id={id} size={12} color={colors.textGrayDarker7} lines={2}>
    {label}
    <CardText weight="bold" color={colors.textOrange}>{` ${multiplier}x `}</CardText>
    {/* Beside a fee in coins the line breaks before the sum. */}
    {`₹${entry}\u00a0=\u00a0₹${winnings}`}
  </CardText>
);

/** What a team wins that beats the expert; members of the VIP club may win more. */
export function ExpertWinnings({ contest }: { contest: ContestRecord }) {
  const { matchId, offersVip, actions } = useContestPlace();
  const { contestId, vipExclusive } = contest;
  // The event is queued first and does not depend on the action. Where the place has no
  // openPrizes, a press is still counted but opens nothing.
  const openPrizes = () => {
    const event = TaxonomyEvents.BTE_CONTEST.T_BTE_CONTEST_DETAIL_PRIZE_STRUCTURE_CLICK;
    Taxonomy.queue(event, { matchId, contestId });
    actions.openPrizes?.(contest);
  };
  const told = expertWinnings(contest);
  // The empty object keeps this from throwing when there are no figures. The zeros are not drawn
  // in that case, as told is checked again before each line.
  const { multiplier = 0, vipMultiplier, entryPerPlayer: entry = 0, winningPerPlayer = 0 } = told ?? {};
  // Used for "Others :" beside a VIP line and for "WIN :" alone, so both show the same sum.
  const forAll = { multiplier, entry, winnings: winningPerPlayer };
  // With multipliers of 2 and 3 for VIPs, a place that offers VIP shows "VIP : 3x" over "Others :
  // 2x", and vipExclusive drops the second line. A place that does not offer it shows just "WIN :
  // 2x".
  return (
    <View style={styles.column}>
      <CardText id="total-winnings-label" size={11} color={colors.textGrayDarker1}>
        Total Winnings
      </CardText>
      {told && vipMultiplier && offersVip ? (
        <View style={styles.vip}>
          <View {...setTestIdPlatform(ids.vipIcon, 'vip icon')}>
            <VipCrown size={18} />
          </View>
          <View style={styles.lines}>
            <Line
              id={ids.vipPS}
              label="VIP :"
              multiplier={vipMultiplier}
              entry={entry}
              winnings={vipWinning(contest)}
            />
            {vipExclusive ? null : <Line id={ids.othersPS} label="Others :" {...forAll} />}
          </View>
        </View>
      ) : told ? (
        <Line id="total-winnings-value" label="WIN :" {...forAll} />
      ) : null}
      <TouchableOpacity
        {...setTestIdPlatform('bte-prize-breakup-cta', EVERYBODY)}
        role="button"
        hitSlop={8}
        onPress={openPrizes}
        style={styles.everybody}
      >
        <CardText size={11} color={colors.textBlue}>
          {EVERYBODY}
        </CardText>
        <DownChevron color={colors.textBlue} />
      </TouchableOpacity>
    </View>
  );
}

/**
 * The column takes the width that its neighbours in the card leave. The link is aligned to the
 * start so that its touch area does not stretch across the column.
 */
const styles = StyleSheet.create({
  column: { flex: 1, gap: 5 },
  vip: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  lines: { gap: 3 },
  everybody: { alignSelf: 'flex-start', flexDirection: 'row', alignItems: 'center', gap: 5 },
});
