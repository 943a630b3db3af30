/*
 * Shows a bubble at the given anchor. An effect waits for the moment through whenBubbleMayCome,
 * then shows the introduction if its count asks for it, or else the details that the store holds.
 * One run shows one bubble at most, as the introduction returns before the details are looked at.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { showTooltip } from '@/core/actions/headerTooltipActions';
import { Screen } from '@/core/constants/Screen';
import { HmsManager } from '@/core/featureData/HmsManager';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import { ModalPriority } from '@/core/store/modalTypes';
import type { Anchor, TooltipPayload } from '@/core/store/slices/headerTooltip';
import { HEADER_CALM, whenBubbleMayCome } from '@/ui/toast/bubbles';
import { ChallengerResetHelpers } from './challengerUseCases';

const WHITE = '#ffffff';
const GROUND = '#4091f0';

const bubble = (title: string, subText: string, leftImage?: string): TooltipPayload['tooltip'] => ({
  title: { text: title, color: WHITE },
  subText: { text: subText, color: WHITE },
  leftImage,
  bgColor: GROUND,
});

/** Here a bubble would be in the way: of whoever is choosing a team, and over carrom's tabs. */
const QUIET_SCREENS: readonly string[] = [Screen.MY_TEAM, Screen.CARROM_LOBBY];

/**
 * Introduces the challenges once, and later tells of each new one. The icon stands in many headers at once: only
 * the one on the screen in front speaks.
 */
export function useChallengeTooltip(anchor: Anchor | null) {
  const { dispatch, getState } = useAppStore();
  const isInFront = useIsFocused();
  const isQuiet = useAppSelector(({ root }) => QUIET_SCREENS.includes(root.nav.currentRoute));
  const details = useAppSelector(({ challenger }) => challenger.MilestoneAssociationTooltip);
  // The effect doesn't read this, but has to run again once the feature data is there. As a
  // boolean it stays the same when the count below is written.
  const hasFeatureData = useAppSelector(({ allHMSData }) => !!allHMSData.featureData);

  useEffect(() => {
    if (!anchor || !isInFront || isQuiet) return;
    const show = (tooltip: TooltipPayload['tooltip'], onHideCallback?: () => void) =>
      dispatch(
        showTooltip({
          module: 'challenger',
          priority: ModalPriority.MEDIUM,
          iconRef: anchor,
          visible: true,
          tooltip,
          onHideCallback,
        }),
      );
    // The returned value serves as the effect's cleanup, so it is called when the focus or the
    // anchor changes.
    return whenBubbleMayCome(() => {
      // Read when the moment has come and not when the effect ran, so the count is the current
      // one. A count of 0 shows the introduction and writes 1; an unknown count skips it.
      const count = getState().allHMSData.featureData?.challenger?.FTTooltipCount?.count;
      if (count !== undefined && count < 1) {
        show(bubble('Introducing Challenges!', 'Complete milestones and earn amazing \nrewards.'));
        HmsManager.setHMSFeatureData('challenger', 'FTTooltipCount', count + 1);
        return;
      }
      const { header, desc, icon } = details;
      if (!header) return;
      // The reset is left to the hide callback, since `details` is a dependency and a change of it
      // would run the effect again while the bubble is up.
      show(bubble(header, desc ?? '', icon), () => ChallengerResetHelpers.resetToolTipDetails(dispatch));
    }, HEADER_CALM);
  }, [anchor, isInFront, isQuiet, details, hasFeatureData, dispatch, getState]);
}
