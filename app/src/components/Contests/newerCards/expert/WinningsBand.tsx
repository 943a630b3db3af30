/*
 * Shows what an entry against the expert grows to, as one sentence or as two when members of the
 * VIP club win more. WinningsBand takes the sums from the contest and decides how many sentences
 * there are; Win draws each one. Without winnings nothing is drawn, not even the coloured band.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { VipCrown } from '@/components/Commons/VipCrown';
import type { ContestRecord } from '@/core/records/contests';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { expertWinnings, vipWinning } from '../../contestFacts';
import { useContestPlace } from '../../contestPlace';
import { TeamsIcon } from '../parts/TeamsIcon';

const ids = TestIds.ContestsV2;

type WinProps = { id: string; icon: ReactNode; who: string; multiplier: number; sum: string };

function Win({ id, icon, who, multiplier, sum }: WinProps) {
  // The spaces around the factor belong to the text, because it stands between two others in one
  // line. They serve the label as well, which reads like "You win 2X ₹50 = ₹100".
  const factor = ` ${multiplier}X `;
  // The visible sentence is split into nested texts to colour the factor, so the box gets the
  // whole of it together with its test ID.
  return (
    <View {...setTestIdPlatform(id, who + factor + sum)} style={styles.win}>
      {icon}
      <CardText size={11} color={colors.textGrayDarker7} lines={1}>
        {who}
        <CardText weight="bold" color={colors.textOrange}>
          {factor}
        </CardText>
        {sum}
      </CardText>
    </View>
  );
}

/** What a fee becomes when the expert is beaten; for members of the VIP club it becomes more. */
export function WinningsBand({ contest }: { contest: ContestRecord }) {
  const { offersVip } = useContestPlace();
  const { contestId } = contest;
  const winnings = expertWinnings(contest);
  if (!winnings) return null;
  // Without a multiplier for members 0 takes its place, which the check below treats as no such
  // offer.
  const { multiplier, vipMultiplier = 0, entryPerPlayer, winningPerPlayer } = winnings;
  // Both the contest and the surroundings must offer VIP. This also words the other sentence: with
  // a vipMultiplier of 3 but no VIP offered, the only one left says "You win" and not "Others
  // win".
  const tellsVip = vipMultiplier > 0 && offersVip;
  return (
    <View style={styles.band}>
      {tellsVip ? (
        <Win
          id={ids.bteContestVIPWinnings(contestId)}
          icon={<VipCrown size={13} />}
          who="VIP wins"
          multiplier={vipMultiplier}
          sum={`₹${entryPerPlayer} = ₹${vipWinning(contest)}`}
        />
      ) : null}
      <Win
        id={ids.bteContestNonVIPWinnings(contestId)}
        icon={<TeamsIcon isForMany={false} />}
        who={tellsVip ? 'Others win' : 'You win'}
        multiplier={multiplier}
        sum={`₹${entryPerPlayer} = ₹${winningPerPlayer}`}
      />
    </View>
  );
}

/**
 * Two sentences may be too wide for one row, so the band wraps, with a small gap between the rows.
 */
const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 16,
    rowGap: 3,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderBottomWidth: 1,
    borderBottomColor: colors.bgWhite,
    backgroundColor: colors.bgGray3,
  },
  win: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
