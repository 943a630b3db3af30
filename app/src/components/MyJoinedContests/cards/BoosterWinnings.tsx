/*
 * Shows what boosters have added to a contest's prizes in a band with confetti. The sum over the
 * user's teams is compared with the contest's own threshold, which picks one of two looks: a
 * congratulation with the sum on a ribbon, or one line with the sum inside it. Either way the sum
 * appears once.
 */
import { StyleSheet, View } from 'react-native';
import { getHighestRewardingBooster, getTotalBoosterWinning } from '@/core/helpers/Loyalty';
import { feeCut } from '@/core/helpers/money';
import type { ContestRecord } from '@/core/records/contests';
import { Picture } from '@/ui/common/Picture';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { Confetti } from '../../Commons/Confetti';
import { useContestPlace } from '../../Contests/contestPlace';

const ids = TestIds.JoinedContests;

/** What boosters have added to the prizes; the contest says from which sum on that is a feast. */
export function BoosterWinnings({ contest }: { contest: ContestRecord }) {
  const { matchId } = useContestPlace();
  const { userJoinedTeams, perks, displayAttributes } = contest;
  const sum = getTotalBoosterWinning(userJoinedTeams);
  // Without a positive sum there is nothing to celebrate, so the whole band is left out, confetti
  // included.
  if (sum <= 0) return null;
  // This can come back empty, in which case the caption stands without a picture.
  const booster = getHighestRewardingBooster(perks, userJoinedTeams);
  const threshold = displayAttributes.perkWinThreshold;
  // The comparison is strict: with a threshold of 500, a sum of 500 still gets the plain line and
  // 501 gets the ribbon. Testing for undefined keeps a threshold of 0 in force, so that any
  // positive sum is a feast there, while a contest without a threshold has none.
  const isFeast = threshold !== undefined && sum > threshold;
  return (
    <View style={styles.area}>
      <Confetti />
      <View style={styles.texts}>
        <CardText
          id={ids.congratulationsTextHdr(matchId)}
          weight="bold"
          size={isFeast ? 15 : 13}
          color={colors.textGrayDarker7}
        >
          {isFeast ? 'Congratulation' : `Awesome! You won ${feeCut(sum)}`}
        </CardText>
        <View style={styles.booster}>
          {booster ? <Picture uri={booster.imgUrl} contentFit="contain" style={styles.icon} /> : null}
          <CardText id={ids.congratulationsTextSubHdr(matchId)} size={11} color={colors.textGrayDarker4}>
            Multiplier winnings
          </CardText>
        </View>
      </View>
      {isFeast ? (
        <View style={styles.ribbon}>
          <CardText
            id={ids.boosterEarning(matchId)}
            weight="bold"
            size={14}
            color={colors.textWhite}
            lines={1}
          >
            {feeCut(sum)}
          </CardText>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  area: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 14,
    marginTop: 10,
    padding: 8,
    overflow: 'hidden',
    borderRadius: 6,
    backgroundColor: colors.bgYellowLigher6,
  },
  texts: { alignItems: 'center', gap: 5 },
  booster: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  icon: { width: 20, height: 20 },
  ribbon: {
    width: 80,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: colors.bgRed,
  },
});
