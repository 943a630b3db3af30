/*
 * Shows the batches of bonus cash that end soon, in a row that scrolls sideways, each with its
 * remaining time and amount. The outer section decides whether there is anything to show, and the
 * carousel inside it owns the clock. On each tick the carousel draws again, passes the same moment
 * to every pill, and drops the batches whose time has come.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { CoinsHistory } from '@/core/api/operations/money';
import { useSecondTick } from '@/ui/hooks/useSecondTick';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { windowSize } from '@/ui/theme/windowSize';
import { BonusCashLabel } from '../BonusCashLabel';
import { commonStyles } from '../commonStyles';
import { ExpiryTimerPill } from '../ExpiryTimerPill';
import { SectionTitle } from '../SectionTitle';
import { SplitAmount } from '../SplitAmount';

/**
 * The field may be missing from the reply, so the section checks it before the carousel maps over
 * it.
 */
type Props = { data: CoinsHistory['expiringSoon'] };

/** Over the first two batches, whichever of them are left. */
const POSITION_LABELS = ['Expiring ', 'Expiring soon'];

/** The batches side by side, three to a screen. One whose time is up makes room. */
function ExpiringCarousel({ data }: Props) {
  // The clock lives here and not in the section, so the title is not drawn again with each tick,
  // and nothing ticks when there are no batches.
  const now = useSecondTick();
  // An ended batch gives null instead of being filtered out, so the others keep their positions,
  // and with them their keys, labels and pill style. When batch 0 ends, batch 1 stays "Expiring
  // soon". The negated comparison also hides a batch without a time, because comparing with
  // undefined is false.
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.carousel}>
      {data.map(({ expiryTime, coins }, position) =>
        !(now < expiryTime) ? null : (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: two batches may end at the same moment
            key={`${expiryTime}-${position}`}
            style={[styles.batch, position < data.length - 1 && styles.separated]}
          >
            <CardText
              weight="bold"
              size={11}
              color={colors.textGrayDarker4}
              style={commonStyles.positionLabel}
            >
              {POSITION_LABELS[position] ?? ''}
            </CardText>
            <ExpiryTimerPill expiryTime={expiryTime} isTransparent={position > 0} currentTimeStamp={now} />
            <View style={styles.amount}>
              <SplitAmount amount={coins} className="expiringAmnt" />
              {position ? null : <BonusCashLabel />}
            </View>
          </View>
        ),
      )}
    </ScrollView>
  );
}

/**
 * Missing and empty data both leave out the whole section, title included.
 */
export function ExpiringSoonSection({ data }: Props) {
  if (!data?.length) return null;
  return (
    <View style={commonStyles.section}>
      <SectionTitle
        id="bonus_expiry_text"
        title="Bonus cash expiring soon"
        subtitle="make best use of your Bonus Cash before expired"
      />
      <ExpiringCarousel data={data} />
    </View>
  );
}

/**
 * The negative margin cancels the 16 of side padding from the shared section style, so the row
 * spans the full window and three thirds fit: 130 each at a width of 390.
 */
const styles = StyleSheet.create({
  carousel: { marginHorizontal: -16 },
  batch: { width: windowSize.width / 3, paddingLeft: 16, paddingRight: 8 },
  separated: { borderRightWidth: 1, borderRightColor: colors.borderGrayLighter7 },
  amount: { marginTop: 8 },
});
