/*
 * Draws the strip that closes a match card, with the expert's portrait and description on the left
 * and the coin multiplier on the right. Each part appears only if the match has the data for it.
 * The strip doesn't decide whether it belongs on the card; the card does that with hasBonusStrip
 * and passes the strip to its frame. Its height comes from tileGeometry.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import type { MatchRecord } from '@/core/records/matches';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { Title } from '@/ui/text/Title';
import { base, widthToDp } from '@/ui/theme/DesignTokens';
import { colors } from '@/ui/theme/LegacyTheme';
import { bonusStripHeight } from './tileGeometry';

/**
 * The value of addInfo.infoType that makes the description bold. Any other value, or no addInfo,
 * gives regular weight.
 */
const BOLD_TEXT = 1;

/** The multiplier that the match gives on coins; says so under the description's label, if there is one. */
function CoinMultiplier({ match: { matchId, coinMult, expertDesc } }: { match: MatchRecord }) {
  // An empty description falls back too, because of the ||, and then the id itself serves as the
  // label.
  const ids = (id: string) => setTestIdPlatform(id, expertDesc || id);
  return (
    <View style={styles.end}>
      <View style={styles.dots} />
      <Image
        {...ids(`match-bonus-desc-image-value-${matchId}`)}
        source={require('@assets/images/booster/boosterCoin.svg')}
        style={styles.coin}
      />
      <Title
        {...ids(`match-bonus-coinMulti-value-${matchId}`)}
        title={`${coinMult}x`}
        textType="title10"
        weight="bold"
        color={base.dark0}
      />
    </View>
  );
}

/** Closes an upcoming match's card: the expert to beat, and what the match multiplies coins by. */
export function ExpertBonusStrip({ match }: { match: MatchRecord }) {
  const { matchId, isParent, expertDesc, expertImgUrl, coinMult, addInfo } = match;
  // The description's test id depends on the multiplier: a match with a coinMult of 2 gets the
  // bonus id, one with 0 or none gets the expert id.
  const textId = coinMult
    ? `match-bonus-desc-text-value-${matchId}`
    : `match-expert-desc-text-value-${matchId}`;
  // A portrait can stand without a description, but a description needs the portrait. The expert's
  // box is kept even when empty, since its flex of 1 pushes the multiplier to the right end.
  return (
    <View testID={TestIds.MatchCenter.matchTileExpertDescText} accessible={false} style={styles.strip}>
      <View style={[styles.row, isParent && styles.raised]}>
        <View style={styles.expert}>
          {expertImgUrl ? (
            <Image
              {...setTestIdPlatform(`match-expert-img-${matchId}`, expertDesc ?? undefined)}
              source={{ uri: expertImgUrl }}
              contentFit="fill"
              style={[styles.portrait, isParent && styles.widePortrait]}
            />
          ) : null}
          {expertDesc && expertImgUrl ? (
            <Title
              {...setTestIdPlatform(textId, expertDesc)}
              title={expertDesc}
              textType="title10"
              weight={addInfo?.infoType === BOLD_TEXT ? 'bold' : 'regular'}
              lineValue={1}
              elipsisType="tail"
              color={colors.textGrayDarker8}
              styleProps={styles.description}
            />
          ) : null}
        </View>
        {coinMult ? <CoinMultiplier match={match} /> : null}
      </View>
    </View>
  );
}

/**
 * The portrait is a square of this side, and the dotted divider takes 0.6 of it.
 */
const height = bonusStripHeight;

/**
 * For a parent match, widePortrait overrides the width and leaves the height. With a contentFit of
 * fill the picture is stretched to that box, not cropped.
 */
const styles = StyleSheet.create({
  strip: {
    height,
    marginHorizontal: 12,
    borderTopWidth: 1,
    borderTopColor: colors.borderGrayLighter8,
  },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  raised: { top: -0.5 },
  expert: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  portrait: { width: height, height },
  widePortrait: { width: widthToDp(8.33), borderRadius: 5 },
  description: { flexShrink: 1, marginLeft: 5 },
  end: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  dots: {
    height: height * 0.6,
    marginHorizontal: 4,
    borderLeftWidth: 1,
    borderStyle: 'dotted',
    borderColor: colors.borderGrayDarker2,
  },
  coin: { width: widthToDp(3), height: widthToDp(3) },
});
