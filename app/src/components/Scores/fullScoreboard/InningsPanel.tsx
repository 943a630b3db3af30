/*
 * Draws one innings as a bar that can be pressed, with the batting and bowling tables folded
 * beneath it. Whether it is open is decided by the parent: a press is only passed up, and the new
 * isOpen comes back down to turn the caret, change the labels and unfold the tables.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { InningsScore } from '@/core/records/scores';
import { Collapsible } from '@/ui/common/Collapsible';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { orDash } from '../../Commons/orDash';
import { BattingTable } from './BattingTable';
import { BowlingTable } from './BowlingTable';

type InningsPanelProps = { innings: InningsScore; index: number; isOpen: boolean; onPress: () => void };

/** One innings: its result, and who made it once it is opened. */
export function InningsPanel({ innings, index, isOpen, onPress }: InningsPanelProps) {
  // Only the bowlers' lines are picked out for their table; the batting table gets the whole
  // innings because it also needs the extras and totals.
  const { teamName, score, wickets, overs, runRate, bowlerScores } = innings;
  // The ids of the texts and the caret count from one, but collapsiblePanel is given the index
  // from zero.
  const position = index + 1;
  // A score of 180 for 6 wickets in 20 overs reads "180/6 (20)". The run rate is left out only
  // when it is undefined, so a rate of 0 still shows.
  return (
    <View style={styles.panel}>
      <TouchableOpacity
        {...setTestIdPlatform(TestIds.ScoreBoard.collapsiblePanel(index), teamName)}
        role="button"
        aria-expanded={isOpen}
        activeOpacity={0.8}
        onPress={onPress}
        style={styles.bar}
      >
        <CardText
          id={`team-${position}-name`}
          size={15}
          weight="bold"
          color={colors.textWhite}
          lines={1}
          style={styles.team}
        >
          {teamName}
        </CardText>
        <View style={styles.result}>
          <CardText id={`team-${position}-score`} size={15} weight="bold" color={colors.textWhite}>
            {`${orDash(score)}/${orDash(wickets)} (${orDash(overs)})`}
          </CardText>
          {runRate === undefined ? null : (
            <CardText id={`team-${position}-run-rate`} size={11} color={colors.textGrayLighter3}>
              {`Run Rate - ${runRate}`}
            </CardText>
          )}
        </View>
        <View {...setTestIdPlatform(`expand-panel-${position}`, isOpen ? 'Less' : 'More')}>
          <Icon name="caret-forward" size={18} color={colors.textWhite} style={isOpen && styles.down} />
        </View>
      </TouchableOpacity>
      <Collapsible isOpen={isOpen}>
        <View style={styles.tables}>
          <BattingTable innings={innings} />
          <BowlingTable lines={bowlerScores} />
        </View>
      </Collapsible>
    </View>
  );
}

/**
 * The team's name takes the width that the result leaves and is held to one line, so a long name
 * is cut rather than pushing the score off the bar. The caret points right when closed, and a
 * quarter turn makes it point down.
 */
const styles = StyleSheet.create({
  panel: { marginBottom: 8 },
  bar: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderRadius: 6,
    backgroundColor: colors.bgGraydarker3,
  },
  team: { flex: 1 },
  result: { alignItems: 'flex-end' },
  down: { transform: [{ rotate: '90deg' }] },
  tables: { gap: 10, paddingTop: 8 },
});
