/*
 * Shows what boosters have won on the user's joined teams in a contest. The total decides the
 * form: nothing at zero or below, the amount in the headline up to the contest's threshold, and
 * beyond it a bare congratulation with the amount on a red ribbon at the side. The match id serves
 * the test ids alone.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { getHighestRewardingBooster, getTotalBoosterWinning } from '@/core/helpers/Loyalty';
import { feeCut } from '@/core/helpers/money';
import type { ContestRecord } from '@/core/records/contests';
import { fill } from '@/ui/common/fill';
import { Picture } from '@/ui/common/Picture';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { Confetti } from '../../Commons/Confetti';
import { useContestPlace } from '../../Contests/contestPlace';

/** What the boosters of the user's teams have brought; much of it stands on a ribbon. */
export function BoosterBanner({ contest }: { contest: ContestRecord }) {
  const { matchId } = useContestPlace();
  const { userJoinedTeams, perks, displayAttributes } = contest;
  const total = getTotalBoosterWinning(userJoinedTeams);
  // The hook has to stay above this return, since React needs the same hooks on each render, also
  // on those that show no banner.
  if (total <= 0) return null;
  // Without a threshold the limit is infinite, so the amount stays in the headline. The comparison
  // is strict: with a threshold of 500, a total of 500 is still in the headline and 501 goes on
  // the ribbon.
  const isMuch = total > (displayAttributes.perkWinThreshold ?? Number.POSITIVE_INFINITY);
  // There may be none to show; the line below then has its text without a picture.
  const booster = getHighestRewardingBooster(perks, userJoinedTeams);
  // This is for the eye. The test ids carry the plain total instead, so they don't depend on how
  // the amount is formatted.
  const amount = feeCut(total);
  return (
    <View style={styles.banner}>
      <Confetti />
      <View style={styles.texts}>
        <CardText
          {...setTestIdPlatform(
            `congrats-msg-${matchId}`,
            isMuch ? 'Congratulation' : `Awesome! You won ₹ ${total}`,
          )}
          size={15}
          weight="bold"
          color={colors.textGrayDarker8}
        >
          {isMuch ? 'Congratulation' : `Awesome! You won ${amount}`}
        </CardText>
        <View style={styles.line}>
          {booster ? <Picture uri={booster.imgUrl} style={styles.booster} /> : null}
          <CardText id={`congrats-msg-sub-hdr-${matchId}`} size={12} color={colors.textGrayDarker4}>
            Multiplier winnings
          </CardText>
        </View>
      </View>
      {isMuch ? (
        <View style={styles.ribbon}>
          <Svg style={fill} viewBox="0 0 110 34" preserveAspectRatio="none">
            <Path d="M0 0h110v34H0l10-17Z" fill={colors.bgRed} />
          </Svg>
          <CardText
            {...setTestIdPlatform(`booster-earning-${matchId}`, String(total))}
            size={16}
            weight="bold"
            color={colors.textWhite}
          >
            {amount}
          </CardText>
        </View>
      ) : null}
    </View>
  );
}

/**
 * The ribbon's least size, 110 by 34, is that of its drawing, which is stretched when a long
 * amount needs more width. Its left edge goes in to 10 at half the height, and the padding of 12
 * keeps the amount clear of that notch at the least width.
 */
const styles = StyleSheet.create({
  banner: { minHeight: 62, flexDirection: 'row', alignItems: 'center', paddingLeft: 14 },
  texts: { flex: 1, gap: 4, paddingVertical: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  booster: { width: 22, height: 22 },
  ribbon: { minWidth: 110, height: 34, alignItems: 'center', justifyContent: 'center', paddingLeft: 12 },
});
