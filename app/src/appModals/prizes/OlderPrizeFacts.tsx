import { View } from 'react-native';
import { CoinsEntryInfo } from '@/components/Contests/entry/CoinsEntryInfo';
import { TicketIcon } from '@/components/Contests/entry/TicketIcon';
import { feeCut, formatPrizeMoneyInCrores } from '@/core/helpers/money';
import type { ContestRecord } from '@/core/records/contests';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { PrizeFacts } from './PrizeFacts';
import { contestSize, feeParts } from './prizeRules';
import { useFeeNow } from './useFeeNow';

type OlderPrizeFactsProps = { contest: ContestRecord; matchStatus?: number; isLeft?: boolean };

export function OlderPrizeFacts({ contest, matchStatus, isLeft }: OlderPrizeFactsProps) {
  const { hasFee, hasTicket } = feeParts(contest);
  const fee = useFeeNow(contest);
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
          more: <CoinsEntryInfo contest={contest} />,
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
