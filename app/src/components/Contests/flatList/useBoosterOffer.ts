import { useEffect } from 'react';
import { showModalWithQueue } from '@/core/actions/modalQueueActions';
import { clearOutPDOData } from '@/core/actions/productDrivenOverlayActions';
import { SplitTest } from '@/core/featureData/SplitTest';
import { useAppStore } from '@/core/store/hooks';
import { ModalPriority, ModalTypes } from '@/core/store/modalTypes';

/** After a join that lacked coins for its booster, the next visit tells how many more it takes. */
export function useBoosterOffer() {
  const { dispatch, getState } = useAppStore();
  useEffect(() => {
    const modalData = getState().productDrivenOverlayData.productDrivenOverlay;
    if (!modalData || !SplitTest.showPerksOrCoinsInfo()) return;
    dispatch(
      showModalWithQueue({
        modalType: ModalTypes.ProductDrivenOverlay,
        priority: ModalPriority.HIGH,
        viewProps: { modalData },
        onClose: () => dispatch(clearOutPDOData()),
      }),
    );
  }, []);
}
