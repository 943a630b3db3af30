/*
 * Draws a leaderboard's banner, 140 high, in one of two forms. When the details carry a picture
 * address, the picture fills the banner and the two buttons lie at its foot; otherwise the name,
 * dates and prizes are written over a drawn ground. Both forms hold the same two buttons, whose
 * presses go straight to the callbacks in the props. Nothing is kept in state, so the banner can
 * be drawn before the details have come and fills in once they do.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Leaderboard } from '@/core/constants/Leaderboard';
import { formatPrizeForMatchTile, formatPrizeMoneyInCrores } from '@/core/helpers/money';
import type { LBDetails } from '@/core/records/leaderboards';
import { fill } from '@/ui/common/fill';
import { Picture } from '@/ui/common/Picture';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { PrizeGround } from './PrizeGround';
import { period } from './period';

export type LBBannerProps = {
  /** Not there before the leaderboard has come. */
  lbDetails: LBDetails | undefined;
  navigateToHTP: () => void;
  goToMatchesPage: () => void;
};

const HowToPlay = ({ onPress }: { onPress: () => void }) => (
  <TouchableOpacity
    {...setTestIdPlatform('how-to-play', 'How To Play')}
    role="button"
    onPress={onPress}
    style={[styles.button, styles.outlined]}
  >
    <CardText weight="medium" size={12} color={colors.textWhite}>
      How to Play
    </CardText>
  </TouchableOpacity>
);

const Matches = ({ onPress }: { onPress: () => void }) => (
  <TouchableOpacity
    {...setTestIdPlatform('matches-CTA', 'Matches')}
    role="button"
    onPress={onPress}
    style={[styles.button, styles.filled]}
  >
    <CardText weight="bold" size={12} color={colors.textBlack}>
      Matches
    </CardText>
  </TouchableOpacity>
);

/**
 * Takes partial details because the banner spreads `lbDetails` into it, and spreading undefined
 * gives no props at all. A first prize that is 0 or missing takes its title away too, while the
 * total can still show. The choices end in null because a bare `firstPrize && ...` would hand
 * React Native a 0 to draw outside a text.
 */
function PrizeFigures({ firstPrize, totalPrize }: Partial<LBDetails>) {
  return (
    <>
      {firstPrize ? (
        <>
          <CardText size={11} color={colors.textWhite}>
            First Prize
          </CardText>
          <CardText weight="bold" size={19} color={colors.bgYellowLigher1}>
            {formatPrizeMoneyInCrores(firstPrize)}
          </CardText>
        </>
      ) : null}
      {totalPrize ? (
        <CardText size={11} color={colors.textWhite}>
          {'Total Prize '}
          <CardText weight="bold" size={12} color={colors.textWhite}>
            {`₹${formatPrizeForMatchTile(totalPrize)}`}
          </CardText>
        </CardText>
      ) : null}
    </>
  );
}

/** A leaderboard's own picture, or what it pays on a ground of its colour; both lead to its rules and matches. */
export function LBBanner({ lbDetails, navigateToHTP, goToMatchesPage }: LBBannerProps) {
  // Missing details and a missing or empty address all fall through to the drawn banner below. The
  // picture stands before the foot, so that the buttons are drawn over it.
  if (lbDetails?.lbBnrUrl) {
    return (
      <View style={styles.banner}>
        <Picture
          {...setTestIdPlatform('banner_big_image', lbDetails.lbDName)}
          uri={lbDetails.lbBnrUrl}
          contentFit="cover"
          style={styles.ground}
        />
        <View style={styles.foot}>
          <HowToPlay onPress={navigateToHTP} />
          <Matches onPress={goToMatchesPage} />
        </View>
      </View>
    );
  }
  // Details may be undefined from here on. The `?.` before `lbDName` then skips `toUpperCase()` as
  // well, and `period` gives an empty text without a start. The ground is red unless the scheme is
  // the blue one.
  return (
    <View style={styles.banner}>
      <PrizeGround isBlue={lbDetails?.defType === Leaderboard.DEFAULT_SCHEME.BLUE} />
      <View style={styles.halves}>
        <View style={styles.left}>
          <CardText
            {...setTestIdPlatform('lbName', lbDetails?.lbDName)}
            weight="bold"
            size={17}
            color={colors.textWhite}
            lines={2}
          >
            {lbDetails?.lbDName.toUpperCase()}
          </CardText>
          <CardText size={11} color={colors.textWhite}>
            {period(lbDetails?.lbStartDate, lbDetails?.lbEndDate)}
          </CardText>
          <View style={styles.space} />
          <HowToPlay onPress={navigateToHTP} />
        </View>
        <View style={styles.right}>
          <PrizeFigures {...lbDetails} />
          <View style={styles.space} />
          <Matches onPress={goToMatchesPage} />
        </View>
      </View>
    </View>
  );
}

/**
 * `space` takes up the height left in each half, which keeps both buttons at the bottom however
 * many lines stand above them.
 */
const styles = StyleSheet.create({
  ground: fill,
  banner: { height: 140, overflow: 'hidden', backgroundColor: colors.bgBlueDarker2 },
  foot: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    padding: 12,
  },
  halves: { flex: 1, flexDirection: 'row', padding: 14, gap: 12 },
  left: { flex: 1, alignItems: 'flex-start', gap: 3 },
  right: { alignItems: 'flex-end', gap: 1 },
  space: { flex: 1 },
  button: {
    minWidth: 96,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 5,
  },
  outlined: { borderWidth: 1, borderColor: colors.borderWhite, backgroundColor: 'rgba(0,0,0,0.25)' },
  filled: { backgroundColor: colors.bgYellow },
});
