/*
 * Shows the button that leads to the private contest screen, with a "NEW" mark and a hint bubble
 * when they are due. Whether there is a button at all is settled on the first render. The mark
 * depends on a counter in the store plus a local flag, and the hint on a hook of its own. A press
 * logs its events, uses up the mark and then navigates.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Screen } from '@/core/constants/Screen';
import { HmsManager } from '@/core/featureData/HmsManager';
import { useAppSelector } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { hasPrivateContests } from './useOpensPrivateContest';
import { usePrivateContestHint } from './usePrivateContestHint';

const { PRIVATE_CONTEST } = TaxonomyEvents;
const HINT = 'Try the new private contest';

/** The "new" mark goes with the first press. */
function useNewMark() {
  // Due while the counter is below its maximum: 2 of 3 still shows the mark, 3 of 3 does not.
  // Without feature data there is no counter and no mark.
  const isDue = useAppSelector(({ allHMSData }) => {
    const counter = allHMSData.featureData?.privateContests?.newTag;
    return !!counter && counter.count < counter.maxcount;
  });
  // Hides the mark at once, without waiting for the counter in the store to change.
  const [isSeen, setSeen] = useState(false);
  const isNew = isDue && !isSeen;
  const see = () => {
    // Keeps later presses, and presses without a mark, from writing the counter again.
    if (!isNew) return;
    setSeen(true);
    HmsManager.setHMSFeatureData('privateContests', 'newTag', 1);
  };
  return { isNew, see };
}

/** Beside the tags: the way to contests among friends. The store flavour has none, but counts its hint as seen. */
export function PrivateContestEntry({ matchId }: { matchId: number }) {
  // The function itself is handed to `useState`, which calls it on the first render only; the
  // answer then holds for as long as the entry is mounted.
  const [isOpen] = useState(hasPrivateContests);
  // Called even where the entry stays hidden, because hooks must run in the same order on every
  // render; for the same reason the early return stands below all of them. `undefined` leaves the
  // second argument at the hook's own default.
  const isHintShown = usePrivateContestHint('launchButton', isOpen ? undefined : 0);
  const { isNew, see } = useNewMark();
  if (!isOpen) return null;

  const press = () => {
    Taxonomy.queue(PRIVATE_CONTEST.T_PRIVATE_CONTEST_INITIATOR);
    Taxonomy.queue(PRIVATE_CONTEST.T_CLICK_ON_PRIVATE_CONTEST_LAUNCH_CTA, { matchId });
    see();
    NavigationService.navigate(Screen.PRIVATE_CONTEST, { matchId });
  };
  return (
    <View style={styles.place}>
      <TouchableOpacity
        {...setTestIdPlatform(TestIds.Contests.privateContestTag(), 'Private Contest')}
        role="button"
        onPress={press}
      >
        <LinearGradient colors={GROUND} start={LEFT} end={RIGHT} style={styles.entry}>
          <CardText weight="bold" size={11} color={colors.textBlue} style={styles.text}>
            {'Private\nContest'}
          </CardText>
          <Icon name="chevron-forward" size={12} color={colors.textBlue} />
        </LinearGradient>
        {isNew ? (
          <View {...setTestIdPlatform('private-contest-new-tag')} style={styles.mark}>
            <CardText weight="bold" size={8} color={colors.textWhite}>
              NEW
            </CardText>
          </View>
        ) : null}
      </TouchableOpacity>
      {isHintShown ? (
        <View {...setTestIdPlatform('private-contest-tooltip', HINT)} style={styles.hint}>
          <View style={styles.bubble}>
            <CardText weight="bold" size={11} color={colors.textWhite} lines={1}>
              {HINT}
            </CardText>
          </View>
          <View style={styles.arrow} />
        </View>
      ) : null}
    </View>
  );
}

/**
 * These constants stand below the component that uses them, which works because they are read only
 * when it renders, after the module has loaded.
 */
const GROUND = ['#ffffff', colors.bgBlueLighter1] as const;
const LEFT = { x: 0, y: 0.5 };
const RIGHT = { x: 1, y: 0.5 };
/**
 * Shared by the entry and its hint: the hint's right edge lies at 70 + 4 = 74, which leaves a gap
 * of 4 to the left of the button. Change the width here and both follow.
 */
const WIDTH = 70;
/**
 * The arrow is a box without size whose borders draw a triangle: 6 above and 6 below make it 12
 * high, and the coloured left border makes it 6 wide, pointing right at the entry.
 */
const ARROW = 6;

const styles = StyleSheet.create({
  // In a column a phone makes the hint no wider than the entry.
  place: { flexDirection: 'row' },
  entry: {
    width: WIDTH,
    height: 38,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 3,
    borderTopLeftRadius: 8,
    borderBottomLeftRadius: 8,
  },
  text: { lineHeight: 14 },
  mark: {
    position: 'absolute',
    top: -10,
    left: -4,
    paddingHorizontal: 4,
    paddingVertical: 1,
    borderRadius: 3,
    backgroundColor: colors.bgRed,
  },
  hint: {
    position: 'absolute',
    right: WIDTH + 4,
    top: 0,
    height: 38,
    flexDirection: 'row',
    alignItems: 'center',
    pointerEvents: 'none',
  },
  bubble: {
    paddingHorizontal: 10,
    paddingVertical: 8,
    borderRadius: 4,
    backgroundColor: colors.backgroungGreyDarker1,
  },
  arrow: {
    width: 0,
    height: 0,
    borderTopWidth: ARROW,
    borderBottomWidth: ARROW,
    borderLeftWidth: ARROW,
    borderTopColor: colors.transparent,
    borderBottomColor: colors.transparent,
    borderLeftColor: colors.backgroungGreyDarker1,
  },
});
