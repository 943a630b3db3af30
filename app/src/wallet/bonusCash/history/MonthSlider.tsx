/*
 * Draws a bar with the chosen month's name between two arrows that walk through the list of
 * months. It keeps no state of its own: the index and both setters are props, so a press changes
 * the parent's state and the new index comes back with the next render. The same press drops the
 * status filter and queues an analytics event.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { CoinsOfMonth } from '@/core/api/operations/money';
import { LoyaltyEnums } from '@/core/constants/LoyaltyEnums';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform, TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import type { TransactionStatus } from '../bonusButtons';

type Props = {
  data: CoinsOfMonth[];
  activeMonthIndex: number;
  setActiveMonth: (index: number) => void;
  setActiveStatus: (status: TransactionStatus) => void;
  isVip: boolean;
};

/** The newest month comes first in the list, so the left arrow leads on in it. */
const arrows = {
  left: { step: 1, testId: TestIds.BonusCash.bonusPrePage, text: 'Month before' },
  right: { step: -1, testId: TestIds.BonusCash.bonusNextPage, text: 'Month after' },
};

export function MonthSlider({ data, activeMonthIndex, setActiveMonth, setActiveStatus, isVip }: Props) {
  // An index outside the list gives undefined here and an empty label instead of a crash.
  const month = data[activeMonthIndex]?.month;
  const arrow = (side: keyof typeof arrows) => {
    const { step, testId, text } = arrows[side];
    const next = activeMonthIndex + step;
    // At index 0 the right arrow would lead to -1, and with three months the left arrow at index 2
    // would lead to 3. Neither entry exists, so an empty view of the same size takes the arrow's
    // place and keeps the month's name centred.
    if (!data[next]) return <View style={styles.arrow} />;
    const move = () => {
      setActiveMonth(next);
      setActiveStatus(LoyaltyEnums.ActiveTransactionStatus.None);
      // The name sent is that of the month being left, since it was read in the render before the
      // press.
      Taxonomy.queue(TaxonomyEvents.BONUSCASH.T_CLICK_ON_MONTH_SLIDER, {
        arrow_click: side,
        month_name: month,
        userType: isVip,
      });
    };
    return (
      <TouchableOpacity
        {...setTestIdPlatform(testId, text)}
        role="button"
        hitSlop={8}
        onPress={move}
        style={styles.arrow}
      >
        <Icon
          name="chevron-forward"
          size={18}
          color={colors.textGrayDarker7}
          style={side === 'left' && styles.turned}
        />
      </TouchableOpacity>
    );
  };
  return (
    <View style={styles.row}>
      {arrow('left')}
      <CardText id="selected_month" weight="bold" size={14} color={colors.textGrayDarker9}>
        {month}
      </CardText>
      {arrow('right')}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderRadius: 8,
    backgroundColor: colors.bgGrayLighter7,
  },
  arrow: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  turned: { transform: [{ rotate: '180deg' }] },
});
