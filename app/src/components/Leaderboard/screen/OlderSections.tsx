/*
 * Stacks the older contest page: a head, the leaderboard and, at times, a footer outside the
 * scroll view. The details parameter picks the head, DetailHead for true and ScoreHead for false
 * or undefined.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ContestRecord } from '@/core/records/contests';
import { windowSize } from '@/ui/theme/windowSize';
import type { ContestPageParams } from '../../ContestDetail/contestPageParams';
import { DetailHead } from './DetailHead';
import { OlderBoard } from './OlderBoard';
import { OlderFooter } from './OlderFooter';
import { ScoreHead } from './ScoreHead';

type OlderSectionsProps = { contest: ContestRecord; params: ContestPageParams };

/** The contest or the score at the top, which scroll away, and the leaderboard, which stays. */
export function OlderSections({ contest, params: { details } }: OlderSectionsProps) {
  // Needs both conditions: a user without a joined team gets no footer even on the details page.
  const hasFooter = details === true && contest.userJoinedTeams.length > 0;
  // The head's View is rendered even when neither head is chosen, because BOARD names the sticky
  // child by its index. Without that wrapper the leaderboard would become child 0 and no longer
  // stick.
  return (
    <>
      <ScrollView stickyHeaderIndices={BOARD} showsVerticalScrollIndicator={false} style={styles.rest}>
        <View>
          {details === true ? <DetailHead contest={contest} /> : null}
          {details === false || details === undefined ? <ScoreHead contest={contest} /> : null}
        </View>
        <View style={styles.board}>
          <OlderBoard contest={contest} />
        </View>
      </ScrollView>
      {hasFooter ? <OlderFooter contest={contest} /> : null}
    </>
  );
}

/** Stays in place once it has come to the top. */
const BOARD = [1];

const styles = StyleSheet.create({
  rest: { flex: 1 },
  board: { height: windowSize.height * 0.72 },
});
