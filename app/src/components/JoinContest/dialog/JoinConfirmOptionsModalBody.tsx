/*
 * Fills the join dialog with the winnings, the fee, the ways to pay, the boosters and any notes.
 * The contest's category picks the main block, which is the fee chooser, the score facts or the
 * ordinary facts, and its entry type decides whether the choice between cash and ticket follows.
 * Choices live in the join, not here: presses go to flow.choose or flow.confirm, and the outcome
 * is drawn from the join prop. The match and the split test are read once per mount and kept in
 * state.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Contest } from '@/core/constants/Contest';
import { SplitTest } from '@/core/featureData/SplitTest';
import { getDYWPrizeStructureDetails } from '@/core/helpers/contest/doubleYourWinnings';
import { getMatchDetailById } from '@/core/helpers/getMatchDetailById';
import { useAppStore } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { offersCoins } from '../choices';
import type { JoinFlow } from '../JoinFlow';
import { type OpenJoin, splitOf } from '../openJoin';
import { Boosters } from './Boosters';
import { ChooseFee } from './ChooseFee';
import { FactRow } from './FactRow';
import { feeTexts, winningsText } from './joinTexts';
import { CashOrCoins, CashOrTicket, Fee, Ticket } from './WaysToPay';

const { BEAT_THE_SCORE, BTE_VARIABLE_ENTRY } = Contest.CONTEST_CATEGORY;
const { BOTH, CASH, TICKET } = Contest.ENTRY_TYPE;
const { JOIN_FLOW, LOYALTY } = TaxonomyEvents;
const ids = TestIds.JoinConfirmationModal;

type Props = { flow: JoinFlow; join: OpenJoin };

/** A match that can double its prizes says when. */
function Winnings({ join }: { join: OpenJoin }) {
  const { getState } = useAppStore();
  // Taken from the store once, without a subscription, so a later change in the match list doesn't
  // alter the text. Another contest still gets its own match, because JoinDialog keys the body by
  // contest and team.
  const [match] = useState(() => getMatchDetailById(join.matchId, getState().match.list));
  const doubled = getDYWPrizeStructureDetails(join.contest, match);
  // With a multiplier of 2, " x 2" is put after the winnings, and the match's own line of text
  // goes below them.
  return (
    <View>
      <CardText id={ids.joinConfirmationTotalWinnings} weight="bold" size={15}>
        {`${winningsText(join)}${doubled.isDYWContest ? ` x ${doubled.dywMultiplierNum}` : ''}`}
      </CardText>
      {doubled.isDYWContest ? <CardText size={12}>{doubled.dywJoinText}</CardText> : null}
    </View>
  );
}

function EntryFee({ join }: { join: OpenJoin }) {
  const { contest } = join;
  // Where cash and ticket are both open, CashOrTicket shows the fee and the ticket as options, and
  // a row here would repeat them.
  if (contest.entryType === BOTH) return null;
  // A contest without an entry type gets the cash fee, in line with the CASH default in
  // choices.ts.
  return (
    <FactRow label="Entry Fee" id="entry-fee-label">
      {contest.entryType === TICKET ? (
        <Ticket name={contest.ticketName} />
      ) : (
        <Fee {...feeTexts(contest, join.isDiscountValid)} id={ids.joinConfirmationEntryFee} />
      )}
    </FactRow>
  );
}

function ScoreFacts({ join }: { join: OpenJoin }) {
  // Without a milestone the two rows about score and reward are left out, and winningsText answers
  // NA for the winnings.
  const { milestone } = join;
  return (
    <View style={styles.score}>
      {milestone ? (
        <>
          <FactRow label="Target Score" id="target-score-label">
            <CardText id={ids.joinConfirmationTargetScore} weight="bold" size={15}>
              {milestone.score}
            </CardText>
          </FactRow>
          <FactRow label="Chosen Reward" id="chosen-reward-label">
            <CardText id={ids.joinConfirmationChosenReward} weight="bold" size={15}>
              {`${milestone.multiplier}x`}
            </CardText>
          </FactRow>
        </>
      ) : null}
      <EntryFee join={join} />
      <FactRow label="Total Winnings" id="total-winnings-label">
        <Winnings join={join} />
      </FactRow>
    </View>
  );
}

function OrdinaryFacts({ flow, join }: Props) {
  // The choice between cash and coins takes the place of the plain fee row. offersCoins needs a
  // contest that asks for coins and a user who has some, so with 0 coins the fee row stays.
  return (
    <>
      <FactRow label="Total Winnings" id="total-winnings-label">
        <Winnings join={join} />
      </FactRow>
      {offersCoins(join) ? <CashOrCoins flow={flow} join={join} /> : <EntryFee join={join} />}
    </>
  );
}

/** What the join costs, what can be won, and the ways to pay that the contest leaves open. */
export function JoinConfirmOptionsModalBody({ flow, join }: Props) {
  const { contest, matchId } = join;
  const { contestCategoryType, entryType, joinConfirmationOverlayText } = contest;
  // Kept from the mount on, so that the list of boosters doesn't grow or shrink under the user
  // when the test's answer changes.
  const [offersBoosters] = useState(() => SplitTest.showPerksOrCoinsInfo());
  useEffect(() => {
    // Sent once per mount; another contest or team mounts the body anew and so counts as another
    // load.
    Taxonomy.queue(JOIN_FLOW.T_LOAD_OF_JOIN_CONFIRMATION_POPUP, { userType: join.usrVip ? 1 : 2 });
  }, []);
  // ChooseFee brings its own button, which is why JoinDialog drops the footer in the same case.
  const isFeeChosen = contestCategoryType === BTE_VARIABLE_ENTRY;
  // Where no boosters are offered, one that was chosen in advance still shows.
  const boosters =
    offersBoosters && entryType === CASH ? join.perks : join.perks.filter(({ id }) => id === join.perkId);
  // The entry type tested for the boosters is the contest's, not the user's pick: with BOTH, only
  // the booster chosen in advance shows, even while cash is picked. That one is join.perkId,
  // whereas join.choices.perkId is the present choice and may have been cleared, so the card stays
  // and can be chosen again.
  return (
    <View>
      {isFeeChosen ? <ChooseFee join={join} onJoin={flow.confirm} /> : null}
      {contestCategoryType === BEAT_THE_SCORE ? <ScoreFacts join={join} /> : null}
      {isFeeChosen || contestCategoryType === BEAT_THE_SCORE ? null : (
        <OrdinaryFacts flow={flow} join={join} />
      )}
      {!isFeeChosen && entryType === BOTH ? <CashOrTicket flow={flow} join={join} /> : null}
      {boosters.length ? (
        <Boosters
          perks={boosters}
          chosen={join.choices.perkId}
          coins={splitOf(join).coinsForBooster}
          onPress={(perk) => {
            // Looked up at the press, so the event carries the match as the store holds it at that
            // moment.
            const matchData = getMatchDetailById(matchId, flow.store.getState().match.list);
            const pressed = { matchData, perk, contest, SPORTS_TYPE: 1 };
            Taxonomy.queue(LOYALTY.T_CLICK_ON_BOOSTER_JOIN_POPUP, pressed);
            // A press on the booster that is already chosen sends undefined and so takes it back;
            // a press on another one replaces it.
            flow.choose({ perkId: perk.id === join.choices.perkId ? undefined : perk.id });
          }}
        />
      ) : null}
      {join.notice ? (
        <CardText role="alert" size={12} color={colors.textRedDarker3} style={styles.note}>
          {join.notice}
        </CardText>
      ) : null}
      {joinConfirmationOverlayText ? (
        <CardText
          id={ids.joinConfirmationOverlayText}
          size={11}
          color={colors.textGrayDarker3}
          style={styles.note}
        >
          {joinConfirmationOverlayText}
        </CardText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  score: {
    padding: 8,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.borderGrayLighter5,
  },
  note: { marginTop: 10, textAlign: 'center' },
});
