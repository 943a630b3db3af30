/*
 * Draws one contest as a card in a list, in a bundle or on the contest's own page. cardLayout
 * settles first which rows there are; the fee, the prize, the join button and the line about an
 * increased prize are then made once as elements and placed by mode, isCompact and isEnhanced.
 * Touches go to the actions of the contest place, which are called optionally, so an action that
 * the place leaves out does nothing.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Contest } from '@/core/constants/Contest';
import type { ContestRecord } from '@/core/records/contests';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { LegendTooltip, useLegendTooltip } from '../../Commons/LegendTooltip';
import { isEnhancedPrize, isPractice } from '../contestFacts';
import { useContestPlace } from '../contestPlace';
import { CoinsEntryInfo } from '../entry/CoinsEntryInfo';
import { EntryFeeRow } from '../entry/EntryFeeRow';
import { JoinContestButton } from '../entry/JoinContestButton';
import { useIsDiscounted } from '../entry/useIsDiscounted';
import { FirstPrizeCTA } from '../prize/FirstPrizeCTA';
import { PrizeIncreasedLine } from '../prize/PrizeIncreasedLine';
import { ContestShareLinkRow } from '../share/ContestShareLinkRow';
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
  // Turns true when FirstPrizeCTA reports that its animation has ended, and is handed on to
  // PrizeIncreasedLine. Nothing sets it back while the card stays mounted.
  const [isPrizeCounted, setPrizeCounted] = useState(false);
  const { contestId, joinedTeamCount } = contest;
  const isOnPage = mode === 'page';
  const isInBundle = mode === 'bundle';
  const isEnhanced = isEnhancedPrize(contest);
  const layout = cardLayout(contest, { mode, isDiscounted, lbDetails, isLBOnAllContests });

  const openContest = () => {
    Taxonomy.queue(CONTESTS.T_CONTEST_CLICK_ON_CONTEST_TILE, { matchId, contestId, joinedTeamCount });
    actions.openContest?.(contest);
  };
  const openPrizes = () => actions.openPrizes?.(contest);
  // The winners line reports the touch before it opens the prizes. An enhanced first prize is
  // given openPrizes directly, so this event is not sent for it.
  const openWinners = () => {
    if (!isPractice(contest)) {
      const event = CONTESTS.T_CONTEST_CLICK_ON_PRIZE_BREAKUP_OR_DROPDOWN_ON_CONTEST_TILE;
      Taxonomy.queue(event, { matchId, contestId, joinedTeamCount });
    }
    openPrizes();
  };
  // JoinContestButton hands over the label when it calls onJoin. JOIN_FROM.CONTEST_LIST and the
  // initPoint are the same in every mode, the page's included.
  const join = (joinLabel: string) =>
    actions.validateJoin?.(matchId, contest, Contest.JOIN_FROM.CONTEST_LIST, Contest.FORCE_JOIN.FALSE, {
      joinLabel,
      initPoint: 'contestCard',
    });

  // The fee has three possible places that exclude each other: the prize row if the card is not
  // compact, the title row if it is, and the last row if it is compact and in a bundle. That is
  // why TitleRow gets null in a bundle; otherwise a compact card there would show the fee twice.
  const fee = <EntryFeeRow contest={contest} separator="/" />;
  // Stands in the prize row of a full card and in the winners row of a compact one. A full card
  // with an enhanced prize leaves it out and draws FirstPrizeCTA instead.
  const prize = <PrizeAmount contest={contest} isCompact={layout.isCompact} ticking={ticking} />;
  // Sits under the fee when the prize is enhanced and in the winners row when it is not. Both
  // places test isEnhanced, in opposite ways, so the button cannot appear twice; keep the two
  // tests in step.
  const joinButton = isInBundle ? null : (
    <JoinContestButton
      contest={contest}
      joinOnly={joinOnly}
      onJoin={join}
      onInvite={() => actions.inviteFriends?.(contest)}
      style={styles.join}
    />
  );
  // On the page this line goes inside the frame, below the legend, because the place under the
  // frame belongs to the share row there. In the other modes it stands under the frame itself.
  const line = isEnhanced ? (
    <PrizeIncreasedLine
      contest={contest}
      fromContestDetailPage={isOnPage}
      prizeAnimationDone={isPrizeCounted}
      oldCard
    />
  ) : null;

  // The card as a whole answers a touch only in list mode. accessible is false because a touchable
  // otherwise groups its children into one element for assistive technology, which would hide the
  // buttons inside.
  return (
    <TouchableOpacity
      {...setTestIdPlatform(TestIds.Contests.newContestCard(contestId))}
      accessible={false}
      disabled={mode !== 'list'}
      activeOpacity={0.7}
      onPress={openContest}
    >
      <View>
        <CardFrame contest={contest}>
          {layout.hasTitleRow ? (
            <TitleRow contest={contest} layout={layout} fee={isInBundle ? null : fee} />
          ) : null}
          {layout.isCompact ? null : (
            <View style={[styles.row, styles.prizeRow]}>
              <View style={styles.prize}>
                {isEnhanced ? (
                  <FirstPrizeCTA
                    contest={contest}
                    fromContestDetailPage={isOnPage}
                    isOldContestCard
                    onPrizeStructureClick={openPrizes}
                    animatePrizeCompleted={() => setPrizeCounted(true)}
                  />
                ) : (
                  <>
                    {prize}
                    <ExtraPrize contest={contest} isInBundle={isInBundle} />
                  </>
                )}
              </View>
              <View style={styles.entry}>
                {fee}
                {isEnhanced ? joinButton : null}
              </View>
            </View>
          )}
          <CoinsEntryInfo contest={contest} style={styles.coins} />
          <View style={[styles.row, styles.winnersRow]}>
            {layout.isCompact ? prize : null}
            {isPractice(contest) ? (
              <View style={styles.gap} />
            ) : (
              <WinnersLine
                contest={contest}
                isCompact={layout.isCompact}
                isInBundle={isInBundle}
                onOpen={openWinners}
              />
            )}
            {isEnhanced ? null : joinButton}
            {isInBundle && layout.isCompact ? fee : null}
          </View>
          <LegendRow contest={contest} mode={mode} explain={explain} />
          {isOnPage ? line : null}
        </CardFrame>
        <LegendTooltip shown={shown} left={8} />
      </View>
      {isOnPage ? <ContestShareLinkRow contest={contest} matchId={matchId} /> : line}
    </TouchableOpacity>
  );
}

/**
 * gap fills the room that WinnersLine leaves free on a practice contest, so that the join button
 * still stands at the right.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 10 },
  prizeRow: { marginTop: 6 },
  prize: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  entry: { alignItems: 'flex-end', gap: 6 },
  join: { marginLeft: 17 },
  coins: { alignItems: 'flex-end', paddingHorizontal: 10, marginTop: 4 },
  winnersRow: { minHeight: 30, marginTop: 4, columnGap: 12 },
  gap: { flex: 1 },
});
