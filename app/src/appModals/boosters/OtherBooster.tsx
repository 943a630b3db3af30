/*
 * Draws the small card of a further booster, with picture, name and cost but no amount needed.
 */
import { StyleSheet, View } from 'react-native';
import { setTestIdPlatform, TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { BonusAmount } from './BonusAmount';
import { BoosterIcon } from './BoosterIcon';
import { type Booster, STRIP_COLOR, shownAmount } from './perks';

const ids = TestIds.LoyaltyPoints;
/**
 * The picture runs from 9 to 9 + 30 = 39, across the edge of the strip, which is 24 wide; the
 * texts start at 39 + 9 = 48.
 */
const gap = { marginLeft: 9, marginRight: 9 };

/**
 * `position` goes into the test ids only, and keeps them distinct within the row. The overlay
 * counts it from 1.
 */
type Props = { booster: Booster; position: number };

export const OtherBooster = ({ booster: { perkName = '', perkIcon, defaultCost }, position }: Props) => (
  <View style={styles.card}>
    <View style={styles.strip} />
    <BoosterIcon uri={perkIcon} id={ids.otherBoosterImg(position)} size={30} gap={gap} />
    <View style={styles.texts}>
      <CardText
        id={ids.otherBoosterHeader(position)}
        weight="bold"
        size={12}
        color={colors.textGrayDarker9}
        lines={1}
      >
        {perkName}
      </CardText>
      <BonusAmount
        amount={defaultCost}
        testIds={setTestIdPlatform(ids.otherBoosterSubHeader(position), `${shownAmount(defaultCost)}`)}
      />
    </View>
  </View>
);

/**
 * The width is fixed because the cards sit in a row that scrolls sideways. It leaves 150 - 48 - 8
 * = 94 for the name, which is held to one line.
 */
const styles = StyleSheet.create({
  card: {
    width: 150,
    height: 60,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: colors.bgWhite,
  },
  strip: { position: 'absolute', left: 0, top: 0, bottom: 0, width: 24, backgroundColor: STRIP_COLOR },
  texts: { flex: 1, gap: 4, paddingRight: 8 },
});
