import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Contest } from '@/core/constants/Contest';
import type { ContestRecord } from '@/core/records/contests';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { LegendTooltip, useLegendTooltip } from '../../Commons/LegendTooltip';
import { isPractice } from '../contestFacts';
import { useContestPlace } from '../contestPlace';
import { CoinsEntryInfo } from '../entry/CoinsEntryInfo';
import { EntryFeeRow } from '../entry/EntryFeeRow';
import { JoinContestButton } from '../entry/JoinContestButton';
import { useIsDiscounted } from '../entry/useIsDiscounted';
import { CardFrame } from './CardFrame';
import { cardLayout } from './cardLayout';
import type { CardMode } from './cardMode';
import { LegendRow } from './LegendRow';
import { ExtraPrize, PrizeAmount, type Ticking } from './PrizeAmount';
import { TitleRow } from './TitleRow';
import { WinnersLine } from './WinnersLine';

type ContestCardProps = {
  contest: ContestRecord;
  mode?: CardMode;
  /** A private contest that was found by its code. */
  joinOnly?: boolean;
  ticking?: Ticking;
};

const { CONTESTS } = TaxonomyEvents;

/** One ordinary contest: what can be won, what it costs, who is in, and the way in. */
export function ContestCard({ contest, mode = 'list', joinOnly, ticking }: ContestCardProps) {
  const { matchId, isLBOnAllContests, lbDetails, actions } = useContestPlace();
  const isDiscounted = useIsDiscounted(contest);
  const { shown, explain } = useLegendTooltip();
  const { contestId, joinedTeamCount } = contest;
  const isInBundle = mode === 'bundle';
  const layout = cardLayout(contest, {
    isDiscounted,
    lbDetails,
    isLBOnAllContests,
    isOnPage: mode === 'page',
  });

  const openContest = () => {
    Taxonomy.queue(CONTESTS.T_CONTEST_CLICK_ON_CONTEST_TILE, { matchId, contestId, joinedTeamCount });
    actions.openContest?.(contest);
  };
  const openPrizes = () => {
    if (!isPractice(contest)) {
      const event = CONTESTS.T_CONTEST_CLICK_ON_PRIZE_BREAKUP_OR_DROPDOWN_ON_CONTEST_TILE;
      Taxonomy.queue(event, { matchId, contestId, joinedTeamCount });
    }
    actions.openPrizes?.(contest);
  };
  const join = (joinLabel: string) =>
    actions.validateJoin?.(matchId, contest, Contest.JOIN_FROM.CONTEST_LIST, Contest.FORCE_JOIN.FALSE, {
      joinLabel,
      initPoint: 'contestCard',
    });

  const fee = <EntryFeeRow contest={contest} isDiscounted={isDiscounted} separator="/" />;
  const prize = <PrizeAmount contest={contest} ticking={ticking} />;
  return (
    <TouchableOpacity
      {...setTestIdPlatform(TestIds.Contests.newContestCard(contestId))}
      accessible={false}
      activeOpacity={mode === 'list' ? 0.7 : 1}
      disabled={mode !== 'list'}
      onPress={openContest}
    >
      <CardFrame contest={contest}>
        {layout.hasTitleRow ? (
          <TitleRow contest={contest} layout={layout} fee={isInBundle ? null : fee} />
        ) : null}
        {layout.isCompact ? null : (
          <View style={[styles.row, styles.prizeRow]}>
            <View style={styles.prize}>
              {prize}
              <ExtraPrize contest={contest} />
            </View>
            {fee}
          </View>
        )}
        <CoinsEntryInfo contest={contest} />
        <View style={[styles.row, styles.winnersRow]}>
          {layout.isCompact ? prize : null}
          {isPractice(contest) ? (
            <View style={styles.gap} />
          ) : (
            <WinnersLine
              contest={contest}
              isCompact={layout.isCompact}
              isInBundle={isInBundle}
              onOpen={openPrizes}
            />
          )}
          {isInBundle ? null : (
            <JoinContestButton
              contest={contest}
              joinOnly={joinOnly}
              onJoin={join}
              onInvite={() => actions.inviteFriends?.(contest)}
            />
          )}
          {isInBundle && layout.isCompact ? fee : null}
        </View>
        <LegendRow contest={contest} explain={explain} hasMarks={mode === 'list'} />
      </CardFrame>
      <LegendTooltip shown={shown} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 10 },
  prizeRow: { marginTop: 6 },
  prize: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  winnersRow: { minHeight: 30, marginTop: 4, columnGap: 12 },
  gap: { flex: 1 },
});
