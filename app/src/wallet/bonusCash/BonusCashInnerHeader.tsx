/*
 * Draws the strip that states the rupee value of one bonus cash, with a help button beside it. The
 * caller supplies both the value and the function that opens the explanation, so the strip reads
 * no store. A missing value is shown as ₹0. The sentence is split into bold and plain pieces,
 * which is why the test label repeats it as one string.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { showCoinsModal } from '@/core/actions/coinsModalActions';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform, TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { CoinIcon } from './CoinIcon';

type Props = {
  /** Rupees. */
  cashToSpendForOneCoin?: number;
  /**
   * Takes the same options as the action of that name, which is imported for its type only;
   * calling it does whatever the caller has bound to it.
   */
  showCoinsModal: (options: Parameters<typeof showCoinsModal>[0]) => void;
};

const { bonusRateOfEarningMsg, bonusROECTA } = TestIds.BonusCash;
/**
 * Accepts numbers only, so the fixed 1 is passed in braces: bare JSX text would be a string.
 */
const Strong = ({ children }: { children: number }) => <CardText weight="bold">{children}</CardText>;

/** What one bonus cash is worth. */
export const BonusCashInnerHeader = ({ cashToSpendForOneCoin = 0, showCoinsModal }: Props) => (
  <View style={styles.strip}>
    <CoinIcon />
    <CardText
      {...setTestIdPlatform(bonusRateOfEarningMsg, `1 Bonus Cash = ₹${cashToSpendForOneCoin}`)}
      size={13}
      color={colors.textWhite}
    >
      <Strong>{1}</Strong>
      {' Bonus Cash = ₹'}
      <Strong>{cashToSpendForOneCoin}</Strong>
      {' *'}
    </CardText>
    <TouchableOpacity
      {...setTestIdPlatform(bonusROECTA, 'What is bonus cash?')}
      role="button"
      hitSlop={12}
      onPress={() => showCoinsModal({ infoBtnClicked: 'yes' })}
    >
      <Icon name="help-circle" size={16} color={colors.textWhite} />
    </TouchableOpacity>
  </View>
);

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    height: 36,
    backgroundColor: colors.bgBlack,
  },
});
