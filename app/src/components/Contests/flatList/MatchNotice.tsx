/*
 * Picks at most one dark strip for the match it is given. A rule text comes first, the toss text
 * second, and with neither the component renders nothing. A match that has both therefore shows
 * only its rule.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { disclaimerRulesText } from '@/core/helpers/common/disclaimerRulesText';
import { getTossInfo } from '@/core/helpers/MatchCenter';
import { useAppSelector } from '@/core/store/hooks';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import type { MatchOfContests } from '../contestPlace';

/** What a user must know before playing this match: a rule of its own, or that the line-ups are out. */
export function MatchNotice({ match }: { match: MatchOfContests }) {
  // This text comes from the stored contest list, while the other inputs come from the match
  // passed in.
  const rulesDisclaimer = useAppSelector(({ contests }) => contests.list.rulesDisclaimer);
  const { sportsType, displayPlayerSelection, tossResultText } = match;
  // Without a sport the helper isn't called, and the falsy sport itself becomes the value, which
  // the check below takes as no rule.
  const disclaimer =
    sportsType &&
    disclaimerRulesText({ sportsType, displayPlayerSelection }, null, null, { rulesDisclaimer });
  if (disclaimer) {
    return (
      <View style={styles.strip}>
        <Svg width={15} height={15} viewBox="0 0 15 15">
          <Circle cx={7.5} cy={7.5} r={6.7} fill="none" stroke={colors.bgWhite} strokeWidth={1.3} />
          <Path d="M7.5 6.6v4.6M7.5 3.9v1.3" stroke={colors.bgWhite} strokeWidth={1.5} />
        </Svg>
        <CardText id="contest-screen-disclaimer-msg" size={10} color={colors.textWhite} style={styles.rule}>
          {disclaimer}
        </CardText>
      </View>
    );
  }
  // The toss text depends on this flag, not on whether a toss result exists, so the result goes to
  // the helper even when it is empty.
  if (!displayPlayerSelection) return null;
  return (
    <View style={styles.strip}>
      <CardText id="toss-info" size={11.5} color={colors.textWhite} style={styles.toss}>
        {getTossInfo(tossResultText)}
      </CardText>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    minHeight: 26,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 5,
    backgroundColor: colors.bgGraydarker3,
  },
  rule: { flex: 1, lineHeight: 14 },
  toss: { flex: 1, textAlign: 'center' },
});
