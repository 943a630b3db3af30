/*
 * Puts together the ordinary contest card and tells list, page and bundle apart. The fee, prize,
 * join button and news line are made once, then placed according to the mode, the layout from
 * cardLayout and whether the prize is enhanced. In a list the whole card opens the contest; a page
 * adds the description and, unless the contest is private, a share link; a bundle has no join
 * button. Touches go out through useCardTouches.
 */
import { StyleSheet, View } from 'react-native';
import { LegendTooltip, useLegendTooltip } from '@/components/Commons/LegendTooltip';
import type { ContestRecord } from '@/core/records/contests';
import { TestIds } from '@/ui/testIds/TestIds';
import { isEnhancedPrize, isPractice } from '../../contestFacts';
import { useContestPlace } from '../../contestPlace';
import { CoinsEntryInfo } from '../../entry/CoinsEntryInfo';
import { EntryFeeRow } from '../../entry/EntryFeeRow';
import { JoinContestButton } from '../../entry/JoinContestButton';
import { useIsDiscounted } from '../../entry/useIsDiscounted';
import { PrivateContestShareStripe } from '../../privateContest/PrivateContestShareStripe';
import { FirstPrizeCTA } from '../../prize/FirstPrizeCTA';
import { PrizeIncreasedLine } from '../../prize/PrizeIncreasedLine';
import { usePrizeCounted } from '../../prize/usePrizeCounted';
import { ContestShareLinkRow } from '../../share/ContestShareLinkRow';
import { ContestDescription } from '../description/ContestDescription';
import { CardFrame } from './CardFrame';
import { CardTouch } from './CardTouch';
import { cardLayout } from './cardLayout';
import type { CardMode } from './cardMode';
import { LegendRow } from './LegendRow';
import { ExtraPrize, PrizeAmount, type Ticking } from './PrizeAmount';
import { PrizeRow } from './PrizeRow';
import { TitleRow } from './TitleRow';
import { useCardTouches } from './useCardTouches';
import { WinnersLine } from './WinnersLine';

type ContestCardProps = {
  contest: ContestRecord;
  mode?: CardMode;
  /** A private contest that was found by its code. */
  joinOnly?: boolean;
  ticking?: Ticking;
};

/** One ordinary contest: what can be won, what it costs, who is in, and the way in. */
export function ContestCard({ contest, mode = 'list', joinOnly, ticking }: ContestCardProps) {
  const { matchId, isLBOnAllContests, lbDetails, offersBoosters, actions } = useContestPlace();
  const touches = useCardTouches(contest);
  const isDiscounted = useIsDiscounted(contest);
  // LegendRow calls explain and LegendTooltip shows the result. The tooltip stands outside
  // CardFrame, whose hidden overflow would cut it off.
  const { shown, explain } = useLegendTooltip();
  // Connects two parts: FirstPrizeCTA calls onCounted when its animation is done, and
  // PrizeIncreasedLine gets isNews. An old prize is passed to FirstPrizeCTA as if it were on a
  // page. The hook runs for ordinary prizes too, as hooks can't be conditional.
  const firstPrize = usePrizeCounted(contest);
  const isOnPage = mode === 'page';
  const isInBundle = mode === 'bundle';
  const isEnhanced = isEnhancedPrize(contest);
  // The same layout object goes to TitleRow, so the title and the rows below follow one decision.
  const layout = cardLayout(contest, { mode, isDiscounted, lbDetails, isLBOnAllContests });

  const fee = <EntryFeeRow contest={contest} separator="/" />;
  // Lands in the winners row when the layout is compact, otherwise in a PrizeRow of its own, which
  // an enhanced contest replaces with FirstPrizeCTA.
  const prize = <PrizeAmount contest={contest} isCompact={layout.isCompact} ticking={ticking} />;
  // Where nothing can be joined a card only shows what there is.
  const joinButton =
    isInBundle || !actions.validateJoin ? null : (
      <JoinContestButton
        contest={contest}
        joinOnly={joinOnly}
        onJoin={touches.join}
        onInvite={touches.invite}
        style={styles.join}
      />
    );
  // On a page this goes inside the frame, above the description; elsewhere it hangs under the
  // card, outside the body.
  const line = isEnhanced ? (
    <PrizeIncreasedLine
      contest={contest}
      fromContestDetailPage={isOnPage}
      prizeAnimationDone={firstPrize.isNews}
      oldCard
    />
  ) : null;

  // The join button has one place per card: beside the enhanced prize, or else in the winners row.
  // A bundle keeps its fee out of the title row, so a compact one shows it at the end of the
  // winners row. For example, a compact bundle that isn't enhanced reads prize, winners, fee. A
  // private contest gets its share stripe in each mode and never the link row, so the two don't
  // meet.
  return (
    <CardTouch
      id={TestIds.Contests.newContestCard(contest.contestId)}
      onPress={mode === 'list' ? touches.openContest : undefined}
    >
      <View style={styles.body}>
        <CardFrame contest={contest}>
          {layout.hasTitleRow ? (
            <TitleRow contest={contest} layout={layout} fee={isInBundle ? null : fee} />
          ) : null}
          {isEnhanced ? (
            <PrizeRow
              entry={
                <>
                  {fee}
                  {joinButton}
                </>
              }
            >
              <FirstPrizeCTA
                contest={contest}
                fromContestDetailPage={isOnPage || firstPrize.isOld}
                isOldContestCard
                onPrizeStructureClick={touches.openPrizes}
                animatePrizeCompleted={firstPrize.onCounted}
              />
            </PrizeRow>
          ) : null}
          {isEnhanced || layout.isCompact ? null : (
            <PrizeRow entry={fee}>
              {prize}
              <ExtraPrize contest={contest} isInBundle={isInBundle} />
            </PrizeRow>
          )}
          <CoinsEntryInfo contest={contest} style={styles.coins} />
          <View style={styles.winners}>
            {layout.isCompact ? prize : null}
            {isPractice(contest) ? (
              <View style={styles.gap} />
            ) : (
              <WinnersLine
                contest={contest}
                isCompact={layout.isCompact}
                isInBundle={isInBundle}
                onOpen={touches.openWinners}
              />
            )}
            {isEnhanced ? null : joinButton}
            {isInBundle && layout.isCompact ? fee : null}
          </View>
          <LegendRow contest={contest} mode={mode} explain={explain} />
          {isOnPage ? line : null}
          {isOnPage ? <ContestDescription contest={contest} showsBoosters={offersBoosters} /> : null}
        </CardFrame>
        <LegendTooltip shown={shown} left={8} />
      </View>
      {isOnPage ? null : line}
      {isOnPage && !contest.isPrivate ? <ContestShareLinkRow contest={contest} matchId={matchId} /> : null}
      {contest.isPrivate ? <PrivateContestShareStripe contest={contest} isOnPage={isOnPage} /> : null}
    </CardTouch>
  );
}

/**
 * For a practice contest the gap takes the room of WinnersLine, which pushes the join button to
 * the right edge. The minHeight of 30 keeps the row from collapsing when little is in it.
 */
const styles = StyleSheet.create({
  /** What hangs from under the card comes out from behind it. */
  body: { zIndex: 1 },
  join: { marginLeft: 17 },
  coins: { alignItems: 'flex-end', paddingHorizontal: 10, marginTop: 4 },
  winners: {
    minHeight: 30,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    paddingHorizontal: 10,
    marginTop: 4,
  },
  gap: { flex: 1 },
});
