/*
 * Lays out a contest's page: a card or the result on top, the leaderboard under it and, in some
 * cases, a join bar at the foot. The match status picks the top, and the contest's category picks
 * one of two layouts. BTE and BTE_VARIABLE_ENTRY contests go to FittedBoard, which measures the
 * room itself; the others use the ScrollView here, with a board of fixed height. Both layouts hand
 * a scroll function down through the Rise context, and a leaderboard inside calls it to bring
 * itself up.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Contest } from '@/core/constants/Contest';
import { Match } from '@/core/constants/Match';
import type { ContestRecord } from '@/core/records/contests';
import { colors } from '@/ui/theme/LegacyTheme';
import { windowSize } from '@/ui/theme/windowSize';
import { useContestPlace } from '../Contests/contestPlace';
import { ContestBoard } from './board/ContestBoard';
import { FittedBoard } from './board/FittedBoard';
import { Rise } from './board/RisingLeaderboard';
import { PageCard } from './card/PageCard';
import type { ContestPageParams } from './contestPageParams';
import { JoinMoreFooter } from './JoinMoreFooter';
import { ContestResult } from './result/ContestResult';

const { BTE, BTE_VARIABLE_ENTRY, BEAT_THE_SCORE } = Contest.CONTEST_CATEGORY;

/** Another team can join from here too, where the user came to join. */
const hasFooter = (contest: ContestRecord, details: boolean | undefined) =>
  details === true &&
  contest.contestCategoryType !== BEAT_THE_SCORE &&
  !contest.isParent &&
  !contest.isPrivate &&
  contest.userJoinedTeams.length > 0;

type ContestSectionsProps = { contest: ContestRecord; params: ContestPageParams };

/** The way in or the result at the top, the leaderboard below. */
export function ContestSections({ contest, params: { details, teamId } }: ContestSectionsProps) {
  const { match } = useContestPlace();
  const page = useRef<ScrollView>(null);
  const { contestCategoryType } = contest;
  // A match that is not known counts as not upcoming, so the page then has no card to join from.
  const isUpcoming = match?.matchStatus === Match.MATCH_STATUS.UPCOMING;
  // With details set and a match that is no longer upcoming, the top stays empty.
  const result = details ? null : <ContestResult contest={contest} />;
  const top = isUpcoming ? <PageCard contest={contest} /> : result;
  const board = <ContestBoard contest={contest} teamId={teamId} />;
  const footer = hasFooter(contest, details) ? <JoinMoreFooter contest={contest} /> : null;

  // In a window 800 high the board gets 640, or 595 with a footer. FittedBoard uses this height
  // only where its own page is too low.
  const height = windowSize.height * 0.8 - (footer ? FOOTER : 0);
  if (contestCategoryType === BTE || contestCategoryType === BTE_VARIABLE_ENTRY) {
    return (
      <>
        <FittedBoard top={top} height={height}>
          {board}
        </FittedBoard>
        {footer}
      </>
    );
  }
  // The sticky index counts direct children, so the View around the top has to stay even when the
  // top is null; otherwise the board would move to index 0.
  return (
    <>
      <ScrollView
        ref={page}
        stickyHeaderIndices={BOARD}
        showsVerticalScrollIndicator={false}
        style={styles.rest}
      >
        <View>{top}</View>
        <View style={[styles.board, { height }]}>
          <Rise value={() => page.current?.scrollToEnd({ animated: true })}>{board}</Rise>
        </View>
      </ScrollView>
      {footer}
    </>
  );
}

/**
 * Has to cover the bar of JoinMoreFooter, which is 43 high.
 */
const FOOTER = 45;
/** Stays in place once it has come to the top. */
const BOARD = [1];

const styles = StyleSheet.create({
  rest: { flex: 1 },
  board: { backgroundColor: colors.bgWhite },
});
