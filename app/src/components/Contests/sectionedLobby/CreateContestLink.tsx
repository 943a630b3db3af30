/*
 * Draws the link to the private contest screen and, while the hint hook says so, a bubble under
 * it. A press records the event and navigates, both with the match id; it doesn't touch the hint,
 * whose showing is the hook's matter alone.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Screen } from '@/core/constants/Screen';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { usePrivateContestHint } from '../privateContest/usePrivateContestHint';

/** Leads to contests of one's own; the first few times a bubble says so. */
export function CreateContestLink({ matchId }: { matchId: number }) {
  const isHintShown = usePrivateContestHint('launchButton');
  return (
    <View style={styles.place}>
      <TouchableOpacity
        {...setTestIdPlatform(TestIds.ContestsV2.createContestClick(matchId), 'Create Contest')}
        role="button"
        hitSlop={8}
        onPress={() => {
          // Queued before navigating, so the event is recorded whatever the next screen does.
          Taxonomy.queue(TaxonomyEvents.CONTESTS.T_CREATE_PRIVATE_CONTEST_CTA, { matchId });
          NavigationService.navigate(Screen.PRIVATE_CONTEST, { matchId });
        }}
        style={styles.link}
      >
        <CardText weight="medium" size={12} color={colors.textBlue} style={styles.text}>
          Create Contest
        </CardText>
        <Icon name="chevron-forward" size={13} color={colors.textBlue} />
      </TouchableOpacity>
      {isHintShown ? (
        <View style={styles.bubble}>
          <CardText size={11} color={colors.textWhite} lines={1}>
            Try the new private contest
          </CardText>
        </View>
      ) : null}
    </View>
  );
}

/**
 * The bubble is absolute, so its coming and going doesn't change the height of the bar. A link at
 * its least height of 30 leaves a gap of 2 above the bubble's top at 32. With pointerEvents at
 * none, presses go through it to the cards that it covers.
 */
const styles = StyleSheet.create({
  // In a column a phone makes the bubble no wider than the link.
  place: { flexShrink: 1, flexDirection: 'row' },
  link: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', minHeight: 30 },
  // Narrow phones need two lines for it.
  text: { flexShrink: 1, textAlign: 'right' },
  bubble: {
    position: 'absolute',
    right: 0,
    top: 32,
    zIndex: 5,
    paddingHorizontal: 10,
    paddingVertical: 7,
    borderRadius: 4,
    backgroundColor: colors.bgGraydarker3,
    pointerEvents: 'none',
  },
});
