/*
 * Draws one row for each part of the balance that expires: its amount, then a countdown that
 * PromoCashExpiryTimer keeps current. The last row also carries an info icon, and a tap on it
 * toggles one tooltip under the rows through useHint. The list is drawn in the order it comes in,
 * without sorting or filtering, so the caller has to drop the parts that shouldn't show.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { feeCut } from '@/core/helpers/money';
import type { WalletInfo } from '@/core/records/money';
import { Tooltip } from '@/ui/common/Tooltip';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform, TestIds } from '@/ui/testIds/TestIds';
import { Title } from '@/ui/text/Title';
import { base } from '@/ui/theme/DesignTokens';
import { PromoCashExpiryTimer } from './PromoCashExpiryTimer';
import { useHint } from './useHint';

/**
 * The ids of the amounts count from 1, not from 0: the first row asks for expiryText(1).
 */
const ids = TestIds.PromoCashExpiry;
/**
 * Serves as the tooltip's text and also as the label a screen reader gives the icon, which has no
 * text of its own.
 */
const HINT = 'Use this amount to join cash contest before expiry';

/** The parts of the balance that end some day. */
export function ExpiryBox({ chunks }: { chunks: WalletInfo['promoCashBalance']['promoCashExpiry'] }) {
  // One state for the whole box, since only the last row has an icon to toggle it. An empty list
  // would leave no icon at all; WalletBalanceCard doesn't render the box then.
  const { isShown, toggle } = useHint();
  return (
    <View style={styles.box}>
      {chunks.map(({ amount, expiry }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two parts may end at the same moment
        <View key={`${expiry}-${index}`} style={styles.row}>
          <Title
            {...setTestIdPlatform(ids.expiryText(index + 1), `₹ ${amount}`)}
            title={`${feeCut(amount)} `}
            textType="title12"
            weight="bold"
            color={base.dark200}
          />
          <PromoCashExpiryTimer matchStartTime={expiry} />
          {index === chunks.length - 1 ? (
            <TouchableOpacity
              accessibilityLabel={HINT}
              role="button"
              hitSlop={12}
              onPress={toggle}
              style={styles.info}
            >
              <Icon name="information-circle-outline" size={15} color={base.dark400} />
            </TouchableOpacity>
          ) : null}
        </View>
      ))}
      {isShown ? (
        <Tooltip
          {...setTestIdPlatform(ids.toolTipExpiryText, HINT)}
          title={HINT}
          position="topRight"
          tooltipSize="tooltipLg"
          bgColor={base.dark200}
          textColor={base.light0}
          styleProps={styles.tooltip}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 6, marginTop: 14, padding: 10, borderRadius: 8, backgroundColor: base.yellow920 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  info: { marginLeft: 6 },
  tooltip: { alignSelf: 'flex-end' },
});
