/*
 * Draws the cricket panel that folds out under the status row. A message, when there is one,
 * stands in place of the figures of two batsmen and a bowler; the strip of balls and the button to
 * the full scoreboard follow in either case. The cells turn a player's record into text, and one
 * shared layout draws that text for batsman and bowler alike. Nothing is kept here: the whole
 * score comes in as a prop, so a new one redraws everything.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CricketMiniScore } from '@/core/records/matches';
import { Collapsible } from '@/ui/common/Collapsible';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { BallMark, BatMark } from './CricketMarks';
import { FullScoreButton } from './FullScoreButton';
import { getMissingValueText } from './missingValue';
import { ScoreboardGround } from './ScoreboardGround';
import { ThisOver } from './ThisOver';

const ids = TestIds.ScoreBoard;
/**
 * The lists are optional in the score, so undefined has to be stripped before the type of one
 * element can be taken.
 */
type Batsman = NonNullable<CricketMiniScore['batsmen']>[number];
type Bowler = NonNullable<CricketMiniScore['bowlers']>[number];

type FigureProps = {
  /**
   * Left out for the second batsman, whose name then starts at the left edge.
   */
  mark?: ReactNode;
  name: string;
  nameId: string;
  /**
   * The large figure. The smaller rest runs on in the same line of text, so any space between the
   * two must be part of the strings.
   */
  main: string;
  rest: string;
  infoId: string;
};

function Figure({ mark, name, nameId, main, rest, infoId }: FigureProps) {
  return (
    <View style={styles.figure}>
      <View style={styles.name}>
        {mark}
        <CardText id={nameId} size={12} color={colors.textWhite} lines={1} style={styles.shrinking}>
          {name}
        </CardText>
      </View>
      <CardText id={infoId} size={12} color={colors.textGrayLighter3} lines={1}>
        <CardText size={20} weight="bold" color={colors.textWhite}>
          {main}
        </CardText>
        {rest}
      </CardText>
    </View>
  );
}

/**
 * The bat marks whoever comes first in the list, so the order of the batsmen carries meaning. Runs
 * 0 and balls 0 give "0 " and "(0)"; only missing values turn into dashes.
 */
function BatsmanCell({ batsman: { dname, runs, balls }, index }: { batsman: Batsman; index: number }) {
  return (
    <Figure
      mark={index === 0 ? <BatMark /> : undefined}
      name={dname}
      nameId={ids.batsmanName(index)}
      main={`${getMissingValueText(runs)} `}
      rest={`(${getMissingValueText(balls)})`}
      infoId={ids.batsmanInfo(index)}
    />
  );
}

/**
 * Wickets 2, runs 31 and overs 3.4 give a large "2" followed by "/31  (3.4)".
 */
function BowlerCell({ bowler: { dname, wickets, runs, overs } }: { bowler: Bowler }) {
  return (
    <Figure
      mark={<BallMark />}
      name={dname}
      nameId={ids.bowlerName}
      main={getMissingValueText(wickets)}
      rest={`/${getMissingValueText(runs)}  (${getMissingValueText(overs)})`}
      infoId={ids.bowlerInfo}
    />
  );
}

function Figures({ batsmen = [], bowlers = [] }: CricketMiniScore) {
  // Only the first bowler is drawn; an empty list leaves this undefined, and the divider goes with
  // him.
  const [bowler] = bowlers;
  return (
    <View style={styles.figures}>
      {batsmen.slice(0, 2).map((batsman, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two who are in may have the same name
        <BatsmanCell key={index} batsman={batsman} index={index} />
      ))}
      {bowler ? (
        <>
          <View style={styles.divider} />
          <BowlerCell bowler={bowler} />
        </>
      ) : null}
    </View>
  );
}

type CricketMiniScorePanelProps = {
  isOpen: boolean;
  /**
   * Undefined is treated as an empty score: the panel then holds just its button.
   */
  miniScore: CricketMiniScore | undefined;
  openFullScoreBoard: () => void;
};

/** Who is in, who bowls, and the balls of the running over. */
export function CricketMiniScorePanel({
  isOpen,
  miniScore = {},
  openFullScoreBoard,
}: CricketMiniScorePanelProps) {
  // An empty message counts as none, so the figures come back as soon as the text is cleared.
  const { message, thisOvers } = miniScore;
  return (
    <Collapsible isOpen={isOpen}>
      <ScoreboardGround>
        {message ? (
          <CardText id="mini-score-msg" size={14} color={colors.textWhite} style={styles.message}>
            {message}
          </CardText>
        ) : (
          <Figures {...miniScore} />
        )}
        {thisOvers?.length ? <ThisOver balls={thisOvers} /> : null}
        <FullScoreButton
          title="Full Scoreboard"
          testID={ids.fullScoreBoardBtn}
          onPress={openFullScoreBoard}
        />
      </ScoreboardGround>
    </Collapsible>
  );
}

const styles = StyleSheet.create({
  figures: { flexDirection: 'row', gap: 10 },
  figure: { flex: 1 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 18 },
  shrinking: { flexShrink: 1 },
  divider: { width: 1, backgroundColor: colors.opaquebgLighter2 },
  message: { textAlign: 'center' },
});
