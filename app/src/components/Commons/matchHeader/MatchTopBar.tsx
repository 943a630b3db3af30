/*
 * Draws a flag and a name on either side, with a score or VsMark between them. MatchTopBar finds
 * the match in the store by its id and keeps the last one found in its own state, so names and
 * flags outlive its removal from the lists. The status text is read from the store separately and
 * goes through getMatchStatusString; an object from there becomes a Score, and anything else
 * leaves the mark.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isPlaystoreBuild } from '@/core/constants/flavour';
import { getMatchStatusString } from '@/core/helpers/MatchCenter';
import { useAppSelector } from '@/core/store/hooks';
import { selectMatchStatusText } from '@/core/store/selectors/matches';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors, fontSize, Resp } from '@/ui/theme/LegacyTheme';
import { RoundFlag } from './RoundFlag';
import { selectFirstMatch } from './selectFirstMatch';
import { VsMark } from './VsMark';

const { MatchSummary } = TestIds;

/**
 * A missing name becomes an empty text that still takes its fixed width, so the layout doesn't
 * shift. `isRight` pushes the second team's name towards its flag.
 */
function TeamName({ name = '', testID, isRight }: { name?: string; testID: string; isRight?: boolean }) {
  const shown = name.toUpperCase();
  return (
    <CardText
      id={testID}
      weight="bold"
      size={Resp(fontSize.Size13)}
      color={colors.textGrayDarker9}
      lines={1}
      style={[styles.name, isRight && styles.right]}
    >
      {shown}
    </CardText>
  );
}

/**
 * Shared by both scores so that they can't drift apart in looks. `as const` keeps 'bold' a literal
 * type, which the spread into CardText relies on.
 */
const points = { weight: 'bold', size: Resp(fontSize.Size18), color: colors.textGrayDarker9 } as const;

type ScoreProps = { matchId: number; score: { team1Score: string; time: string; team2Score: string } };

/**
 * Returns a fragment, so the three texts become direct children of the caller's row: the time
 * takes the width it needs and the two scores share the rest equally. For 'QUE 2,67 min,1 TAL' the
 * time is '67 min'.
 */
function Score({ matchId, score: { team1Score, time, team2Score } }: ScoreProps) {
  return (
    <>
      <CardText id={MatchSummary.team1Score(matchId)} {...points} style={[styles.score, styles.right]}>
        {team1Score}
      </CardText>
      <CardText
        id={MatchSummary.matchStatus(matchId)}
        size={Resp(fontSize.Size10)}
        color={colors.textGray}
        lines={1}
      >
        {time}
      </CardText>
      <CardText id={MatchSummary.team2Score(matchId)} {...points} style={styles.score}>
        {team2Score}
      </CardText>
    </>
  );
}

/** Under the header of each screen that belongs to one match: who plays, and how it stands. */
export function MatchTopBar({ matchId }: { matchId: number }) {
  const found = useAppSelector((state) => selectFirstMatch(state, matchId));
  // Undefined when no list has the match at first. Calling setKept during render makes React
  // render again at once, and the comparison with `kept` ends that loop: it relies on the selector
  // giving the same object while the store is unchanged.
  const [kept, setKept] = useState(found);
  // A match that drops out of the lists keeps its bar.
  if (found && found !== kept) setKept(found);
  const match = found ?? kept;
  const status = match?.matchStatus;
  // Without a match, or with status 4, no text is looked up, and the mark is shown.
  const text = useAppSelector((state) =>
    status && status !== 4 ? selectMatchStatusText(state, status, matchId) : undefined,
  );
  // The result need not be an object: an innings text such as 'HIM 150/6 (20) : ARV 12/0 (1.4)'
  // ends up as the mark, hence the `typeof` check below.
  const score = text && status ? getMatchStatusString(text, status, 'sm') : undefined;
  // Play Store builds leave the cup out, even for a special series.
  const cup = !isPlaystoreBuild && match?.specialSeries ? match.seriesAssets?.cupImg : undefined;

  return (
    <View style={styles.bar}>
      <View style={styles.team}>
        <RoundFlag
          testID={MatchSummary.team1Flag(matchId)}
          name={match?.team1.dName}
          url={match?.team1.teamFlagURL}
          size={flag}
        />
        <TeamName testID={MatchSummary.team1Name(matchId)} name={match?.team1.dName} />
      </View>
      <View style={styles.middle}>
        {score && typeof score === 'object' ? (
          <Score matchId={matchId} score={score} />
        ) : (
          <VsMark cup={cup} />
        )}
      </View>
      <View style={styles.team}>
        <TeamName testID={MatchSummary.team2Name(matchId)} name={match?.team2.dName} isRight />
        <RoundFlag
          testID={MatchSummary.team2Flag(matchId)}
          name={match?.team2.dName}
          url={match?.team2.teamFlagURL}
          size={flag}
        />
      </View>
    </View>
  );
}

const flag = Resp({ sm: 30, md: 33, lg: 36 });
/**
 * Has to stand above `styles`, which reads it while the module loads; `flag` is read only when the
 * bar renders.
 */
const nameWidth = Resp({ sm: 52, md: 57.2, lg: 72.4 });

/**
 * The middle is 100 wide whatever it holds, so the teams stay in place when the mark gives way to
 * a score.
 */
const styles = StyleSheet.create({
  bar: {
    height: 52.5,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 14,
    backgroundColor: colors.bgWhite,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderGrayLighter7,
  },
  team: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { width: nameWidth },
  right: { textAlign: 'right' },
  middle: { width: 100, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  score: { flex: 1 },
});
