/*
 * Lets the user pick a reward and join with it: slider and target score above, then teams,
 * winnings, fee and join button in a row. The selected index picks one milestone, and target,
 * winnings and join all take it from there, so they speak of the same reward. A choice travels up
 * through onSelect and returns as a new selected. Without a milestone the slider, target, winnings
 * and join button are left out, while teams and fee remain.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { ContestRecord } from '@/core/records/contests';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { EntryFeeLabel } from '../../entry/EntryFeeLabel';
import { JoinContestButton } from '../../entry/JoinContestButton';
import { CornerBadge } from '../CornerBadge';
import { BTSWinningInfo } from './BTSWinningInfo';
import { RewardSlider } from './RewardSlider';
import { TargetScore } from './TargetScore';
import { TeamsJoined } from './TeamsJoined';
import { useScoreTouches } from './useScoreTouches';

const ids = TestIds.Contests;

/**
 * The icon and text are small, so hitSlop widens the area that answers by 10 on each side.
 */
const BackToIntro = ({ contestId, onPress }: { contestId: number; onPress: () => void }) => (
  <TouchableOpacity
    {...setTestIdPlatform(ids.btsGoToStepOne(contestId), 'Back')}
    role="button"
    hitSlop={10}
    onPress={onPress}
    style={styles.back}
  >
    <Icon name="arrow-back" size={13} color={colors.textBlue} />
    <CardText weight="medium" size={11} color={colors.textBlue}>
      Back
    </CardText>
  </TouchableOpacity>
);

type RewardStepProps = {
  contest: ContestRecord;
  isOnPage: boolean;
  selected: number;
  onSelect: (index: number) => void;
  /**
   * Left out when there is no introduction to return to; the back button is then not drawn.
   */
  onBack?: () => void;
  children?: ReactNode;
};

/**
 * The keys are the ways of choosing that RewardSlider passes as its second argument. A new way
 * there needs an entry here.
 */
const slidden = {
  minus: 'CLICK_ON_BTS_MINUS',
  plus: 'CLICK_ON_BTS_PLUS',
  milestone: 'CLICK_ON_BTS_SLIDER_MILESTONES',
} as const;

/** The user sets the mark: the higher it is, the more it brings. Without rewards there is nothing to join for. */
export function RewardStep({ contest, isOnPage, selected, onSelect, onBack, children }: RewardStepProps) {
  const { report, openPrizes, join } = useScoreTouches(contest, isOnPage);
  const { contestId, mileStoneDetails: milestones = [] } = contest;
  // Undefined for an empty list or an index past its end. The branches below test for it before
  // they read a score or offer the join.
  const milestone = milestones[selected];
  return (
    <>
      <View style={styles.top}>
        {onBack ? <BackToIntro contestId={contestId} onPress={onBack} /> : null}
        <View style={styles.badge}>
          <CornerBadge contest={contest} isOnPage={isOnPage} />
        </View>
      </View>
      {milestone ? (
        <>
          <CardText
            id={`choose-reward-label-${contestId}`}
            size={10}
            color={colors.textGrayDarker1}
            style={styles.title}
          >
            CHOOSE YOUR REWARD
          </CardText>
          <RewardSlider
            contestId={contestId}
            milestones={milestones}
            selected={selected}
            onSelect={(index, by) => {
              // The milestone of this render is still the former one, as the new index arrives
              // with the next render. The report therefore looks the reward up by the index it was
              // just given.
              onSelect(index);
              report(slidden[by], milestones[index]);
            }}
          />
          <View style={styles.target}>
            <TargetScore id={ids.btsSliderTargetValue(contestId)} score={milestone.score} />
          </View>
        </>
      ) : null}
      <View style={styles.row}>
        <TeamsJoined contest={contest} />
        {milestone ? (
          <BTSWinningInfo
            contest={contest}
            multiplier={milestone.multiplier}
            prizeValue={milestone.prizeValue}
            onPress={openPrizes}
          />
        ) : null}
        <View style={styles.entry}>
          <EntryFeeLabel
            contest={contest}
            look={{ size: 14, color: colors.textGrayDarker4, ticketHeight: 12 }}
          />
          {milestone ? (
            <JoinContestButton contest={contest} onJoin={(label) => join(label, milestone)} />
          ) : null}
        </View>
      </View>
      {children}
    </>
  );
}

/**
 * The least height keeps the top row in place when it has no back button, and the automatic margin
 * holds the badge at the right with or without one.
 */
const styles = StyleSheet.create({
  top: { minHeight: 28, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 10 },
  back: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  badge: { marginLeft: 'auto' },
  title: { textAlign: 'center' },
  target: { marginTop: 14 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    padding: 10,
  },
  entry: { alignItems: 'flex-end', gap: 5 },
});
