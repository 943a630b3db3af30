/*
 * Lays out one line of a contest card: the legend markers on the left, the count of joined teams
 * on the right. A press on a marker passes a message about the contest to the tooltip hook, and
 * the tooltip at the end of the row draws what the hook holds in `shown`. With the legends hidden
 * the tooltip goes too, since nothing is left to open it, and only the count remains.
 */
import { StyleSheet, View } from 'react-native';
import { GuaranteeHand } from '@/components/Commons/GuaranteeHand';
import { LegendMarker } from '@/components/Commons/LegendMarker';
import { LegendTooltip, useLegendTooltip } from '@/components/Commons/LegendTooltip';
import { Contest } from '@/core/constants/Contest';
import { tooltipMessageDecider } from '@/core/helpers/contest/tooltips';
import type { ContestRecord } from '@/core/records/contests';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { isGuaranteed, isUltimatelyGuaranteed, joinedText } from '../../contestFacts';

const { PRIZETYPE, ENTRYFEE } = Contest.TOOLTIPS;

type VipLegendRowProps = { contest: ContestRecord; hideMaxJoinees: boolean; hideLegends: boolean };

/** The small print, and how many are in. */
export function VipLegendRow({ contest, hideMaxJoinees, hideLegends }: VipLegendRowProps) {
  const { shown, explain } = useLegendTooltip({ restarts: true });
  const { contestId, multiTeamJoinAllowed } = contest;
  // Runs while rendering: the message is worked out there and then, and what `explain` returns
  // becomes the marker's press handler.
  const about = (kind: string) => explain(tooltipMessageDecider(kind, contest));
  const id = (mark: string) => TestIds.Contests.legend(`${contestId}-${mark}`);
  // The letter is both the marker's face and part of its test id: contest 7 with several teams
  // allowed gets the mark "7-M", otherwise "7-S".
  const entry = multiTeamJoinAllowed ? 'M' : 'S';
  return (
    <View style={styles.row}>
      {hideLegends ? null : (
        <>
          {isGuaranteed(contest) ? <LegendMarker id={id('G')} letter="G" onPress={about(PRIZETYPE)} /> : null}
          <LegendMarker id={id(entry)} letter={entry} onPress={about(ENTRYFEE)} />
          {isUltimatelyGuaranteed(contest) ? (
            <LegendMarker id={id('guaranteed')} label="100% Guaranteed" onPress={about(PRIZETYPE)}>
              <GuaranteeHand />
              <CardText size={10} color={colors.textGrayDarker4}>
                100% Guaranteed
              </CardText>
            </LegendMarker>
          ) : null}
        </>
      )}
      <CardText size={10} color={colors.textGrayDarker4} style={styles.joined}>
        {`Teams Joined: ${joinedText(contest, hideMaxJoinees)}`}
      </CardText>
      {hideLegends ? null : <LegendTooltip id={id('tooltip-text')} shown={shown} left={8} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 24, flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: 10 },
  joined: { marginLeft: 'auto' },
});
