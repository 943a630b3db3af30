import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { showTooltip } from '@/core/actions/headerTooltipActions';
import { HmsManager } from '@/core/featureData/HmsManager';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import { ModalPriority } from '@/core/store/modalTypes';
import type { Anchor, TooltipPayload } from '@/core/store/slices/headerTooltip';
import { whenClear } from '@/ui/toast/whenClear';
import { ChallengerResetHelpers } from './challengerUseCases';

const WHITE = '#ffffff';
const GROUND = '#4091f0';
/** After a join comes first what it says, and then an offer. */
const CALM = 800;

const bubble = (title: string, subText: string, leftImage?: string): TooltipPayload['tooltip'] => ({
  title: { text: title, color: WHITE },
  subText: { text: subText, color: WHITE },
  leftImage,
  bgColor: GROUND,
});

/**
 * Introduces the challenges once, and later tells of each new one. The icon stands in many headers at once: only
 * the one on the screen in front speaks.
 */
export function useChallengeTooltip(anchor: Anchor | null) {
  const { dispatch, getState } = useAppStore();
  const isInFront = useIsFocused();
  const details = useAppSelector(({ challenger }) => challenger.MilestoneAssociationTooltip);
  const hasFeatureData = useAppSelector(({ allHMSData }) => !!allHMSData.featureData);

  useEffect(() => {
    if (!anchor || !isInFront) return;
    const show = (tooltip: TooltipPayload['tooltip'], onHideCallback?: () => void) => {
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
      // A more urgent one may be up.
      return getState().headerTooltip.tooltipPayload.tooltip === tooltip;
    };
    return whenClear(() => {
      const count = getState().allHMSData.featureData?.challenger?.FTTooltipCount?.count;
      if (count !== undefined && count < 1) {
        const isShown = show(
          bubble('Introducing Challenges!', 'Complete milestones and earn amazing \nrewards.'),
        );
        if (isShown) HmsManager.setHMSFeatureData('challenger', 'FTTooltipCount', count + 1);
        return;
      }
      const { header, desc, icon } = details;
      if (!header) return;
      show(bubble(header, desc ?? '', icon), () => ChallengerResetHelpers.resetToolTipDetails(dispatch));
    }, CALM);
  }, [anchor, isInFront, details, hasFeatureData, dispatch, getState]);
}
