/*
 * Shows a user outside the VIP club how far they still have to go, with a progress part and, if
 * one can be had, a picture of the benefits. It queues one analytics event when it mounts and one
 * when it is closed, both with the same ids, and then leaves the closing itself to the caller.
 */
import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { TestIds } from '@/ui/testIds/TestIds';
import { windowSize } from '@/ui/theme/windowSize';
import { GoldSheet } from '../prizes/GoldSheet';
import { WayIntoClub } from './WayIntoClub';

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
  // Turns true when the picture fails to load. The image is then dropped together with its fixed
  // height and margin, so no gap stays; an empty url has the same result from the start.
  const [isMissing, setMissing] = useState(false);
  const where = { matchId, contestId, initiationPoint };
  // The empty list ties the event to the mount: a rerender with another amount makes a new object
  // here but tells nothing again.
  useEffect(() => Taxonomy.queue(CONTESTS.T_CONTEST_NON_VIP_OVERLAY_OPENED, where), []);
  const close = () => {
    Taxonomy.queue(CONTESTS.T_CONTEST_NON_VIP_OVERLAY_CLOSED, where);
    onClose();
  };
  return (
    <GoldSheet heading={modalTitle} onClose={close}>
      <WayIntoClub text={modalSubText} toPlayAmount={toPlayAmount} progress={progressPercentage} />
      {benifitImgUrl && !isMissing ? (
        <Image
          source={benifitImgUrl}
          contentFit="contain"
          onError={() => setMissing(true)}
          testID={TestIds.VipExclusive.vipOveralyImg}
          style={styles.benefits}
        />
      ) : null}
    </GoldSheet>
  );
}

const styles = StyleSheet.create({
  benefits: { width: '100%', height: windowSize.width * 0.7, marginBottom: 14 },
});
