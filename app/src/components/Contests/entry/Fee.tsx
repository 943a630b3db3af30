/*
 * Draws the entry fee of a contest from an EntryFee that its caller has already worked out; no
 * price is decided here. Fee handles the free and choice kinds first and returns early, and what
 * is left becomes a row of optional pieces: sum, former sum, separator, ticket. The pieces come
 * back in a fragment, so spacing and direction belong to the parent view.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { feeAsSent } from '@/core/helpers/money';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText, type CardTextProps } from '@/ui/text/CardText';
import { colors, fontSize, Resp } from '@/ui/theme/LegacyTheme';
import type { EntryFee } from '../contestFacts';
import { TicketIcon } from './TicketIcon';

/**
 * The text props replace the defaults of the main sum one by one; ticketHeight goes to the ticket
 * alone and has no effect on the text.
 */
export type FeeLook = Pick<CardTextProps, 'size' | 'weight' | 'color'> & { ticketHeight?: number };

type FeeProps = {
  contestId: number;
  fee: EntryFee;
  /** Between the fee and the ticket. */
  separator?: string;
  look?: FeeLook;
  /** Opens the choice of a fee. */
  onChoose?: () => void;
};

/**
 * The fee may be undefined here and is still handed to feeAsSent, whereas the plain row leaves the
 * sum out in that case.
 */
function ChooseFee({ fee, onChoose }: { fee?: number; onChoose?: () => void }) {
  return (
    <TouchableOpacity role="button" hitSlop={8} onPress={onChoose} style={styles.choice}>
      <CardText weight="bold" size={Resp(fontSize.Size13)} color={colors.textBlue}>
        {feeAsSent(fee)}
      </CardText>
      <Svg width={7} height={9} viewBox="0 0 7 9">
        <Path d="M0 0 7 4.5 0 9Z" fill={colors.textBlue} />
      </Svg>
    </TouchableOpacity>
  );
}

/** What a contest costs, in one line: a sum, the former one struck through, a ticket. Its owner lays it out. */
export function Fee({ contestId, fee, separator = 'OR', look, onChoose }: FeeProps) {
  // Each part of the look falls back by itself, so a caller that passes only a colour keeps the
  // bold weight and the default size.
  const text = {
    weight: look?.weight ?? 'bold',
    size: look?.size ?? Resp(fontSize.Size15),
    color: look?.color ?? colors.textGrayDarker8,
  } as const;
  if (fee.kind === 'free') {
    return (
      <CardText id="entry-fee-free" {...text}>
        Free
      </CardText>
    );
  }
  // From here on the kind is neither free nor choice, which is what lets the code below read
  // formerFee and takesTicket.
  if (fee.kind === 'choice') return <ChooseFee fee={fee.fee} onChoose={onChoose} />;
  // The secondary texts scale with the main sum: a look of size 16 gives 12 for the former fee and
  // the separator.
  const small = { size: text.size * 0.75 };
  // Compared with undefined and not by truth, so a fee of 0 would still be printed. Without a sum
  // the separator goes too, and a ticket stands alone.
  const hasFee = fee.fee !== undefined;
  return (
    <>
      {hasFee ? (
        <CardText id={TestIds.Contests.entryFee(contestId)} {...text}>
          {feeAsSent(fee.fee)}
        </CardText>
      ) : null}
      {fee.formerFee === undefined ? null : (
        <CardText
          id={TestIds.Contests.discountedEntryFee(contestId)}
          {...small}
          color={colors.fontStrikethrough}
          style={styles.former}
        >
          {feeAsSent(fee.formerFee)}
        </CardText>
      )}
      {fee.takesTicket && hasFee ? (
        <CardText {...small} color={colors.textGrayDarker4}>
          {separator}
        </CardText>
      ) : null}
      {fee.takesTicket ? <TicketIcon height={look?.ticketHeight} /> : null}
    </>
  );
}

const styles = StyleSheet.create({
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
