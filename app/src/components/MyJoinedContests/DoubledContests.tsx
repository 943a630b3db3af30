/*
 * Draws the contests with multiplied prizes as one block: an offer, the heading, a row for each
 * contest, a share card and a divider. The match comes from the surrounding contest place and the
 * share card from the store, while the contests arrive as props. An empty heading leaves out its
 * whole block, and the confetti inside it also needs a completed match.
 */
import { StyleSheet, View } from 'react-native';
import { DYWShare } from '@/components/Contests/olderCards/doubled/DYWShare';
import { MatchOffer } from '@/components/Contests/olderCards/doubled/MatchOffer';
import { Match } from '@/core/constants/Match';
import type { ContestRecord } from '@/core/records/contests';
import { useAppSelector } from '@/core/store/hooks';
import { selectIsControlArm } from '@/core/store/selectors/experiments';
import { CardText } from '@/ui/text/CardText';
import { base } from '@/ui/theme/DesignTokens';
import { colors } from '@/ui/theme/LegacyTheme';
import { Confetti } from '../Commons/Confetti';
import { useContestPlace } from '../Contests/contestPlace';
import { JoinedRow } from './JoinedRow';

/**
 * hasOthers says whether ordinary contests follow below; without them the divider would separate
 * nothing and is left out.
 */
type DoubledContestsProps = { contests: readonly ContestRecord[]; heading: string; hasOthers: boolean };

/** The contests whose prizes the match's result can multiply stand by themselves, under that result. */
export function DoubledContests({ contests, heading, hasOthers }: DoubledContestsProps) {
  const { matchId, match } = useContestPlace();
  const shareCard = useAppSelector(({ joinedcontests }) => joinedcontests.list.shareCard);
  const isControlArm = useAppSelector(selectIsControlArm);
  // The row at index 0 is marked as first here, and the ordinary list marks its own first row too,
  // so with both kinds on the page two rows carry the banner.
  return (
    <>
      <MatchOffer />
      {heading ? (
        <View style={styles.result}>
          {match?.matchStatus === Match.MATCH_STATUS.COMPLETED ? <Confetti /> : null}
          <CardText
            id="my-joined-live-completed-header"
            weight="bold"
            size={16}
            color={colors.textGrayDarker7}
            style={styles.text}
          >
            {heading}
          </CardText>
        </View>
      ) : null}
      {contests.map(({ contestId }, at) => (
        <JoinedRow key={contestId} contestId={contestId} isFirst={at === 0} />
      ))}
      <DYWShare
        data={shareCard}
        matchId={matchId}
        sourceTab="JoinedContestLiveCompleted"
        ground={isControlArm ? undefined : base.yellow940}
      />
      {hasOthers ? <View style={styles.divider} /> : null}
    </>
  );
}

const styles = StyleSheet.create({
  result: { marginHorizontal: -10, marginBottom: 10, padding: 16 },
  text: { textAlign: 'center' },
  divider: {
    alignSelf: 'center',
    width: '95%',
    height: 1,
    marginVertical: 15,
    backgroundColor: colors.borderGrayLighter5,
  },
});
