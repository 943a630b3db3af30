import { View } from 'react-native';
import { CoinsEntryInfo } from '@/components/Contests/entry/CoinsEntryInfo';
import { TicketIcon } from '@/components/Contests/entry/TicketIcon';
import { feeCut, formatPrizeMoneyInCrores } from '@/core/helpers/money';
import type { ContestRecord } from '@/core/records/contests';
import type { MatchRecord } from '@/core/records/matches';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { PrizeFacts } from './PrizeFacts';
import { contestSize, feeParts } from './prizeRules';
import { useFeeNow } from './useFeeNow';

type OlderPrizeFactsProps = {
  contest: ContestRecord;
  match?: Partial<MatchRecord> | null;
  matchStatus?: number;
  isLeft?: boolean;
};

/** Coins pay a part of the fee as it is now, and cash the rest. */
function withPartsOf(fee: number, contest: ContestRecord): ContestRecord {
  const { efParts } = contest;
  if (!efParts) return contest;
  const bonus = Math.min(efParts.bonus, fee);
  return { ...contest, efParts: { ...efParts, bonus, cash: fee - bonus } };
}

export function OlderPrizeFacts({ contest, match, matchStatus, isLeft }: OlderPrizeFactsProps) {
  const { hasFee, hasTicket } = feeParts(contest);
  const fee = useFeeNow(contest, matchStatus ?? match?.matchStatus);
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
          more: fee ? <CoinsEntryInfo contest={withPartsOf(fee, contest)} /> : null,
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
