/*
 * Shows a confetti banner about doubled winnings whose content depends on the state of the match.
 * While it is live, the banner carries the picture and line from the match's assets; in any other
 * state doubledWinnings works out from the match and the user's teams what to announce, and no
 * result means no banner.
 */
import { StyleSheet, View } from 'react-native';
import { Confetti } from '@/components/Commons/Confetti';
import { doubledWinnings, resultText } from '@/components/MyJoinedContests/matchOutcome';
import { Match } from '@/core/constants/Match';
import type { ContestRecord } from '@/core/records/contests';
import { Picture } from '@/ui/common/Picture';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { windowSize } from '@/ui/theme/windowSize';
import type { MatchOfContests } from '../../contestPlace';

type DYWCongratulationProps = { contest: ContestRecord; match: MatchOfContests };

/** What the match's result can double while it runs, and what it has made of the user's prize. */
export function DYWCongratulation({ contest, match }: DYWCongratulationProps) {
  if (match.matchStatus === Match.MATCH_STATUS.LIVE) {
    // Any step of the path may be missing; the empty object then leaves both values undefined, so
    // the picture is left out and the text line stays empty.
    const { cSImg, cSSubTxt } = match.addInfo?.dYWProps?.assets ?? {};
    return (
      <View style={styles.banner}>
        <Confetti />
        {cSImg ? <Picture uri={cSImg} contentFit="contain" style={styles.offer} /> : null}
        <CardText size={12} color={colors.textGrayDarker7} lines={1}>
          {cSSubTxt}
        </CardText>
      </View>
    );
  }
  // isMultiplied decides two things: whether the result line stands on top, and how the amount
  // ends. An amount "₹100" that was not multiplied reads "₹100!", a multiplied one stays "₹100".
  const won = doubledWinnings(match, contest.userJoinedTeams);
  if (!won) return null;
  return (
    <View style={styles.banner}>
      <Confetti />
      {won.isMultiplied ? (
        <CardText
          id="congratulations-you-won"
          weight="medium"
          size={12}
          color={colors.textGrayDarker8}
          style={styles.centred}
        >
          {resultText(match)}
        </CardText>
      ) : null}
      <CardText
        id="congratulations-banner-title"
        weight="medium"
        size={14}
        color={colors.textGrayDarker8}
        style={styles.centred}
      >
        {won.text}
        <CardText id="congratulations-banner-amount" color={colors.deepCarrotOrange}>
          {won.isMultiplied ? won.amount : `${won.amount}!`}
        </CardText>
      </CardText>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    padding: 14,
    backgroundColor: colors.bgBlueLighter4,
  },
  offer: { width: windowSize.width * 0.4083, height: windowSize.height * 0.0208 },
  centred: { textAlign: 'center' },
});
