/*
 * Lays out a contest against an expert on a SummaryCard: his portrait or a target, his name and a
 * line of description, the entry fee, and below them the winnings, his score and the campaign row.
 * The contest category decides how fees are treated. Where users choose their own fee, the
 * winnings per fixed fee are left out and the entry line depends on what was paid.
 */
import { StyleSheet, View } from 'react-native';
import { useContestPlace } from '@/components/Contests/contestPlace';
import { paidFee } from '@/components/MyJoinedContests/expertTeams';
import { Contest } from '@/core/constants/Contest';
import { Msg } from '@/core/constants/Msg';
import { feeAsSent } from '@/core/helpers/money';
import type { ContestRecord } from '@/core/records/contests';
import { Picture } from '@/ui/common/Picture';
import { CardText } from '@/ui/text/CardText';
import { CampaignRow } from './CampaignRow';
import { ExpertBox } from './ExpertBox';
import { MultipliedPrizes } from './MultipliedPrizes';
import { mainLine, SummaryCard, smallLine } from './SummaryCard';
import { TargetMark } from './TargetMark';

/** Against an expert: who that is, what was at stake, and how he does. */
export function StartedExpertCard({ contest }: { contest: ContestRecord }) {
  const { offersVip } = useContestPlace();
  const { contestCategoryType, contestDetailsOnTile, expertImgUrl, expertName } = contest;
  // Comes from the user's own entry, not straight from contest.entryFee. It may be empty, and what
  // that means depends on isChosen: with a chosen fee the entry line goes, otherwise the line
  // stays and feeAsSent words it.
  const fee = paidFee(contest);
  // True where each user sets the fee. MultipliedPrizes works from one entry amount per player, so
  // it is skipped then.
  const isChosen = contestCategoryType === Contest.CONTEST_CATEGORY.BTE_VARIABLE_ENTRY;
  return (
    <SummaryCard
      picture={
        expertImgUrl ? (
          <Picture uri={expertImgUrl} contentFit="contain" style={styles.portrait} />
        ) : (
          <TargetMark />
        )
      }
      label="Beat The Expert"
      below={
        <>
          {isChosen ? null : <MultipliedPrizes contest={contest} offersVip={offersVip} />}
          <View style={styles.boxes}>
            <ExpertBox contestId={contest.contestId} />
            <CampaignRow contest={contest} />
          </View>
        </>
      }
    >
      <CardText id="bte-expert-name" {...smallLine}>
        {expertName}
      </CardText>
      <CardText id="bte-expert-desc" {...mainLine}>
        {contestDetailsOnTile || Msg.CONTEST_CARD.bteSubText}
      </CardText>
      {/* Whoever isn't in has chosen no fee: that doesn't make it free. */}
      {isChosen && !fee ? null : (
        <CardText id="bte-expert-ef" {...smallLine}>{`Entry : ${feeAsSent(fee)}`}</CardText>
      )}
    </SummaryCard>
  );
}

const styles = StyleSheet.create({
  portrait: { width: 46, height: 52 },
  boxes: { gap: 8 },
});
