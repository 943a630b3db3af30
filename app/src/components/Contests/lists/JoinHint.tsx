/*
 * Draws a speech bubble, with its arrow on top, that tells about inviting friends and joining with
 * more teams. usePrivateContestHint decides whether it shows; the component keeps no state of its
 * own.
 */
import { StyleSheet, View } from 'react-native';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { usePrivateContestHint } from '../privateContest/usePrivateContestHint';

/**
 * Also handed over with the test id, so the label and the visible text stay the same. The break is
 * fixed: the bubble has room for two lines.
 */
const TEXT = 'You can invite more friends or\nJoin with more teams in this Private contest';

/** Below the first private contest of a list, for users who have not seen it yet. */
export function JoinHint() {
  if (!usePrivateContestHint('inviteButton')) return null;
  return (
    <View {...setTestIdPlatform('join-contest-button-tooltip', TEXT)} style={styles.place}>
      <View style={styles.arrow} />
      <View style={styles.bubble}>
        <CardText weight="medium" size={12} color={colors.textWhite} style={styles.text}>
          {TEXT}
        </CardText>
      </View>
    </View>
  );
}

/**
 * A box without size, with two clear side borders and a coloured bottom one, appears as a triangle
 * pointing up, 14 wide and 7 high.
 */
const ARROW = 7;

/**
 * Two lines of 17 take 34 of the bubble's fixed height of 52; a longer text would not make it
 * grow.
 */
const styles = StyleSheet.create({
  place: { alignItems: 'flex-end', marginTop: 4 },
  arrow: {
    width: 0,
    height: 0,
    marginRight: 36,
    borderLeftWidth: ARROW,
    borderRightWidth: ARROW,
    borderBottomWidth: ARROW,
    borderLeftColor: colors.transparent,
    borderRightColor: colors.transparent,
    borderBottomColor: colors.backgroungGreyDarker1,
  },
  bubble: {
    height: 52,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 4,
    backgroundColor: colors.backgroungGreyDarker1,
  },
  text: { lineHeight: 17, textAlign: 'right' },
});
