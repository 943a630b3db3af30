/*
 * Puts together the fuller match card. It shares the frame, series line, team row, status and
 * marks with the basic card, and adds a bonus strip at the foot, a leaderboard prize in the corner
 * and a series trophy between the teams. Whether the strip is there is decided once, and that
 * answer shapes both the frame's foot and the place of the lower status.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { Match } from '@/core/constants/Match';
import { getTossInfo } from '@/core/helpers/MatchCenter';
import { selectIsNewerArm } from '@/core/store/selectors/experiments';
import { Picture } from '@/ui/common/Picture';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { widthToDp } from '@/ui/theme/DesignTokens';
import { colors } from '@/ui/theme/LegacyTheme';
import { ExpertBonusStrip } from './ExpertBonusStrip';
import { hasBonusStrip } from './hasBonusStrip';
import { LeaderboardPrize } from './LeaderboardPrize';
import { SeriesLine } from './SeriesLine';
import { LowerStatus, StatusLine } from './StatusLine';
import { TeamRow } from './TeamRow';
import { TileFrame } from './TileFrame';
import { TileMarks } from './TileMarks';
import type { TileProps } from './tileContext';
import { dywTileHeight } from './tileGeometry';
import { hasCentralScore } from './tileStatus';
import { useMatchTap } from './useMatchTap';
import { VersusMark } from './VersusMark';

/**
 * The ends are the middle colour at zero opacity, so the band fades out without a shift in hue.
 */
const BAND = ['rgba(253, 224, 222, 0)', 'rgba(253, 224, 222, 1)', 'rgba(253, 224, 222, 0)'] as const;

/**
 * The toss is optional here; getTossInfo gets it as it is and supplies the wording either way.
 */
function LineupBand({ toss }: { toss?: string }) {
  return (
    <LinearGradient colors={BAND} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.band}>
      <CardText weight="medium" size={10} color={colors.textRedDarker6} lines={2} style={styles.bandText}>
        {getTossInfo(toss, true)}
      </CardText>
    </LinearGradient>
  );
}

/**
 * The shadow is a plain view beneath the cup, pulled up a little by its negative top so that the
 * two seem to touch.
 */
function SeriesTrophy({ cup }: { cup: string }) {
  return (
    <View style={styles.trophy}>
      <Picture {...setTestIdPlatform('cup-img', 'vs')} uri={cup} contentFit="contain" style={styles.cup} />
      <View style={styles.trophyShadow} />
    </View>
  );
}

/**
 * Takes the first that fits: central status, line-ups of an upcoming match, series cup, versus
 * mark. So an upcoming special series shows its cup only until the line-ups are announced.
 */
function Centre({ match }: Pick<TileProps, 'match'>) {
  if (hasCentralScore(match)) return <StatusLine match={match} />;
  const { matchStatus, displayPlayerSelection, specialSeries, seriesAssets } = match;
  if (matchStatus === Match.MATCH_STATUS.UPCOMING && displayPlayerSelection) {
    return <LineupBand toss={match.tossResultText} />;
  }
  // Needs both the special series flag and a cup picture; if either is missing or empty, cup is
  // falsy and the versus mark is drawn.
  const cup = specialSeries && seriesAssets?.cupImg;
  return cup ? <SeriesTrophy cup={cup} /> : <VersusMark />;
}

/** The match tile of every flavour but the store's: it also tells of leaderboards, the expert and coins. */
export function DYWFixtureCardTest(tile: TileProps) {
  const { match } = tile;
  const { matchId, addInfo } = match;
  const onPress = useMatchTap(tile, selectIsNewerArm);
  // With a strip at the foot the lower status stays in its low-card place, even for a match with
  // joined contests.
  const hasStrip = hasBonusStrip(tile);
  // A match without addInfo or without a prize counts as 0, and the badge is left out.
  const prize = addInfo?.totalLBPrize ?? 0;
  return (
    <TileFrame
      tile={tile}
      height={dywTileHeight(match)}
      onPress={onPress}
      groundId={`dyw-background-image-${matchId}`}
      foot={hasStrip ? <ExpertBonusStrip match={match} /> : null}
    >
      <SeriesLine tile={tile} />
      <TeamRow match={match}>
        <Centre match={match} />
      </TeamRow>
      <LowerStatus match={match} isTall={!!match.joinedContests && !hasStrip} />
      <TileMarks tile={tile} />
      {prize > 0 ? <LeaderboardPrize matchId={matchId} prize={prize} /> : null}
    </TileFrame>
  );
}

/**
 * Very low against the shadow's width of widthToDp(12.22), so that the 50% radius turns the box
 * into a flat ellipse.
 */
const shadowHeight = widthToDp(1.38);

const styles = StyleSheet.create({
  // Its faded ends may lie under long names.
  band: {
    width: '40%',
    marginHorizontal: -18,
    paddingHorizontal: 20,
    paddingVertical: 3,
    marginBottom: 4,
    alignItems: 'center',
  },
  bandText: { textAlign: 'center', lineHeight: 10 },
  trophy: { top: -8, alignItems: 'center' },
  cup: { width: widthToDp(5.55), height: widthToDp(7.77) },
  trophyShadow: {
    width: widthToDp(12.22),
    height: shadowHeight,
    top: -widthToDp(0.4),
    borderRadius: '50%',
    backgroundColor: colors.backgroungGrayLighter2,
  },
});
