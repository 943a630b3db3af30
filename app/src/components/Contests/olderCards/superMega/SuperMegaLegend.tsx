/*
 * Draws the row of small marks at the foot of the card: one team or several, leaderboard,
 * guarantee. The first two work out their message from the contest and hand it to the card's
 * explain; the guarantee has its words beside it and takes no touch.
 */
import { StyleSheet, View } from 'react-native';
import { GuaranteeHand } from '@/components/Commons/GuaranteeHand';
import { LegendMarker } from '@/components/Commons/LegendMarker';
import type { useLegendTooltip } from '@/components/Commons/LegendTooltip';
import { Contest } from '@/core/constants/Contest';
import { tooltipMessageDecider } from '@/core/helpers/contest/tooltips';
import type { ContestRecord } from '@/core/records/contests';
import { Picture } from '@/ui/common/Picture';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { isUltimatelyGuaranteed } from '../../contestFacts';
import { useContestPlace } from '../../contestPlace';

const { ENTRYFEE, BONANZA } = Contest.TOOLTIPS;

type SuperMegaLegendProps = {
  contest: ContestRecord;
  /**
   * Typed from the hook itself, so the two cannot drift apart. It is called with a message while
   * rendering, and what it returns becomes the marker's onPress.
   */
  explain: ReturnType<typeof useLegendTooltip>['explain'];
};

/** The small print of a contest over several matches. */
export function SuperMegaLegend({ contest, explain }: SuperMegaLegendProps) {
  // Either this flag or the contest's own lbDetails brings the leaderboard mark, so with the flag
  // set a contest without details shows it too.
  const { isLBOnAllContests } = useContestPlace();
  // multiTeamJoinAllowed decides both the letter and the marker's test id; a missing value reads
  // as "S".
  const { contestId, multiTeamJoinAllowed, lbDetails } = contest;
  return (
    <View style={styles.marks}>
      <LegendMarker
        id={TestIds.Contests.newContestMultiTeamJoined(contestId, multiTeamJoinAllowed)}
        letter={multiTeamJoinAllowed ? 'M' : 'S'}
        onPress={explain(tooltipMessageDecider(ENTRYFEE, contest))}
      />
      {isLBOnAllContests || lbDetails ? (
        <LegendMarker
          id={`lb-icon-${contestId}`}
          label="Leaderboard"
          onPress={explain(tooltipMessageDecider(BONANZA, contest))}
        >
          <Picture source={require('@assets/images/bonanza/lb_icon.svg')} style={styles.leaderboard} />
        </LegendMarker>
      ) : null}
      {isUltimatelyGuaranteed(contest) ? (
        <LegendMarker id={`sm-guaranteed-icon-${contestId}`}>
          <GuaranteeHand />
          <CardText
            id={TestIds.SuperMega.smUltimatePrizeStructureDesc(contestId)}
            size={10}
            color={colors.textGrayDarker4}
          >
            100% Guaranteed
          </CardText>
        </LegendMarker>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  marks: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  leaderboard: { width: 13, height: 13 },
});
