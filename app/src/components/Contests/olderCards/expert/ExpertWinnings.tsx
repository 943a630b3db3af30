/*
 * Draws the winnings of an expert contest in a plain or a VIP form. Both take their numbers from
 * expertWinnings and build their text with WinningLine, which gets the sum ready-made. The plain
 * form has a small trophy and one line; the VIP form has a larger trophy and a second line for
 * others, unless the contest is for members only.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Trophy } from '@/components/Commons/Trophy';
import { VipCrown } from '@/components/Commons/VipCrown';
import { SplitTest } from '@/core/featureData/SplitTest';
import type { ContestRecord } from '@/core/records/contests';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { expertWinnings, vipWinning } from '../../contestFacts';

const ids = TestIds.LoyaltyPoints;

type WinningLineProps = {
  id: string;
  lead: string;
  isForVips?: boolean;
  multiplier: number | undefined;
  sum: string;
};

/**
 * Multiplier and sum are nested in one text so that they flow as a single run. A multiplier of 3
 * gives a large "3 X" followed by the sum in normal size.
 */
const WinningLine = ({ id, lead, isForVips, multiplier, sum }: WinningLineProps) => (
  <View {...setTestIdPlatform(id, `${lead} ${multiplier} X ${sum}`)} style={styles.line}>
    <CardText weight="bold" size={12} color={colors.textGrayDarker7}>
      {lead}
    </CardText>
    {isForVips ? (
      <>
        <VipCrown size={15} />
        <CardText weight="bold" size={12} color={colors.textGrayDarker7}>
          VIP:
        </CardText>
      </>
    ) : null}
    <CardText weight="bold" size={12} color={colors.textGrayDarker7}>
      <CardText weight="bold" size={17} color={colors.textOrangeLighter1}>
        {`${multiplier} X `}
      </CardText>
      {sum}
    </CardText>
  </View>
);

/** What the user's team wins when it beats the expert's. */
export function ExpertWinnings({ contest }: { contest: ContestRecord }) {
  // The function form asks SplitTest once, on mount, so the form can't change between renders on
  // that account. It stands above the early return because hooks must run on each render.
  const [offersVip] = useState(() => SplitTest.showVipInfo());
  const { vipExclusive } = contest;
  const winnings = expertWinnings(contest);
  if (!winnings) return null;
  const { multiplier, vipMultiplier, entryPerPlayer: entry, winningPerPlayer } = winnings;
  // A vipMultiplier that is 0 or missing leads here, as does a user who isn't offered VIP. Only
  // this form ends its sum with "each".
  if (!vipMultiplier || !offersVip) {
    return (
      <View style={styles.winnings}>
        <View {...setTestIdPlatform('trophy-icon')}>
          <Trophy width={18} />
        </View>
        <WinningLine
          id="ps-old-bte"
          lead="Winning Amount :"
          multiplier={multiplier}
          sum={` ₹${entry} =  ₹${winningPerPlayer} each`}
        />
      </View>
    );
  }
  return (
    <View style={styles.winnings}>
      <View {...setTestIdPlatform('trophy-icon')}>
        <Trophy width={40} />
      </View>
      <View style={styles.lines}>
        <WinningLine
          id={ids.vipPS}
          lead="Winning Amount for"
          isForVips
          multiplier={vipMultiplier}
          sum={` ₹${entry} =  ₹${vipWinning(contest)}`}
        />
        {vipExclusive ? null : (
          <WinningLine
            id={ids.othersPS}
            lead="Winning Amount for others:"
            multiplier={multiplier}
            sum={` ₹${entry} =  ₹${winningPerPlayer}`}
          />
        )}
      </View>
    </View>
  );
}

/**
 * React Native doesn't shrink items by default; flexShrink on both the column and its lines lets
 * long sums wrap beside the trophy.
 */
const styles = StyleSheet.create({
  winnings: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10, padding: 12 },
  lines: { flexShrink: 1, gap: 6 },
  line: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4 },
});
