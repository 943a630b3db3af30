/*
 * Offers the choice between cash and ticket and the one between cash and coins, and draws the fee
 * and the ticket for plain rows as well. Both choices work alike: the marks are read from
 * join.choices, and a press reports the mode and then passes the change to flow.choose, so a mark
 * moves only with a new join. The amounts come from splitOf and the discount helpers. What is
 * worked out here is whether a chosen booster leaves enough coins for the fee.
 */
import { StyleSheet, View } from 'react-native';
import { Contest } from '@/core/constants/Contest';
import { getEntryFeeAfterDiscount } from '@/core/helpers/contest/discounts';
import { roundToTwoDecimal } from '@/core/helpers/money';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { CoinAmount } from '../../Commons/CoinAmount';
import { TicketIcon } from '../../Contests/entry/TicketIcon';
import { reachesInCash } from '../choices';
import type { JoinFlow } from '../JoinFlow';
import { type OpenJoin, splitOf } from '../openJoin';
import { ChoiceBox } from './ChoiceBox';
import { feeTexts } from './joinTexts';

const { CASH, TICKET } = Contest.ENTRY_TYPE;
const { realCashRadio, bonusCashRadio } = TestIds.JoinConfirmationModal;

type Props = { flow: JoinFlow; join: OpenJoin };

/**
 * Sends the pressed mode along with the amounts of the join as it stood before the press. Where
 * the contest has no coin part, the contest's entryFee goes out with 0 coins.
 */
function reportMode(join: OpenJoin, selectedField: 'cash' | 'cash_coin' | 'ticket') {
  const { entryFee, efParts, ticketName } = join.contest;
  // coinSplit works out these two whether or not coins are chosen. For a fee of ₹49 with 10 coins
  // in it, 39 and 10 are reported even when plain cash was pressed.
  const { coins, cash } = splitOf(join);
  const hasCoins = (efParts?.bonus ?? 0) > 0;
  Taxonomy.queue(TaxonomyEvents.JOIN_FLOW.T_CLICK_ON_JOIN_MODE, {
    userType: join.usrVip ? 1 : 2,
    selectedField,
    efeeCash: hasCoins ? cash : entryFee,
    efeeCoin: hasCoins ? coins : 0,
    efeeTicket: ticketName ?? 'NA',
  });
}

/** The fee in cash, or the ticket that stands for it. */
export function CashOrTicket({ flow, join }: Props) {
  const { contest } = join;
  const { fee, former } = feeTexts(contest, join.isDiscountValid);
  // Gives back a handler, so that calling it while the options are built chooses nothing yet.
  const choose = (entryType: typeof CASH | typeof TICKET) => () => {
    reportMode(join, entryType === TICKET ? 'ticket' : 'cash');
    flow.choose({ entryType });
  };
  // The user's pick. The contest's own entryType is BOTH whenever this choice is shown, so it
  // can't tell which option to mark.
  const { entryType } = join.choices;
  return (
    <ChoiceBox
      headerId="ticket-options-header"
      options={[
        {
          id: 'cash-option',
          label: fee,
          isChosen: entryType === CASH,
          onPress: choose(CASH),
          content: <Fee fee={fee} former={former} />,
        },
        {
          id: 'ticket-option',
          label: contest.ticketName ?? 'Ticket',
          isChosen: entryType === TICKET,
          onPress: choose(TICKET),
          content: <Ticket name={contest.ticketName} />,
        },
      ]}
    />
  );
}

/**
 * Without a name the icon is drawn with an empty text beside it.
 */
export function Ticket({ name }: { name: string | undefined }) {
  return (
    <View style={styles.inline}>
      <TicketIcon />
      <CardText id="ticket-name" weight="bold" size={12} lines={3} style={styles.ticket}>
        {name}
      </CardText>
    </View>
  );
}

/**
 * The former fee is nested in the text of the new one, so the two flow as a single text. Callers
 * leave former out when no other fee has been replaced, and then nothing is struck through.
 */
export function Fee({ fee, former, id }: { fee: string; former?: string; id?: string }) {
  return (
    <CardText id={id} weight="bold" size={15} lines={1}>
      {fee}
      {former ? (
        <CardText size={12} color={colors.fontStrikethrough}>
          {'  '}
          <CardText style={styles.former}>{former}</CardText>
        </CardText>
      ) : null}
    </CardText>
  );
}

/** The whole fee in cash, or a part of it in coins. */
export function CashOrCoins({ flow, join }: Props) {
  const { contest } = join;
  const { useCoins } = join.choices;
  // Only coinsForBooster depends on the present choice. With 50 coins held and 10 in the fee, it
  // is 50 while cash is chosen and 40 once coins pay.
  const { coins, cash, coinsForBooster } = splitOf(join);
  const fee = getEntryFeeAfterDiscount(contest, join.isDiscountValid) ?? 0;
  // Without enough cash the cash option is disabled, and the coin option is then kept open
  // whatever the booster costs. So at least one of the two can be pressed.
  const paysCash = reachesInCash(join);
  const booster = join.perks.find(({ id }) => id === join.choices.perkId);
  // While cash is chosen, coinsForBooster is all that the user holds, and what the booster leaves
  // of it must cover the coins in the fee. With 50 held and 10 in the fee, a booster at 45 leaves
  // 5 and closes the coin option; one at 40 leaves exactly 10 and doesn't. Once coins are chosen,
  // their share is already taken off, so the test is skipped.
  const boosterTakesCoins = !!booster && !useCoins && coinsForBooster - booster.cost < coins;
  const choose = (withCoins: boolean) => () => {
    reportMode(join, withCoins ? 'cash_coin' : 'cash');
    flow.choose({ useCoins: withCoins });
  };
  // Undefined without a valid discount, so that Fee shows a single price.
  const former = join.isDiscountValid ? `₹ ${roundToTwoDecimal(contest.entryFee)}` : undefined;
  // What a VIP would pay, shown only to users who aren't one. Both parts are compared with
  // undefined below, so a part of 0 still counts as known.
  const { vbonus, vcash } = contest.efParts ?? {};
  return (
    <>
      <ChoiceBox
        headerId="bonus-cash-options-header"
        options={[
          {
            id: realCashRadio,
            label: `₹${roundToTwoDecimal(fee)}`,
            isChosen: !useCoins,
            isDisabled: !paysCash,
            onPress: choose(false),
            content: <Fee fee={`₹ ${roundToTwoDecimal(fee)}`} former={former} />,
          },
          {
            id: bonusCashRadio,
            label: `${coins} coins and ₹${roundToTwoDecimal(cash)}`,
            isChosen: useCoins,
            isDisabled: paysCash && boosterTakesCoins,
            onPress: choose(true),
            content: (
              <CoinAmount
                id={`bonuscash-entry-fee-${contest.contestId}`}
                amount={coins}
                more={` + ₹${roundToTwoDecimal(cash)}`}
                weight="bold"
                size={14}
              />
            ),
          },
        ]}
      />
      {join.usrVip || vbonus === undefined || vcash === undefined ? null : (
        <View style={styles.vip}>
          <CardText id={`vip-label-${contest.contestId}`} size={11}>
            {'For VIP users:  '}
          </CardText>
          <CoinAmount
            id={`vip-entry-fee-${contest.contestId}`}
            amount={vbonus}
            more={` + ₹${roundToTwoDecimal(vcash)}`}
            size={11}
          />
          <CardText id={`vip-benefit-${contest.contestId}`} size={9} style={styles.benefit}>
            Play more to gain VIP benefits
          </CardText>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  inline: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  ticket: { flexShrink: 1, maxWidth: 110 },
  former: { textDecorationLine: 'line-through' },
  vip: {
    flexDirection: 'row',
    alignItems: 'center',
    flexWrap: 'wrap',
    rowGap: 4,
    padding: 8,
    borderBottomLeftRadius: 6,
    borderBottomRightRadius: 6,
    backgroundColor: colors.bgYellowLigher6,
  },
  benefit: {
    marginLeft: 'auto',
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 2,
    backgroundColor: colors.bgYellowLigher2,
  },
});
