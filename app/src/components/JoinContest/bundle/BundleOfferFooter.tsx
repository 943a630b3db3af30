/*
 * Sums up the ticked contests and sends the choice on to be priced. The list above owns the ticks
 * and passes the chosen contests in, and the amounts are worked out anew on every render. Pressing
 * the button hands the selection to the flow's `validate`, which decides what the user sees next.
 * The same amounts go into the reports of loading and of pressing.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { feeCut } from '@/core/helpers/money';
import { CtaButton } from '@/ui/buttons/CtaButton';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { ContestCheckBox } from '../../Contests/prize/ContestCheckBox';
import type { BundleViewProps } from './BundleWindow';
import { amountsOf, idsOf, type OfferedContest, selectionOf } from './bundleAmounts';
import { DiscountTag } from './DiscountTag';
import { reportBundle } from './openBundle';

const { bundleJoinValidateBtn, bundleOverlaySelectAll } = TestIds.Contests;

type Props = BundleViewProps & { chosen: readonly OfferedContest[]; onSelectAll: () => void };

/** What the ticked contests cost together, and the way on. */
export function BundleOfferFooter({ flow, bundle, chosen, onSelectAll }: Props) {
  const { matchId, offer } = bundle;
  const { bundledContests, intentContests } = offer;
  // Counts what is on offer, not what is ticked: with two of three ticked the label still says "3
  // contests", and "Select All" is checked only once the two numbers match.
  const count = bundledContests.length;
  const { total, ...discount } = amountsOf(offer, chosen);
  const { discountPercentage, discountedAmount, amountSaved } = discount;
  // A total of 0, as when nothing is ticked, is shown as a bare 0 and isn't struck through, since
  // there is no former price to cross out.
  const actualAmount = total ? feeCut(total) : 0;
  const amounts = { totalAmount: total, ...discount, actualAmount };
  const contests = idsOf(bundledContests);
  // The empty dependency list makes this one report per mount, with the amounts of the first
  // render. Later ticks change the amounts but don't send it again.
  useEffect(() => reportBundle('T_BUNDLE_CONTEST_LOAD', bundle, { contests }, { amounts }), []);

  // `contests` holds the ids of everything on offer, while the selection holds just the chosen
  // ones, so a report shows both. The promise isn't awaited: `validate` puts its outcome into the
  // flow.
  const join = () => {
    const selection = selectionOf(matchId, offer, chosen);
    void flow.validate(selection);
    reportBundle('T_CLICK_ON_JOIN_BUNDLE', bundle, { contests, selectedData: selection }, { amounts });
  };

  // The button rounds up to whole rupees, so 90.25 reads "Join with ₹91". It is disabled while
  // nothing is ticked, so `join` isn't reached with an empty choice.
  return (
    <View style={styles.footer}>
      <View style={styles.row}>
        <View {...setTestIdPlatform(bundleOverlaySelectAll())} accessible={false} style={styles.all}>
          <ContestCheckBox isLarge isChecked={chosen.length === count} onChange={onSelectAll} />
          <View>
            <CardText weight="medium" size={13} color={colors.textGrayDarker9}>
              Select All
            </CardText>
            <CardText size={11} color={colors.textGrayDarker5}>
              {`${count} contest${count > 1 ? 's' : ''}`}
            </CardText>
          </View>
        </View>
        <View style={styles.sums}>
          <CardText size={12} color={colors.textGrayDarker6}>
            {'Actual Amount: '}
            <CardText id="actual-amount" weight="bold" style={total > 0 && styles.former}>
              {actualAmount}
            </CardText>
          </CardText>
          <DiscountTag id="total-discount" percentage={discountPercentage} off=" Off" saved={amountSaved} />
        </View>
      </View>
      {intentContests.length ? (
        <CardText size={10} color={colors.textGrayDarker5}>
          *On extra contests
        </CardText>
      ) : null}
      <CtaButton
        type="greenBtn"
        size="sm"
        fontSize={17.5}
        text={`Join with ₹${Math.ceil(Number(discountedAmount))}`}
        disabled={!chosen.length}
        testID={bundleJoinValidateBtn()}
        onPress={join}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {
    gap: 10,
    padding: 12,
    borderTopWidth: 1,
    borderTopColor: colors.borderGrayLighter5,
    backgroundColor: colors.bgWhite,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    flexWrap: 'wrap',
    gap: 10,
  },
  all: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  sums: { alignItems: 'flex-end', gap: 5 },
  former: { textDecorationLine: 'line-through' },
  button: { width: '100%', height: 42 },
});
