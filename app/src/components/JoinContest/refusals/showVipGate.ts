/*
 * Shows one of two dialogs to a user whom a VIP contest has turned away. Without the exclusive
 * experiment it is a dialog whose success leads to the VIP landing screen; with it, one that shows
 * the amount still to be played and the progress so far. Neither resumes the join.
 */
import { showModalWithQueue } from '@/core/actions/modalQueueActions';
import { Screen } from '@/core/constants/Screen';
import { isVipExclusiveExp } from '@/core/helpers/ExperimentHelpers';
import { missingToVip } from '@/core/helpers/UserDataHelpers';
import type { VipRefusal } from '@/core/records/money';
import type { AppStore } from '@/core/store/appStore';
import { ModalPriority, ModalTypes } from '@/core/store/modalTypes';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import type { JoinAttempt } from '../publicJoin/joinRequests';

const { HIGH } = ModalPriority;
/**
 * Stands in when the refusal carries no vipInfo. As a default parameter it replaces undefined, but
 * not null.
 */
const nothingPlayed: VipRefusal = { spentThisMonth: 0, totalSpendRequired: 0 };

/** What is still to be played for before a contest of the VIP club opens. */
export function showVipGate(
  { dispatch, getState }: AppStore,
  vipInfo = nothingPlayed,
  { matchId, contest, isFromDetails }: JoinAttempt,
) {
  if (!isVipExclusiveExp(getState())) {
    dispatch(
      showModalWithQueue({
        modalType: ModalTypes.VipExclusiveContest,
        priority: HIGH,
        viewProps: { vipInfo },
        onSuccess: () => NavigationService.navigate(Screen.VIPLANDING),
      }),
    );
    return;
  }
  // The progress is a percentage: 250 spent of 1000 required gives 25. With nothing required it is
  // 0, which avoids 0 / 0 and a NaN in the dialog.
  const { spentThisMonth, totalSpendRequired } = vipInfo;
  dispatch(
    showModalWithQueue({
      modalType: ModalTypes.NonVip,
      priority: HIGH,
      viewProps: {
        benifitImgUrl: getState().root.configData.zkData?.appConfigs?.benefitsPageImage ?? '',
        modalTitle: 'VIP Exclusive',
        modalSubText: 'Only VIPs can join this contest',
        toPlayAmount: missingToVip(totalSpendRequired, spentThisMonth),
        progressPercentage: totalSpendRequired > 0 ? (spentThisMonth / totalSpendRequired) * 100 : 0,
        matchId,
        contestId: contest.contestId,
        initiationPoint: isFromDetails ? 'contest_details_screen' : 'contest_tile',
      },
    }),
  );
}
