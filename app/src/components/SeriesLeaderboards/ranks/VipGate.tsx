/*
 * Shows the VIP notice above a leaderboard to users for whom the experiment is on and who aren't
 * members, and nothing to others. A tap on its link queues an analytics event and then puts a
 * modal with the details into the modal queue. Membership and amounts both come from vipData,
 * worked out from the store's vipInfo.
 */
import { showModalWithQueue } from '@/core/actions/modalQueueActions';
import { Msg } from '@/core/constants/Msg';
import { isVipExclusiveExp } from '@/core/helpers/ExperimentHelpers';
import { vipData } from '@/core/helpers/UserDataHelpers';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { ModalPriority, ModalTypes } from '@/core/store/modalTypes';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { LBVipGatePanel } from './LBVipGatePanel';

/** Tells who isn't in the club that the leaderboard counts its members only. */
export function VipGate({ lbId, initPoint }: { lbId: number; initPoint: string | undefined }) {
  const dispatch = useAppDispatch();
  const isAsked = useAppSelector(isVipExclusiveExp);
  const vipInfo = useAppSelector(({ vip }) => vip.vipInfo);
  const benifitImgUrl = useAppSelector(
    ({ root }) => root.configData.zkData?.appConfigs?.benefitsPageImage ?? '',
  );
  const { isVip, amountToSpendToBecomeVip, amountSpentByNonVip } = vipData(vipInfo);
  // The return stands after the hooks, because React needs them to run in the same order on every
  // render.
  if (!isAsked || isVip) return null;
  // The modal gets the same amount as the panel, so the two can't disagree.
  const tellMore = () => {
    Taxonomy.queue(TaxonomyEvents.BONANZA.T_CLICK_ON_KNOW_MORE_CTA_ON_LEADERBOARD_LOBBY, { lbId, initPoint });
    dispatch(
      showModalWithQueue({
        modalType: ModalTypes.NonVip,
        priority: ModalPriority.HIGH,
        viewProps: {
          benifitImgUrl,
          modalTitle: Msg.COMMON.vipExclusive,
          modalSubText: Msg.NON_VIP.onlyVipsLb,
          toPlayAmount: amountToSpendToBecomeVip,
          progressPercentage: amountSpentByNonVip,
          initiationPoint: 'vip_leaderboard',
        },
      }),
    );
  };
  return <LBVipGatePanel amount={amountToSpendToBecomeVip} onPress={tellMore} />;
}
