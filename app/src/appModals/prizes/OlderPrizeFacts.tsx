/*
 * Fills the row of facts in the older dialogs with the total winnings, the entry fee and the
 * contest size, and leaves the layout to PrizeFacts. The fee comes from the caller, while feeParts
 * tells whether it is shown as money, as a ticket or as both.
 */
import { View } from 'react-native';
import { CoinsEntryTag, useCoinParts } from '@/components/Contests/entry/CoinsEntryInfo';
import { TicketIcon } from '@/components/Contests/entry/TicketIcon';
import { feeCut, formatPrizeMoneyInCrores } from '@/core/helpers/money';
import type { ContestRecord } from '@/core/records/contests';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { PrizeFacts } from './PrizeFacts';
import { contestSize, feeParts } from './prizeRules';

type Priced = { contest: ContestRecord; fee: number | undefined };
type OlderPrizeFactsProps = Priced & { matchStatus?: number; isLeft?: boolean };

/** The other way to pay: coins for a part of the fee as it is now, and cash for the rest. */
function CoinsAndCash({ contest, fee }: Priced) {
  // The hook is called before the early return, because React needs the same hooks in the same
  // order on every render.
  const parts = useCoinParts(contest, false);
  // A fee of 0 or an unknown one has nothing to split, so no coins are offered.
  if (!parts || !fee) return null;
  // Coins are capped at the fee so that the cash does not fall below 0: 10 coins on a fee of 25
  // leave 15 in cash, and 30 coins become 25 with 0 in cash.
  const coins = Math.min(parts.coins ?? 0, fee);
  return <CoinsEntryTag coins={coins} cash={fee - coins} contestId={contest.contestId} />;
}

export function OlderPrizeFacts({ contest, fee, matchStatus, isLeft }: OlderPrizeFactsProps) {
  // With both, the money ends in " OR" and the ticket icon follows it; with a ticket alone the
  // icon stands by itself. With neither, the value is empty, and its minimum height in PrizeFacts
  // keeps the columns level.
  const { hasFee, hasTicket } = feeParts(contest);
  const bold = { weight: 'bold', size: 14 } as const;
  return (
    <PrizeFacts
      isLeft={isLeft}
      facts={[
        {
          id: 'total-winnings',
          label: 'Total Winnings',
          value: (
            <CardText id="total-winnings-value" {...bold}>
              {formatPrizeMoneyInCrores(contest.totalPrizeAmount)}
            </CardText>
          ),
        },
        {
          id: 'entry-fee',
          label: 'Entry Fee',
          value: (
            <>
              {hasFee ? (
                <CardText id="entry-fee-value" {...bold}>
                  {`${feeCut(fee)}${hasTicket ? ' OR' : ''}`}
                </CardText>
              ) : null}
              {hasTicket ? (
                <View {...setTestIdPlatform('entry-fee-ticket')}>
                  <TicketIcon height={14} />
                </View>
              ) : null}
            </>
          ),
          more: <CoinsAndCash contest={contest} fee={fee} />,
        },
        {
          id: 'contest-size',
          label: 'Contest Size',
          value: (
            <CardText id="contest-size-value" {...bold}>
              {contestSize(contest, matchStatus)}
            </CardText>
          ),
        },
      ]}
    />
  );
}
