/*
 * Draws a bar with a join button in one half and, before it, whatever the caller passes as
 * children. A press runs the caller's onJoin if there is one, and otherwise the join call made for
 * this contest, which names the leaderboard as its starting point. The button closes once the
 * user's teams reach the contest's limit.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { ContestRecord } from '@/core/records/contests';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { useJoinCall } from '../Contests/useJoinCall';

/**
 * Serves as the text on the button, as its test label and as the label sent with the join, so a
 * change here reaches all three.
 */
const joinLabel = 'Join +';

type JoinMoreFooterProps = {
  contest: ContestRecord;
  /** Another way in than that of a public contest. */
  onJoin?: () => void;
  /** Stands before the button. */
  children?: ReactNode;
};

/** For the next team, without the way back up to the card. */
export function JoinMoreFooter({ contest, onJoin, children }: JoinMoreFooterProps) {
  const joinContest = useJoinCall(contest);
  // Where no limit is given, infinity keeps the comparison below false for any number of teams.
  const { contestId, userJoinedTeams, maxJoinTeamCount = Number.POSITIVE_INFINITY } = contest;
  // With a limit of 6, five teams leave the button open and the sixth closes it.
  const hasAllTeams = userJoinedTeams.length >= maxJoinTeamCount;
  const join = () => joinContest(true, { joinLabel, initPoint: 'Leaderboard' });
  return (
    <View style={styles.bar}>
      {children ? <View style={styles.half}>{children}</View> : null}
      <View style={styles.half}>
        <TouchableOpacity
          {...setTestIdPlatform(TestIds.Leaderboard.joinPlusClick(contestId), joinLabel)}
          role="button"
          aria-disabled={hasAllTeams}
          disabled={hasAllTeams}
          onPress={onJoin ?? join}
          style={[styles.button, hasAllTeams && styles.closed]}
        >
          <CardText weight="bold" size={14} color={colors.textWhite}>
            {joinLabel}
          </CardText>
        </TouchableOpacity>
      </View>
    </View>
  );
}

/**
 * A change to the bar's height has to be matched by FOOTER in ContestSections, which takes that
 * room off the board.
 */
const styles = StyleSheet.create({
  bar: {
    height: 43,
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: 1,
    borderTopColor: colors.borderGrayLighter7,
    backgroundColor: colors.bgWhite,
  },
  half: { width: '50%', paddingHorizontal: 10 },
  button: {
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
    backgroundColor: colors.bgGreenDaker1,
  },
  closed: { borderWidth: 1, borderColor: '#c1ecc3', backgroundColor: colors.bgGreenLighther1 },
});
