/*
 * Draws the small join button of a marquee row, with a badge for the teams already in. Label,
 * count and whether a press does anything come from `joinButtonState`; the button itself keeps no
 * state.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { ContestRecord } from '@/core/records/contests';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { joinButtonState } from '../../Contests/contestFacts';

/** Dark once the user has as many teams in as the contest takes. */
export function MarqueeJoinButton({ contest, onJoin }: { contest: ContestRecord; onJoin: () => void }) {
  const { label, joinedTeams, action } = joinButtonState(contest, true);
  // Without an action the button is marked as disabled but not given `disabled`: it still takes
  // the touch and drops it, so the press doesn't fall through to the row and open the contest
  // page. The badge is left out when the count is 0 or missing.
  return (
    <TouchableOpacity
      {...setTestIdPlatform('join-cta', label)}
      role="button"
      aria-disabled={!action}
      activeOpacity={action ? 0.7 : 1}
      hitSlop={8}
      onPress={() => action && onJoin()}
      style={[styles.button, !action && styles.closed]}
    >
      <CardText weight="bold" size={13} color={colors.textWhite}>
        {label}
      </CardText>
      {joinedTeams ? (
        <View style={styles.badge}>
          <CardText id="joined-teams-count" weight="bold" size={9} color={colors.textWhite}>
            {joinedTeams}
          </CardText>
        </View>
      ) : null}
    </TouchableOpacity>
  );
}

/**
 * `closed` is listed after `button` in the style array, so its colour replaces the green.
 */
const styles = StyleSheet.create({
  button: {
    width: 68,
    height: 27,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: colors.bgGreenDaker1,
  },
  closed: { backgroundColor: '#154509' },
  badge: {
    position: 'absolute',
    top: -7,
    right: -6,
    minWidth: 15,
    height: 15,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: colors.bgjoinCTABadge,
  },
});
