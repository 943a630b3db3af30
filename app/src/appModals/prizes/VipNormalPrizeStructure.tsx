/*
 * Puts the older prize body on a gold sheet, under a line on the guarantee when the contest is
 * surely paid. The props and the overlay for missing prizes are shared with PrizeStructureModal,
 * so a change there reaches this dialog too.
 */
import { TestIds } from '@/ui/testIds/TestIds';
import { GoldSheet } from './GoldSheet';
import { GuaranteedLine } from './GuaranteedLine';
import { OlderPrizeBody } from './OlderPrizeBody';
import { NoPrizes, type PrizeStructureModalProps } from './PrizeStructureModal';
import { isSurelyPaid } from './prizeRules';

/** The prizes of a contest that only VIPs can join. */
export function VipNormalPrizeStructure(props: PrizeStructureModalProps) {
  const { modalData: contest, matchData, matchStatus, onClose } = props;
  if (!contest?.prizeStructure) return <NoPrizes onClose={onClose} />;
  const id = TestIds.SuperMega.smUltimatePrizeStructureDesc(contest.contestId);
  // The body gets the same values as in the plain dialog, plus isGold.
  return (
    <GoldSheet heading="Winnings Prize Break-up" size={18} onClose={onClose}>
      {isSurelyPaid(contest) ? <GuaranteedLine id={id} text="100% Guaranteed" /> : null}
      <OlderPrizeBody contest={contest} matchData={matchData} matchStatus={matchStatus} isGold />
    </GoldSheet>
  );
}
