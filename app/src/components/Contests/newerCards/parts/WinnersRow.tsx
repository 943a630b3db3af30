/*
 * Draws a line of facts about the winnings: the first prize, the share of winners, and a
 * leaderboard link at the right. The winners' texts come ready from getWinnerDetailInfo, and each
 * fact is dropped when its text is empty. If the caller passes total, it replaces the first prize,
 * and the link turns narrow to leave it room.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Medal } from '@/components/Commons/Medal';
import { Trophy } from '@/components/Commons/Trophy';
import { getWinnerDetailInfo } from '@/core/helpers/contest/prizes';
import type { ContestRecord, LbDetails } from '@/core/records/contests';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { LeaderboardLink } from './LeaderboardLink';

const ids = TestIds.ContestsV2;

type FactProps = { id: string; icon: ReactNode; text: string };

const Fact = ({ id, icon, text }: FactProps) => (
  <View style={styles.fact}>
    {icon}
    <CardText id={id} size={11} color={colors.textGrayDarker7} lines={1}>
      {text}
    </CardText>
  </View>
);

type WinnersRowProps = {
  contest: ContestRecord;
  lbDetails?: LbDetails;
  onLeaderboard: (lbId: number) => void;
  /** Takes the place of the first prize. */
  total?: ReactNode;
};

/** What the best wins, how many win at all, and the leaderboard that their points count for. */
export function WinnersRow({ contest, lbDetails, onLeaderboard, total }: WinnersRowProps) {
  const { firstPrizeAmount, winnersPercentage } = getWinnerDetailInfo(contest);
  // Any one of the three keeps the row; with none of them it goes, along with its height and
  // padding.
  if (!firstPrizeAmount && !winnersPercentage && !lbDetails) return null;
  const { contestId } = contest;
  // Built in any case, but used only when total is null or undefined, because the two are joined
  // with ??.
  const first = firstPrizeAmount ? (
    <Fact id={ids.newContestWinnerPrize(contestId)} icon={<Medal />} text={firstPrizeAmount} />
  ) : null;
  return (
    <View style={[styles.row, !!total && styles.underButton]}>
      <View style={styles.facts}>
        {total ?? first}
        {winnersPercentage ? (
          <Fact
            id={ids.newContestWinnerPercent(contestId)}
            icon={<Trophy width={11} />}
            text={winnersPercentage}
          />
        ) : null}
      </View>
      {lbDetails ? (
        <LeaderboardLink
          contestId={contestId}
          lbDetails={lbDetails}
          isNarrow={!!total}
          onPress={onLeaderboard}
        />
      ) : null}
    </View>
  );
}

/**
 * There is no padding at the right, so the leaderboard link touches the card's edge. The facts
 * fill the space before it, and each may shrink to its single line.
 */
const styles = StyleSheet.create({
  row: { minHeight: 26, flexDirection: 'row', alignItems: 'center', paddingLeft: 12, paddingBottom: 6 },
  underButton: { paddingTop: 5 },
  facts: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 14 },
  fact: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
});
