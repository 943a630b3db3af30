/*
 * Draws the card of the main booster: picture, name and cost on the left, and on the right the
 * amount still needed. The figures pass through `shownAmount`, on screen as in the test labels, so
 * the two agree.
 */
import { StyleSheet, View } from 'react-native';
import { setTestIdPlatform, TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { BonusAmount } from './BonusAmount';
import { BoosterIcon } from './BoosterIcon';
import { type HeroPerk, STRIP_COLOR, shownAmount } from './perks';

const ids = TestIds.LoyaltyPoints;
/**
 * The picture straddles the edge of the coloured strip, which is 36 wide: it runs from 15 to 15 +
 * 42 = 57, and the texts start at 57 + 12 = 69.
 */
const gap = { marginLeft: 15, marginRight: 12 };

/**
 * The default name covers only a missing field; null would pass through.
 */
export function HeroBooster({
  booster: { perkName = '', perkIcon, defaultCost, coinNeeded },
}: {
  booster: HeroPerk;
}) {
  const needed = shownAmount(coinNeeded);
  return (
    <View style={styles.card}>
      <View style={styles.strip} />
      <BoosterIcon uri={perkIcon} id={ids.heroBoosterImg} size={42} gap={gap} />
      <View style={styles.texts}>
        <CardText id={ids.heroBoosterHeader} weight="bold" size={15} color={colors.textGrayDarker9} lines={1}>
          {perkName}
        </CardText>
        <BonusAmount
          amount={defaultCost}
          testIds={setTestIdPlatform(ids.heroBoosterSubHeader, `${shownAmount(defaultCost)}`)}
        />
      </View>
      <View {...setTestIdPlatform(ids.heroBoosterRequiredLps, `need ${needed} more`)} style={styles.need}>
        <CardText size={11} color={colors.textGrayDarker5}>
          need
        </CardText>
        <BonusAmount amount={coinNeeded} isBold />
        <CardText size={11} color={colors.textGrayDarker5}>
          more
        </CardText>
      </View>
    </View>
  );
}

/**
 * `overflow: 'hidden'` cuts the strip and the block on the right to the card's rounded corners.
 * That block stretches itself to the full height, against the row's centring.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 16,
    height: 76,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: colors.bgWhite,
  },
  strip: { position: 'absolute', left: 0, top: 0, bottom: 0, width: 36, backgroundColor: STRIP_COLOR },
  texts: { flex: 1, gap: 5 },
  need: {
    alignSelf: 'stretch',
    justifyContent: 'center',
    alignItems: 'center',
    gap: 2,
    paddingHorizontal: 14,
    backgroundColor: STRIP_COLOR,
  },
});
