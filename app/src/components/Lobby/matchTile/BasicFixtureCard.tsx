/*
 * Puts together a match card from shared parts: a frame that takes the height and the tap, the
 * series line, the two teams with something between them, a status at the foot and the marks. What
 * stands between the teams depends on the match: its status, a line-up banner or the versus mark.
 * The central and the lower status both ask hasCentralScore, so a match shows its status in one
 * place only.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Match } from '@/core/constants/Match';
import { getTossInfo } from '@/core/helpers/MatchCenter';
import { selectOpensSectionedLobby } from '@/core/store/selectors/experiments';
import { fill } from '@/ui/common/fill';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { colors, fontSize, Resp } from '@/ui/theme/LegacyTheme';
import { inTwoLines } from './inTwoLines';
import { SeriesLine } from './SeriesLine';
import { LowerStatus, StatusLine } from './StatusLine';
import { TeamRow } from './TeamRow';
import { TileFrame } from './TileFrame';
import { TileMarks } from './TileMarks';
import type { TileProps } from './tileContext';
import { basicTileHeight } from './tileGeometry';
import { hasCentralScore } from './tileStatus';
import { useMatchTap } from './useMatchTap';
import { VersusMark } from './VersusMark';

/** Tells that the line-ups are known, with the toss when there was one. */
function LineupBanner({ toss, isTall }: { toss?: string; isTall: boolean }) {
  // Made once, so the label given to the test id and the drawn text agree; only the drawn one is
  // split by inTwoLines.
  const text = getTossInfo(toss, true);
  // The ribbon is drawn in a box of 88.8 by 31.2, the banner's largest size. With
  // preserveAspectRatio at none it stretches to fill the smaller sizes too, such as 70 by 25,
  // instead of leaving gaps at the edges.
  return (
    <View {...setTestIdPlatform('match-update', text)} style={[styles.banner, !isTall && styles.aboveStatus]}>
      <Svg style={fill} viewBox="0 0 88.8 31.2" preserveAspectRatio="none">
        <Path d="M0 0h88.8l-7 15.6 7 15.6H0l7-15.6z" fill={colors.bgYellowLigher5} />
        <Path d="M0 0h88.8l-.5 1.2H.5zM0 31.2h88.8l-.5-1.2H.5z" fill={colors.bgYellowLigher1} />
      </Svg>
      <CardText
        weight="bold"
        size={Resp(fontSize.Size9)}
        color={colors.textYellowDarker7}
        lines={2}
        style={styles.bannerText}
      >
        {inTwoLines(text)}
      </CardText>
    </View>
  );
}

/**
 * The order matters: a central status wins over the line-ups, and the versus mark is what remains
 * when neither applies.
 */
function Centre({ match }: Pick<TileProps, 'match'>) {
  if (hasCentralScore(match)) return <StatusLine match={match} />;
  // The status is checked as well as the flag, so a match that has left the upcoming state loses
  // the banner even if displayPlayerSelection is still set.
  const hasLineups = match.matchStatus === Match.MATCH_STATUS.UPCOMING && match.displayPlayerSelection;
  return hasLineups ? (
    <LineupBanner toss={match.tossResultText} isTall={!!match.joinedContests} />
  ) : (
    <VersusMark />
  );
}

/** The match tile of the store flavour. */
export function BasicFixtureCard(tile: TileProps) {
  const { match } = tile;
  // The two card flavours share this tap hook and differ in the experiment selector they pass to
  // it.
  const onPress = useMatchTap(tile, selectOpensSectionedLobby);
  return (
    <TileFrame
      tile={tile}
      height={basicTileHeight(match)}
      onPress={onPress}
      groundId={`background-image-${match.matchId}`}
    >
      <SeriesLine tile={tile} />
      <TeamRow match={match}>
        <Centre match={match} />
      </TeamRow>
      <LowerStatus match={match} isTall={!!match.joinedContests} />
      <TileMarks tile={tile} />
    </TileFrame>
  );
}

const styles = StyleSheet.create({
  banner: {
    width: Resp({ sm: 70, md: 81.4, lg: 88.8 }),
    height: Resp({ sm: 25, md: 28.6, lg: 31.2 }),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 9,
  },
  // In a low card the countdown begins where the flags end.
  aboveStatus: { marginBottom: 12 },
  bannerText: { textAlign: 'center', lineHeight: Resp(fontSize.Size11) },
});
