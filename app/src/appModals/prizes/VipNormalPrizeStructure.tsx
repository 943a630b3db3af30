import { getDYWPrizeStructureDetails } from '@/core/helpers/contest/doubleYourWinnings';
import { GoldSheet } from './GoldSheet';
import { OlderPrizeFacts } from './OlderPrizeFacts';
import { OlderPrizeList } from './OlderPrizeList';
import { NoPrizes, type PrizeStructureModalProps } from './PrizeStructureModal';

/** The prizes of a contest that only VIPs can join. */
export function VipNormalPrizeStructure(props: PrizeStructureModalProps) {
  const { modalData: contest, matchData, matchStatus, onClose } = props;
  if (!contest?.prizeStructure) return <NoPrizes onClose={onClose} />;
  return (
    <GoldSheet heading="Winnings Prize Break-up" size={18} onClose={onClose}>
      <OlderPrizeFacts contest={contest} matchStatus={matchStatus} isLeft />
      <OlderPrizeList contest={contest} doubled={getDYWPrizeStructureDetails(contest, matchData)} isGold />
    </GoldSheet>
  );
}
