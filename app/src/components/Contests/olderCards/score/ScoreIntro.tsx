/*
 * Presents a contest by its highest multiplier, written over a picture of a stadium, with teams,
 * fee and a button to go on below. For rewards of 1.5, 2 and 4 the line reads 4x, and without a
 * list of rewards 0x. It keeps no state: onNext leaves the turn to the next step to the parent.
 */
import { StyleSheet, View } from 'react-native';
import type { ContestRecord } from '@/core/records/contests';
import { CtaButton } from '@/ui/buttons/CtaButton';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { EntryFeeLabel } from '../../entry/EntryFeeLabel';
import { highestReward } from './milestones';
import { ScoreBadge } from './ScoreBadge';
import { Stadium } from './Stadium';
import { TeamsJoined } from './TeamsJoined';

const { btsWinUpto, btsGoToStepTwo } = TestIds.Contests;
/**
 * Shared by the captions over the fee and the button, so that they look alike.
 */
const caption = { size: 10, color: colors.textGrayDarker4 } as const;

/** The first step of the tile: what a contest for a score is about. */
export const ScoreIntro = ({ contest, onNext }: { contest: ContestRecord; onNext: () => void }) => (
  <>
    <View style={styles.band}>
      <Stadium />
      <CardText id={btsWinUpto(contest.contestId)} weight="bold" size={16} color={colors.textWhite}>
        {'WIN UPTO '}
        <CardText weight="bold" size={28} color={colors.textOrangeLighter1}>
          {`${highestReward(contest.mileStoneDetails ?? [])}x`}
        </CardText>
      </CardText>
    </View>
    <ScoreBadge isRaised>
      <CardText size={12} color={colors.textGrayDarker7}>
        By beating the target score
      </CardText>
    </ScoreBadge>
    <View style={styles.row}>
      <TeamsJoined contest={contest} />
      <View style={styles.fee}>
        <CardText {...caption}>Entry fee</CardText>
        <EntryFeeLabel contest={contest} look={{ size: 11, weight: 'bold', ticketHeight: 12 }} />
      </View>
      <View style={styles.next}>
        <CardText {...caption}>Select reward</CardText>
        <CtaButton
          type="blueBtn"
          text="Next"
          testID={btsGoToStepTwo(contest.contestId)}
          onPress={onNext}
          style={styles.button}
        />
      </View>
    </View>
  </>
);

/**
 * The band cuts its content off at the edges, which gives the picture its round upper corners. The
 * raised badge therefore has to stay outside the band and after it, or the part that overlaps
 * would be clipped or covered. The upper padding of 14 moves the centred text down by 7.
 */
const styles = StyleSheet.create({
  band: {
    height: 76.2,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    paddingTop: 14,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 10,
    paddingVertical: 8,
  },
  fee: { alignItems: 'center', gap: 3 },
  next: { alignItems: 'center', gap: 4 },
  button: { width: 58, height: 24 },
});
