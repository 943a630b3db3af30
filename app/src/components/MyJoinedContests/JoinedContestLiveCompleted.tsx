/*
 * Shows the joined contests of a match that has begun, with a score header above one long list.
 * The contests come from the store and are split in two: those with multiplied prizes go into the
 * list's header through DoubledContests, the rest become its rows. The heading is worked out once
 * and shown either above the list or inside that header. On leaving, the joined list in the store
 * is emptied if it still belongs to this match.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { updateJoinedContests } from '@/core/actions/joinedContestActions';
import { separateDywContestData } from '@/core/helpers/contest/doubleYourWinnings';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import { joinedContests } from '@/core/store/selectors/contests';
import { LongList } from '@/ui/list/LongList';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { ContestPlaceProvider, type MatchOfContests } from '../Contests/contestPlace';
import { MatchScoreHeader } from '../Scores/MatchScoreHeader';
import { DoubledContests } from './DoubledContests';
import { JoinedRow } from './JoinedRow';
import { joinedHeading } from './matchOutcome';
import { useRankPushes } from './useRankPushes';

/** Whoever opens another match next must not meet this one's contests. */
function useEmptiedBehind(matchId: number) {
  const { dispatch, getState } = useAppStore();
  useEffect(
    () => () => {
      // The state is read when the cleanup runs, not when the effect starts, because another
      // match's contests may have been loaded by then. If match 7 is left while the store already
      // holds match 9, nothing is cleared.
      if (getState().joinedcontests.list.matchId === matchId) dispatch(updateJoinedContests({}));
    },
    [matchId],
  );
}

type JoinedProps = { matchId: number; match: MatchOfContests };

/** How the user's teams stand in a match that has begun, or what they have won in one that is over. */
export function JoinedContestLiveCompleted({ matchId, match }: JoinedProps) {
  useRankPushes(matchId);
  useEmptiedBehind(matchId);
  const contests = useAppSelector(joinedContests.places);
  // With five contests of which two are doubled, those two are drawn in the header and the other
  // three are the list's rows.
  const { dywContestList: doubled, normalContestList: ordinary } = separateDywContestData(contests);
  const hasDoubled = doubled.length > 0;
  // Emptiness is judged before the split: a user with doubled contests alone has an empty list of
  // rows but has still joined something.
  const heading = joinedHeading(match, { isEmpty: !contests.length, hasDoubled });
  return (
    <ContestPlaceProvider matchId={matchId} match={match} isLBOnAllContests={false} actions={{}}>
      <MatchScoreHeader
        matchId={matchId}
        matchStatus={match.matchStatus}
        reloadScore
        screen="JOINEDCONTESTS"
      />
      {heading && !hasDoubled ? (
        <CardText
          id="my-joined-live-completed-header"
          weight="bold"
          size={14}
          color={colors.textGrayDarker7}
          style={styles.heading}
        >
          {heading}
        </CardText>
      ) : null}
      <LongList
        data={ordinary}
        keyExtractor={({ contestId }) => String(contestId)}
        getItemType={({ contestCategoryType }) => contestCategoryType}
        rowHeight={CARD_HEIGHT}
        renderItem={({ item, index }) => <JoinedRow contestId={item.contestId} isFirst={index === 0} />}
        ListHeaderComponent={
          hasDoubled ? (
            <DoubledContests contests={doubled} heading={heading} hasOthers={ordinary.length > 0} />
          ) : null
        }
        contentContainerStyle={styles.content}
        style={styles.list}
      />
    </ContestPlaceProvider>
  );
}

/** Most cards, with the gap below them. */
const CARD_HEIGHT = 148;

const styles = StyleSheet.create({
  list: { flex: 1 },
  heading: { marginTop: 12, marginHorizontal: 20, lineHeight: 19, textAlign: 'center' },
  content: { paddingHorizontal: 10, paddingTop: 10, paddingBottom: 20 },
});
