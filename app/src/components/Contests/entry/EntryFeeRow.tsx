import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { formatMoney } from '@/core/helpers/MatchCenter';
import type { ContestRecord } from '@/core/records/contests';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors, fontSize, Resp } from '@/ui/theme/LegacyTheme';
import { type EntryFee, entryFeeOf } from '../contestFacts';
import { TicketIcon } from './TicketIcon';

type EntryFeeRowProps = {
  contest: ContestRecord;
  isDiscounted: boolean;
  /** Between the fee and the ticket. */
  separator?: string;
  /** Opens the choice of a fee; without it the fee is plain text. */
  onChooseFee?: () => void;
};

function FeeChoice({ fee, onPress }: { fee?: number; onPress?: () => void }) {
  return (
    <TouchableOpacity role="button" onPress={onPress} style={styles.choice}>
      <CardText weight="bold" size={Resp(fontSize.Size13)} color={colors.textBlue}>
        {formatMoney(fee)}
      </CardText>
      <Svg width={7} height={9} viewBox="0 0 7 9">
        <Path d="M0 0 7 4.5 0 9Z" fill={colors.textBlue} />
      </Svg>
    </TouchableOpacity>
  );
}

function PaidFee({ fee, id, separator }: { fee: Extract<EntryFee, { kind: 'paid' }> } & Ids) {
  const { formerFee, takesTicket } = fee;
  const hasFee = fee.fee !== undefined;
  return (
    <>
      {hasFee ? (
        <CardText
          id={TestIds.Contests.entryFee(id)}
          weight="bold"
          size={FEE_SIZE}
          color={colors.textGrayDarker8}
        >
          {formatMoney(fee.fee)}
        </CardText>
      ) : null}
      {formerFee === undefined ? null : (
        <CardText
          id={TestIds.Contests.discountedEntryFee(id)}
          size={Resp(fontSize.Size11)}
          color={colors.fontStrikethrough}
          style={styles.former}
        >
          {formatMoney(formerFee)}
        </CardText>
      )}
      {takesTicket && hasFee ? (
        <CardText size={Resp(fontSize.Size11)} color={colors.textGrayDarker4}>
          {separator}
        </CardText>
      ) : null}
      {takesTicket ? <TicketIcon /> : null}
    </>
  );
}

type Ids = { id: number; separator: string };

/** What a contest costs, at the right of a card. */
export function EntryFeeRow({ contest, isDiscounted, separator = 'OR', onChooseFee }: EntryFeeRowProps) {
  const fee = entryFeeOf(contest, { isDiscounted, mayChoose: !!onChooseFee });
  return (
    <View style={styles.row}>
      {fee.kind === 'free' ? (
        <CardText id="entry-fee-free" weight="bold" size={FEE_SIZE} color={colors.textGrayDarker8}>
          Free
        </CardText>
      ) : null}
      {fee.kind === 'choice' ? <FeeChoice fee={fee.fee} onPress={onChooseFee} /> : null}
      {fee.kind === 'paid' ? <PaidFee fee={fee} id={contest.contestId} separator={separator} /> : null}
    </View>
  );
}

const FEE_SIZE = Resp(fontSize.Size15);

const styles = StyleSheet.create({
  row: { minWidth: 65, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 4 },
  former: { textDecorationLine: 'line-through' },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.borderBlue,
    backgroundColor: colors.bgWhite,
  },
});
