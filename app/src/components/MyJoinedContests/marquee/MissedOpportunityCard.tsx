/*
 * Shows a contest that the user didn't join as a red strip card, with its prize, winners and fee,
 * and repeats the prize below as the sum that was missed. A tap opens the contest's page.
 */
import { StyleSheet, View } from 'react-native';
import { feeCut, numberCut } from '@/core/helpers/money';
import type { ContestRecord } from '@/core/records/contests';
import { useAppStore } from '@/core/store/hooks';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { openContestPage } from '../../ContestDetail/openContestPage';
import { Fact } from '../cards/Fact';
import { StripCard } from '../cards/StripCard';

/** What the user could have won. */
export function MissedOpportunityCard({ contest, matchId }: { contest: ContestRecord; matchId: number }) {
  const { getState } = useAppStore();
  const { contestId, totalPrizeAmount, noOfWinners, entryFee } = contest;
  // Cut once and shown twice, so the fact at the top and the large sum below can't differ.
  const prize = feeCut(totalPrizeAmount);
  // The state is read at the tap. The flag tells the contest page where the user came from; no
  // match status is passed along.
  return (
    <StripCard
      id="leaderboard-cta"
      isRed
      onOpen={() => openContestPage(getState(), { matchId, contestId, isComingFromMarque: true })}
    >
      <View style={styles.content}>
        <View style={styles.facts}>
          <Fact label="Total Winnings" value={prize} />
          <Fact label="Winners" value={numberCut(noOfWinners)} />
          <Fact label="Entry Fee" value={feeCut(entryFee)} />
        </View>
        <CardText size={13} color={colors.textGrayDarker4}>
          You missed an opportunity to win
        </CardText>
        <CardText weight="bold" size={20} color={colors.textGrayDarker9}>
          {prize}
        </CardText>
      </View>
    </StripCard>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingHorizontal: 15, paddingVertical: 10, gap: 3 },
  facts: { alignSelf: 'stretch', flexDirection: 'row', marginBottom: 8 },
});
