/*
 * Lays out a one-line notice: a crown, a sentence with the amount still to play, and a link with
 * an arrow. It holds no state and decides nothing; VipGate chooses whether it appears and what the
 * tap does. The parts carry test ids of their own, so a test can find the amount apart from the
 * words around it.
 */
import { StyleSheet, View } from 'react-native';
import { Msg } from '@/core/constants/Msg';
import { Buttons } from '@/ui/buttons/Buttons';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { VipCrown } from '../../Commons/VipCrown';

/**
 * The sentence is put together from playFor, the amount and becomeVip, in that order, so the texts
 * have to read on from one another.
 */
const { playFor, becomeVip, knowMore } = Msg.NON_VIP;
const ids = TestIds.VipExclusive;

/** How much a user has still to play to count for a leaderboard of the VIP club. */
export function LBVipGatePanel({ amount, onPress }: { amount: number; onPress: () => void }) {
  const text = { size: 12, color: colors.textWhite } as const;
  return (
    <View style={styles.panel}>
      <View {...setTestIdPlatform(ids.vipCrownImg, 'VIP')}>
        <VipCrown size={20} />
      </View>
      <CardText {...text} style={styles.sentence}>
        <CardText id={ids.playFor}>{playFor}</CardText>
        <CardText id={ids.playAmt} weight="bold" color={colors.bgYellow}>
          {`₹${amount}`}
        </CardText>
        <CardText id={ids.onlyVipTxt}>{becomeVip}</CardText>
      </CardText>
      <Buttons
        {...setTestIdPlatform(ids.knowMoreCta, knowMore)}
        btnType="link"
        title={knowMore}
        styleProps={styles.button}
        textStyleProps={styles.link}
        onPress={onPress}
      />
      <View {...setTestIdPlatform(ids.arrow, 'More')}>
        <Icon name="chevron-forward" size={14} color={colors.bgYellow} />
      </View>
    </View>
  );
}

/**
 * The sentence takes the free width, which pushes the link and the arrow to the right edge.
 */
const styles = StyleSheet.create({
  panel: {
    minHeight: 46,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 14,
    backgroundColor: colors.bgGraydarker4v1,
  },
  sentence: { flex: 1 },
  button: { minWidth: 0, paddingHorizontal: 0 },
  link: { fontSize: 12, color: colors.bgYellow },
});
