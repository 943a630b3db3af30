/*
 * Builds the body of a prize dialog: three facts on pool, fee and size, then the table of bands,
 * the note and the disclaimer. The cell for the fee does most of the work: it takes the present
 * fee from a hook, limits the coins on offer to that fee, and names the ways in that the contest
 * allows. The same contest record feeds the facts, the table and the texts, so they stay in step.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TicketIcon } from '@/components/Contests/entry/TicketIcon';
import { Contest } from '@/core/constants/Contest';
import { SplitTest } from '@/core/featureData/SplitTest';
import { getDYWPrizeStructureDetails } from '@/core/helpers/contest/doubleYourWinnings';
import { formatPrizeMoneyInCrores, numberCut, prizeInWords } from '@/core/helpers/money';
import type { ContestRecord } from '@/core/records/contests';
import type { MatchRecord } from '@/core/records/matches';
import { useAppSelector } from '@/core/store/hooks';
import { Picture } from '@/ui/common/Picture';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { PrizeFacts } from './PrizeFacts';
import { PrizeDescriptionList, PrizeNote } from './PrizeNotes';
import { PrizeTable } from './PrizeTable';
import { contestSize, disclaimerOf, feeParts, prizeNote } from './prizeRules';
import { useFeeNow } from './useFeeNow';

const { psModalCoins, psModalPrizePool, psModalEntryFee, psModalContestSize, psModalTicket } =
  TestIds.ContestsV2;

/** How many coins the user could put towards the fee. */
function useUsableCoins(contest: ContestRecord): number {
  // The selector gives a boolean and not the balance, so going from 50 coins to 40 leaves the
  // selected value as it was. A missing balance counts as 0.
  const hasCoins = useAppSelector(({ root }) => (root.coinInfo.updatedCoins ?? 0) > 0);
  // The split test is asked in the state's initializer, so its answer holds for as long as the
  // cell stays mounted, even if a later call would answer otherwise.
  const [offersCoins] = useState(() => SplitTest.showPerksOrCoinsInfo());
  const { displayAttributes, efParts, prizeType, entryType } = contest;
  const isEnhanced = displayAttributes?.bgDesign === Contest.BG_TYPE.ENHANCED_FIRST_PRIZE;
  const paysCash = prizeType === Contest.PRIZE_TYPE.CASH && entryType === Contest.ENTRY_TYPE.CASH;
  // All four conditions must hold, or the answer is 0. The amount is the bonus part of the fee;
  // the balance decides whether it is offered, not how large it is.
  return hasCoins && offersCoins && paysCash && !isEnhanced ? (efParts?.bonus ?? 0) : 0;
}

function Fee({ contest }: { contest: ContestRecord }) {
  const fee = useFeeNow(contest);
  // The coins can't exceed the fee: a bonus part of 25 against a fee of 15 gives 15. A fee that
  // isn't known counts as 0, and that hides the hint about coins.
  const coins = Math.min(useUsableCoins(contest), fee ?? 0);
  // At least one of the two is true for every contest, so the cell is never empty. When both are,
  // ' OR ' follows the fee and the ticket comes after it.
  const { hasFee, hasTicket } = feeParts(contest);
  return (
    <>
      {hasFee ? (
        <CardText id={psModalEntryFee()} weight="bold" size={14}>
          {`${prizeInWords(fee)}${hasTicket ? ' OR ' : ''}`}
        </CardText>
      ) : null}
      {hasTicket ? (
        <View {...setTestIdPlatform(psModalTicket(), 'ticket')}>
          <TicketIcon height={14} />
        </View>
      ) : null}
      {coins > 0 ? (
        <>
          <CardText size={11}>(Use</CardText>
          <Picture source={require('@assets/images/booster/boosterCoin.svg')} style={styles.coin} />
          <CardText id={psModalCoins()} size={11}>
            {`${coins})`}
          </CardText>
        </>
      ) : null}
    </>
  );
}

type PrizeStructureBodyProps = { modalData: ContestRecord; matchData?: Partial<MatchRecord> | null };

export function PrizeStructureBody({ modalData: contest, matchData }: PrizeStructureBodyProps) {
  const { assets, dywColHeader, dywMultiplierNum, isDYWContest } = getDYWPrizeStructureDetails(
    contest,
    matchData,
  );
  // For a contest that is surely paid this is 'N/A', which has to bypass numberCut because it is
  // no number. No match status is passed, so other contests show maxJoinees here, not the teams
  // that joined.
  const size = contestSize(contest);
  const disclaimer = disclaimerOf(contest);
  // The heading depends on the banner picture. Without one the table keeps its plain captions,
  // while the multiplier is decided on its own further down.
  const heading =
    isDYWContest && assets?.cSImg
      ? { text: dywColHeader, ground: assets.csBgImg, banner: assets.cSImg }
      : undefined;
  // PrizeTable adds a second prize column for any multiplier that is defined, even 1. That is why
  // 1 is turned into undefined before it is passed on, and 2 goes through as it is.
  return (
    <View>
      <PrizeFacts
        facts={[
          {
            label: 'Prize Pool',
            value: (
              <CardText id={psModalPrizePool()} weight="bold" size={14}>
                {formatPrizeMoneyInCrores(contest.totalPrizeAmount)}
              </CardText>
            ),
          },
          { label: 'Entry Fee', value: <Fee contest={contest} /> },
          {
            label: 'Contest Size',
            value: (
              <CardText id={psModalContestSize()} weight="bold" size={14}>
                {size === 'N/A' ? size : numberCut(size)}
              </CardText>
            ),
          },
        ]}
      />
      <PrizeTable
        contestId={contest.contestId}
        bands={contest.prizeStructure}
        format={prizeInWords}
        heading={heading}
        multiplier={dywMultiplierNum > 1 ? dywMultiplierNum : undefined}
        isInDialog
      />
      <View style={styles.notes}>
        <PrizeNote note={prizeNote(contest)} lead="Note: " />
        {disclaimer.length ? (
          <PrizeDescriptionList
            headerText="Disclaimer: "
            descText={disclaimer}
            headerId="disclaimer-header"
            lineId="disclaimer-bullet-"
          />
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  coin: { width: 12, height: 12 },
  notes: { paddingHorizontal: 14, paddingBottom: 20 },
});
