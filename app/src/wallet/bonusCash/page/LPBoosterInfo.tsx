/*
 * Shows the perks from the reply as a grid of cards, two to a row, with picture, name and price in
 * coins. The cards are for display and have no press handler. With an empty list the title still
 * stands, above an empty grid.
 */
import { StyleSheet, View } from 'react-native';
import { coinText } from '@/components/Commons/CoinAmount';
import type { ClubDetails } from '@/core/api/operations/money';
import { Picture } from '@/ui/common/Picture';
import { setTestIdPlatform, TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { CoinIcon } from '../CoinIcon';
import { commonStyles } from '../commonStyles';
import { SectionTitle } from '../SectionTitle';

const ids = TestIds.LoyaltyPoints;
/**
 * Taken from the reply's type, so a change to the perks there is checked here as well.
 */
type Perks = ClubDetails['perkInfo'];

/**
 * The perk's id goes into the test ids, which keeps the cards apart in tests, and it is the list
 * key too. The icon and the cost may be missing, in which case Picture and coinText receive
 * undefined. The stripe comes first so that the picture is painted over it.
 */
const Booster = ({ id, name, cost, additionalPerkInfo }: Perks[number]) => (
  <View style={styles.card}>
    <View style={styles.stripe} />
    <Picture
      {...setTestIdPlatform(ids.boosterImg(id), name)}
      uri={additionalPerkInfo?.perkIcon}
      contentFit="contain"
      style={styles.icon}
    />
    <View style={styles.texts}>
      <CardText id={ids.boosterName(id)} weight="bold" size={12} color={colors.textGrayDarker9} lines={2}>
        {name}
      </CardText>
      <View style={styles.cost}>
        <CoinIcon size={12} />
        <CardText id={ids.boosterCost(id)} weight="bold" size={12} color={colors.textGrayDarker9}>
          {coinText(cost?.amount)}
        </CardText>
      </View>
    </View>
  </View>
);

/** What bonus cash buys beside a lower fee. */
export const LPBoosterInfo = ({ perkInfo }: { perkInfo: Perks }) => (
  <View style={commonStyles.section}>
    <SectionTitle
      id={ids.boosterTitle}
      subtitleId={ids.boosterSubTitle}
      title="Boosters"
      subtitle="redeem these boosters while joining any eligible contest"
    />
    <View style={styles.grid}>
      {perkInfo.map((perk) => (
        <Booster key={perk.id} {...perk} />
      ))}
    </View>
  </View>
);

/**
 * Two cards take 97% of the width and the remaining 3% becomes the gap between them; a width above
 * 50% would put one card on each row. The stripe is positioned absolutely and takes no room: it
 * covers the first 22 points, and the icon, from 6 to 42, reaches over its edge.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 10 },
  card: {
    width: '48.5%',
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: colors.borderGrayLighter7,
    borderRadius: 8,
    overflow: 'hidden',
  },
  stripe: {
    position: 'absolute',
    left: 0,
    top: 0,
    bottom: 0,
    width: 22,
    backgroundColor: colors.bgBlueLighter5,
  },
  icon: { width: 36, height: 36, marginLeft: 6 },
  texts: { flex: 1, padding: 8, gap: 4 },
  cost: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 4 },
});
