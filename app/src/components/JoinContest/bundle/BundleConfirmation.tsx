/*
 * Shows the contests of an offer with their price, and turns what the user ticks into the
 * selection that is confirmed or paid for. The ticks are the only local state; the chosen
 * contests, the sums and the disabled button are worked out from them anew at each render. The
 * code in the offer's message decides which of the notices, sums and buttons appear. Each button
 * goes through a handler that calls the flow and reports the click, except leaving for cash, which
 * goes straight to the flow.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ApiErrors } from '@/core/constants/ApiErrors';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { BundleConfirmationButtons } from './BundleConfirmationButtons';
import { BundleContestRow } from './BundleContestRow';
import { Alert, BundleNotice } from './BundleNotice';
import { BundleOfferBanner } from './BundleOfferBanner';
import { BundleSums } from './BundleSums';
import type { BundleViewProps } from './BundleWindow';
import { amountsOf, idsOf, percentFor, selectionOf } from './bundleAmounts';
import { DiscountTag } from './DiscountTag';
import { listHeight } from './listHeight';
import { reportBundle } from './openBundle';

const { ALL_BUNDLE_CONTEST_FULL, NO_BAL_TO_PROCEED, SOME_BAL_TO_PROCEED } = ApiErrors.CONTEST_JOIN;

/** What the service says to the choice: its price, or what stands in the way. */
export function BundleConfirmation({ flow, bundle }: BundleViewProps) {
  const { matchId, offer, hasChanged } = bundle;
  const { bundledContests, balance, msg } = offer;
  // Read from the offer once, on mount; an offer that changes later doesn't reset the ticks. It
  // holds what is left out, so a contest not listed here counts as ticked.
  const [unticked, setUnticked] = useState(() => idsOf(bundledContests.filter(({ checked }) => !checked)));
  const available = bundledContests.filter((contest) => contest.available);
  // With contests 1, 2 and 3, where 2 came unchecked and 3 is unavailable, unticked is [2],
  // available is 1 and 2, and chosen is just 1.
  const chosen = available.filter(({ contestId }) => !unticked.includes(contestId));
  // Priced from the chosen contests alone, so each tick changes the total, the discount and what
  // the button asks for.
  const sums = amountsOf(offer, chosen);
  const toPay = Number(sums.discountedAmount);
  const amounts = {
    ...sums,
    actualAmount: sums.total,
    numberofAvailableContest: available.length,
  };
  const report = (event: Parameters<typeof reportBundle>[0], data: object = {}) =>
    reportBundle(event, bundle, data, { amounts });
  // The empty list of dependencies makes this one report per mount, with the amounts of the first
  // render.
  useEffect(
    () => report('T_BUNDLE_CONTEST_CONFIRMATION_VIEW_LOAD', { contests: idsOf(bundledContests) }),
    [],
  );

  // Rows get a tick handler only in this state: a user whose balance falls short may drop contests
  // until the rest is affordable. Otherwise the choice stays as the offer set it.
  const isShort = msg?.code === NO_BAL_TO_PROCEED || msg?.code === SOME_BAL_TO_PROCEED;
  const isOver = msg?.code === ALL_BUNDLE_CONTEST_FULL;
  // Works on the latest ids, so two quick taps both count. From [2], a tap on 5 gives [2, 5], and
  // a tap on 2 then gives [5].
  const tick = (contestId: number) => () =>
    setUnticked((ids) =>
      ids.includes(contestId) ? ids.filter((id) => id !== contestId) : [...ids, contestId],
    );
  const confirm = (ctaText: string) => {
    // Taken once, so that what is confirmed and what is reported are the same selection.
    const selection = selectionOf(matchId, offer, chosen);
    void flow.confirm(selection);
    report('T_BUNDLE_CONTEST_CONFIRM_CLICK', { selectedData: selection, ctaText });
  };
  const goBack = () => {
    report('T_BUNDLE_CONTEST_BACK_CLICK');
    flow.showOffer();
  };
  const close = () => {
    report('T_BUNDLE_CLOSE_CLICK');
    flow.close();
  };
  const goOnWithCash = () => {
    // With everything unticked there would be nothing to go on with after the money has come, so
    // all available contests are taken instead.
    flow.goOnWithCash(selectionOf(matchId, offer, chosen.length ? chosen : available));
    report('T_BUNDLE_CONTEST_ADDCASH_CLICK', { msg, balance });
  };

  // With no balance to proceed, the discount tag stands in place of the sums; with all contests
  // full, neither shows. The note on a single contest goes by what is available, not by what is
  // ticked. Confirming is barred without a chosen contest, or when a known balance is below the
  // price: 40 against 45 bars it, and unticking down to 30 frees it. An unknown balance doesn't
  // bar it.
  return (
    <>
      <BundleOfferBanner offer={offer} />
      <BundleNotice offer={offer} />
      <View style={styles.heads}>
        <CardText id="total-prize-confirmation" weight="medium" size={11} color={colors.textGrayDarker6}>
          Total Prize
        </CardText>
        <CardText id="entry-fee-confirmation" weight="medium" size={11} color={colors.textGrayDarker6}>
          Entry Fee
        </CardText>
      </View>
      <ScrollView style={styles.list}>
        {bundledContests.map((contest) => (
          <BundleContestRow
            key={contest.contestId}
            contest={contest}
            discount={sums.discountPercentage}
            isTicked={!unticked.includes(contest.contestId)}
            onTick={isShort ? tick(contest.contestId) : undefined}
          />
        ))}
      </ScrollView>
      {msg?.code === NO_BAL_TO_PROCEED ? (
        <View style={styles.discount}>
          <DiscountTag
            id="discount-Percentage"
            percentage={sums.discountPercentage}
            off=" Off"
            saved={sums.amountSaved}
          />
        </View>
      ) : null}
      {msg?.code === NO_BAL_TO_PROCEED || isOver ? null : <BundleSums {...sums} />}
      {hasChanged && !msg?.code ? (
        <CardText role="alert" size={12} color={colors.textRedDarker3} style={styles.changed}>
          This offer has changed. Please check the amount.
        </CardText>
      ) : null}
      {available.length === 1 && !percentFor(offer, 1) ? (
        <View style={styles.single}>
          <Alert />
          <CardText id="single-contest-error-msg" size={12} color={colors.textGrayDarker9}>
            Sorry! No discount on single contest
          </CardText>
        </View>
      ) : null}
      {isOver ? (
        <View style={styles.over}>
          <CardText weight="bold" size={16} color={colors.textGrayDarker9}>
            Oops! you missed the shot
          </CardText>
          <CardText size={12} color={colors.textGrayDarker6}>
            Keep checking for upcoming offers
          </CardText>
        </View>
      ) : null}
      <BundleConfirmationButtons
        offer={offer}
        toPay={toPay}
        hasAvailable={available.length > 0}
        isDisabled={!chosen.length || (balance !== undefined && balance < toPay)}
        onConfirm={confirm}
        onBack={goBack}
        onClose={close}
        onAddCash={flow.leaveForCash}
        onCashAdded={goOnWithCash}
      />
    </>
  );
}

const styles = StyleSheet.create({
  heads: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 14,
    paddingVertical: 8,
    backgroundColor: colors.bgGrayLighter7,
  },
  list: { flexGrow: 0, flexShrink: 1, maxHeight: listHeight },
  discount: { padding: 14, paddingBottom: 0 },
  single: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 14, paddingTop: 10 },
  changed: { paddingHorizontal: 14, paddingTop: 10 },
  over: { alignItems: 'center', gap: 4, paddingTop: 14 },
});
