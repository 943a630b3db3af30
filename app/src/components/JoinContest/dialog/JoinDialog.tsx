/*
 * Puts the join's body into a modal and ties the modal's buttons to the flow: confirming goes to
 * flow.confirm, closing to flow.cancel. The join prop steers what can be pressed: isPaying blocks
 * the confirm button and adds the waiting sign, and isSent blocks cancelling. Beside that, a hook
 * watches the clock and tells the flow when the discount has run out.
 */
import { useEffect, useState } from 'react';
import { Contest } from '@/core/constants/Contest';
import { SplitTest } from '@/core/featureData/SplitTest';
import { isDiscountPromoCodeValid } from '@/core/helpers/contest/discounts';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { UIModal } from '@/ui/dialogs/UIModal';
import { useAnswerInTime } from '@/ui/hooks/useSecondTick';
import type { JoinFlow } from '../JoinFlow';
import type { OpenJoin } from '../openJoin';
import { Waiting } from '../Waiting';
import { JoinConfirmOptionsModalBody } from './JoinConfirmOptionsModalBody';

const { BEAT_THE_SCORE, BTE_VARIABLE_ENTRY } = Contest.CONTEST_CATEGORY;

export type JoinDialogProps = { flow: JoinFlow; join: OpenJoin };

/** The dialog follows the user's discount; a press that came before its end pays as it was pressed. */
function useEndOfDiscount({ flow, join }: JoinDialogProps) {
  const { contest, isDiscountValid, isPaying } = join;
  const holds = useAnswerInTime(isDiscountValid && !!contest.discountEndTime, (now) =>
    isDiscountPromoCodeValid(contest, 0, now),
  );
  // isPaying holds the end back. If the discount runs out during a payment that then fails, this
  // turns true once isPaying is false again.
  const hasEnded = isDiscountValid && !holds && !isPaying;
  useEffect(() => {
    // The effect runs when hasEnded changes, not on each render, so the ticking clock doesn't
    // report the same end over and over.
    if (hasEnded) flow.endDiscount();
  }, [hasEnded, flow]);
}

/** The last word before money moves. */
export function JoinDialog({ flow, join }: JoinDialogProps) {
  useEndOfDiscount({ flow, join });
  const { contest, matchId } = join;
  const isFeeChosen = contest.contestCategoryType === BTE_VARIABLE_ENTRY;
  const [hasPattern] = useState(() => !SplitTest.showPerksOrCoinsInfo());
  const confirm = () => {
    if (contest.contestCategoryType === BEAT_THE_SCORE) {
      Taxonomy.queue(TaxonomyEvents.BTS.CLICK_ON_JOIN_CTA_YES, { matchId, contestData: contest });
    }
    // No amount is passed from here; only ChooseFee hands a fee to flow.confirm.
    flow.confirm();
  };
  return (
    <UIModal
      modalVisible
      modalData={{
        header: isFeeChosen ? 'Choose Entry Fee' : 'Join Contest',
        confirmText: 'Join Now',
        confirmCallback: confirm,
      }}
      footer={!isFeeChosen}
      closeIcon={isFeeChosen}
      background={hasPattern}
      disabled={{ cancel: join.isSent, confirm: join.isPaying }}
      onClose={(isCancelButton) => flow.cancel(isCancelButton === true)}
    >
      <JoinConfirmOptionsModalBody key={`${contest.contestId}-${join.teamId}`} flow={flow} join={join} />
      {join.isPaying ? <Waiting /> : null}
    </UIModal>
  );
}
