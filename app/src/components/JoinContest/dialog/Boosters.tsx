/*
 * Draws a strip of booster cards that scrolls sideways, under a header with the coins that are
 * left for boosters. It keeps no state: the parent passes the perks on offer, the id of the chosen
 * one and the coins, and a press hands the whole perk back through onPress. Whether that press
 * chooses the booster or takes it back is the parent's decision, so the marks on the cards move
 * only when new props arrive.
 */
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import type { BoosterPerk } from '@/core/records/money';
import { Picture } from '@/ui/common/Picture';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { CoinAmount, coinText } from '../../Commons/CoinAmount';
import { RadioDot } from '../../Commons/RadioDot';

const { JoinConfirmationModal: ids } = TestIds;

type BoostersProps = {
  perks: readonly BoosterPerk[];
  /**
   * Undefined while no booster is chosen; no card is marked then.
   */
  chosen: number | undefined;
  /**
   * What a booster may cost now, which can be less than the user holds. With 50 coins held and 20
   * of them paying a part of the fee, this is 30, and the header says 30 too.
   */
  coins: number;
  onPress: (perk: BoosterPerk) => void;
};

/** Boosters that the user's coins can buy for this join. A chosen one can always be taken back. */
export function Boosters({ perks, chosen, coins, onPress }: BoostersProps) {
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <CardText id={ids.joinConfirmationBoosterTitle} weight="bold" size={13}>
          Apply Booster
        </CardText>
        <View {...setTestIdPlatform(ids.userPoints, `You have ${coinText(coins)}`)} style={styles.purse}>
          <CardText size={11} color={colors.textGrayDarker6}>
            You have
          </CardText>
          <CoinAmount amount={coins} weight="bold" />
        </View>
      </View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
        {perks.map((perk) => {
          const isChosen = perk.id === chosen;
          // A chosen booster stays live even when it costs more than the coins, or the user
          // couldn't take it back. With 30 coins, a chosen one at 40 can still be pressed, while
          // another at 40 is dimmed and disabled. One at exactly 30 can be bought.
          const isAffordable = isChosen || perk.cost <= coins;
          return (
            <TouchableOpacity
              key={perk.id}
              {...setTestIdPlatform(ids.joinConfirmationBoosterIcon(perk.id), perk.name)}
              role="checkbox"
              aria-checked={isChosen}
              disabled={!isAffordable}
              onPress={() => onPress(perk)}
              style={[styles.card, isChosen && styles.chosen, !isAffordable && styles.tooDear]}
            >
              <View style={styles.edge} />
              <Picture uri={perk.imgUrl} contentFit="contain" style={styles.ring} />
              <View>
                <CardText
                  id={ids.joinConfirmationBoosterName(perk.id)}
                  weight="bold"
                  size={12}
                  lines={1}
                  style={styles.name}
                >
                  {perk.name}
                </CardText>
                <CoinAmount
                  id={ids.joinConfirmationBoosterCoins(perk.id)}
                  amount={perk.cost}
                  weight="bold"
                  size={11}
                />
              </View>
              <RadioDot isChosen={isChosen} size={16} />
            </TouchableOpacity>
          );
        })}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginTop: 14 },
  header: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  purse: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  cards: { gap: 10, paddingVertical: 10 },
  card: {
    height: 54,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 9,
    paddingHorizontal: 12,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.borderGrayLighter5,
    backgroundColor: colors.bgWhite,
  },
  chosen: { borderColor: colors.borderYellow },
  tooDear: { opacity: 0.5 },
  edge: {
    position: 'absolute',
    left: 0,
    top: 0,
    bottom: 0,
    width: 5,
    backgroundColor: colors.bgBlueLighter1,
  },
  ring: { width: 34, height: 34 },
  name: { maxWidth: 110 },
});
