/*
 * Waits until the lobby screen is in front with an anchor and lobby data, then writes one property
 * through HmsManager and raises a flag in the store. With a tooltip to show, both steps wait for
 * its turn among the bubbles; otherwise they happen at once.
 */
import { useEffect } from 'react';
import { showTooltip } from '@/core/actions/headerTooltipActions';
import { isQuizTooltipHmsRecord } from '@/core/actions/rootActions';
import { Screen } from '@/core/constants/Screen';
import { HmsManager } from '@/core/featureData/HmsManager';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import { ModalPriority } from '@/core/store/modalTypes';
import type { Anchor } from '@/core/store/slices/headerTooltip';
import { HEADER_CALM, whenBubbleMayCome } from '@/ui/toast/bubbles';
import { getQuizTooltipNUJParams } from './getQuizTooltipNUJParams';

/** Counts each login that reaches the lobby, and once points the user to the quiz. */
export function useQuizzerTooltip(anchor: Anchor | null) {
  const store = useAppStore();
  const lobby = useAppSelector(({ allHMSData }) => allHMSData.featureData?.lobby);
  const isInLobby = useAppSelector(({ root }) => root.nav.currentRoute === Screen.MATCH_CENTER);
  const isCounted = useAppSelector(({ root }) => root.quizeHmsRecorded);

  useEffect(() => {
    if (!anchor || !isInLobby || isCounted || !lobby || !Object.keys(lobby).length) return;
    const { isVisible, propertyName, propertyValue } = getQuizTooltipNUJParams(lobby);
    if (!propertyValue) return;
    const count = () => {
      HmsManager.setHMSFeatureData('lobby', propertyName, propertyValue);
      store.dispatch(isQuizTooltipHmsRecord(true));
    };
    // Read at this moment and not through a selector, so a later change of the configuration
    // doesn't run the effect again.
    const tooltip = store.getState().root.configData.zkData?.appConfigs?.quizzer?.tooltip;
    if (!isVisible || !tooltip) return count();
    return whenBubbleMayCome(() => {
      const payload = {
        module: 'quizzer',
        priority: ModalPriority.HIGH,
        iconRef: anchor,
        visible: true,
        tooltip,
      };
      store.dispatch(showTooltip(payload));
      // Counted in the same callback that shows the tooltip: a login whose turn never comes isn't
      // counted.
      count();
    }, HEADER_CALM);
  }, [anchor, isInLobby, isCounted, lobby, store]);
}
