/*
 * Puts together the card of a joined contest: three facts about the contest, then a standing, then
 * optional booster winnings. The match comes from useContestPlace and its status picks the parts,
 * while the contest record is handed down to them whole. Pressing the strip of the surrounding
 * StripCard opens the standing for this contest id.
 */
import { StyleSheet, View } from 'react-native';
import { isPlaystoreBuild } from '@/core/constants/flavour';
import { Match } from '@/core/constants/Match';
import { feeCut } from '@/core/helpers/money';
import type { ContestRecord } from '@/core/records/contests';
import { TestIds } from '@/ui/testIds/TestIds';
import { colors } from '@/ui/theme/LegacyTheme';
import { orDash } from '../../Commons/orDash';
import { useContestPlace } from '../../Contests/contestPlace';
import { BoosterWinnings } from './BoosterWinnings';
import { DoubledWinnings } from './DoubledWinnings';
import { Fact } from './Fact';
import { FinalStanding } from './FinalStanding';
import { LiveStanding } from './LiveStanding';
import { StripCard } from './StripCard';
import { useOpenStanding } from './useOpenStanding';

const ids = TestIds.JoinedContests;
const { LIVE, COMPLETED } = Match.MATCH_STATUS;

/** A joined contest once its match has begun: what it is about, and how the user's teams do. */
export function JoinedContestCard({ contest }: { contest: ContestRecord }) {
  const { match, offersBoosters } = useContestPlace();
  const open = useOpenStanding();
  const { contestId, totalPrizeAmount, noOfWinners, entryFee, displayAttributes } = contest;
  // On a Play Store build this is false whatever the contest's attributes say, so the sum stays on
  // the ribbon in FinalStanding and no foot is drawn.
  const isDoubled = !isPlaystoreBuild && !!displayAttributes.dyw;
  // LIVE alone leads to LiveStanding; any other status, or no match at all, falls to
  // FinalStanding. That is why the prize hangs on this flag: an abandoned match gets the final
  // layout with its prize hidden. The foot needs it too, together with isDoubled.
  const isOver = match?.matchStatus === COMPLETED;
  // A total of 0 or none reads NA, whereas a missing number of winners becomes the dash that Fact
  // puts in.
  return (
    <StripCard
      id="leaderboard-cta"
      onOpen={() => open(contestId)}
      foot={isDoubled && isOver ? <DoubledWinnings contest={contest} match={match} /> : null}
    >
      <View style={styles.content}>
        <View style={styles.facts}>
          <Fact
            label="Total Winnings"
            labelId={ids.totalWinning(contestId)}
            value={totalPrizeAmount ? feeCut(totalPrizeAmount) : 'NA'}
            valueId={ids.totalWinningAmount(contestId)}
            isWide
          />
          <Fact
            label="Winners"
            labelId={ids.winners(contestId)}
            value={noOfWinners}
            valueId={ids.winnersCount(contestId)}
          />
          <Fact
            label="Entry Fee"
            labelId={ids.entryFee(contestId)}
            value={orDash(entryFee, feeCut)}
            valueId={ids.entryFeeAmnt(contestId)}
          />
        </View>
        {match?.matchStatus === LIVE ? (
          <LiveStanding contest={contest} />
        ) : (
          <FinalStanding contest={contest} showsPrize={isOver} isDoubled={isDoubled} />
        )}
        {offersBoosters ? <BoosterWinnings contest={contest} /> : null}
      </View>
    </StripCard>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 15, paddingBottom: 10 },
  facts: {
    flexDirection: 'row',
    paddingVertical: 9,
    marginBottom: 9,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderGrayLighter7,
  },
});
