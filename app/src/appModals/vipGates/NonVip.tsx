import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { Picture } from '@/ui/common/Picture';
import { windowSize } from '@/ui/theme/windowSize';
import { VipProgressCard } from '@/wallet/vip/VipProgressCard';
import { GoldSheet } from '../prizes/GoldSheet';

export type NonVipProps = {
  modalTitle: string;
  modalSubText: string;
  benifitImgUrl: string;
  toPlayAmount?: number;
  /** From 0 to 100. */
  progressPercentage: number;
  matchId?: number;
  contestId?: number;
  initiationPoint: string;
  modalVisible?: boolean;
  onClose: () => void;
};

const { CONTESTS } = TaxonomyEvents;

/** Says kindly what is missing to the club, and what it brings. */
export function NonVip(props: NonVipProps) {
  const { modalTitle, modalSubText, benifitImgUrl, toPlayAmount = 0, progressPercentage, onClose } = props;
  const { matchId, contestId, initiationPoint } = props;
  const where = { matchId, contestId, initiationPoint };
  useEffect(() => Taxonomy.queue(CONTESTS.T_CONTEST_NON_VIP_OVERLAY_OPENED, where), []);
  const close = () => {
    Taxonomy.queue(CONTESTS.T_CONTEST_NON_VIP_OVERLAY_CLOSED, where);
    onClose();
  };
  return (
    <GoldSheet heading={modalTitle} onClose={close}>
      <VipProgressCard
        onlyVipJoin={modalSubText}
        title="Play for "
        toPlayAmount={toPlayAmount}
        descText="in this month to become a VIP and enjoy more benefits!"
        fill={progressPercentage}
        isVip={false}
      />
      {benifitImgUrl ? <Picture uri={benifitImgUrl} contentFit="contain" style={styles.benefits} /> : null}
    </GoldSheet>
  );
}

const styles = StyleSheet.create({ benefits: { width: '100%', height: windowSize.width * 0.7 } });
