/*
 * Draws one pressable match of a leaderboard from two sources. Names, flags and the series title
 * come from the leaderboard's own record; the artwork, cup, paleness and status text come from the
 * lobby's lists in the store. The lobby may not hold the match, so everything from that side is
 * optional and the tile still draws with a plain versus mark and an empty status. What a press
 * does is left to the caller.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Match } from '@/core/constants/Match';
import { countdownIn } from '@/core/helpers/common/countdowns';
import { getMatchDetailById } from '@/core/helpers/getMatchDetailById';
import { getMatchAssets } from '@/core/helpers/MatchCenter';
import type { LBMatch } from '@/core/records/leaderboards';
import { useAppSelector } from '@/core/store/hooks';
import { selectMatchStatusText } from '@/core/store/selectors/matches';
import { fill } from '@/ui/common/fill';
import { Picture } from '@/ui/common/Picture';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { TeamFlag } from '../../Commons/TeamFlag';
import { TeamName } from '../../Lobby/matchTile/TeamName';
import { VersusMark } from '../../Lobby/matchTile/VersusMark';

/** Reads the lobby's own text, so that it counts down with the lobby. */
function Status({ matchId }: { matchId: number }) {
  // The status is in its own component, so a change of this text renders the line again and not
  // the whole tile. A text that countdownIn gives no answer for is shown as it stands, and a
  // missing one as ''.
  const text = useAppSelector((state) => selectMatchStatusText(state, Match.MATCH_STATUS.UPCOMING, matchId));
  const status = countdownIn(text) ?? text ?? '';
  return (
    <CardText
      {...setTestIdPlatform(`match-status${matchId}`, status)}
      weight="bold"
      size={13}
      color={colors.textRedDarker4v1}
      lines={1}
      style={styles.status}
    >
      {` ${status} `}
    </CardText>
  );
}

/**
 * The shadow is placed absolutely and comes first, so the cup is drawn over it and the shadow adds
 * no height.
 */
const Cup = ({ uri }: { uri: string }) => (
  <View style={styles.cup}>
    <View style={styles.shadow} />
    <Picture uri={uri} contentFit="contain" style={styles.cupPicture} />
  </View>
);

/** A match of a leaderboard, with what the lobby knows of it. */
export function LBMatchTile({ matchDetails, onPress }: { matchDetails: LBMatch; onPress: () => void }) {
  const { matchId, seriesName, team1DName, team2DName, team1ImgUrl, team2ImgUrl } = matchDetails;
  // The selector hands back the stored list itself, so unrelated store changes do not render the
  // tile. The match is looked up afterwards, and is then read with `?.` because it may not be
  // there.
  const known = useAppSelector(({ match }) => match.list);
  const match = getMatchDetailById(matchId, known);
  const { mTileBGImg, mTileSrsImg } = getMatchAssets(match?.addInfo) ?? {};
  const cup = match?.seriesAssets?.cupImg;
  // Pale means upcoming but not open for registration. A match the lobby does not know has no
  // status to compare, so it keeps full opacity.
  const isPale =
    match?.matchStatus === Match.MATCH_STATUS.UPCOMING &&
    match.matchSubStatus !== Match.MATCH_SUB_STATUS.REG_OPEN;
  const id = TestIds.MatchCenter.listItem(matchId);
  // The order of the styles counts, as later ones win: a pale tile goes from 0.6 to 0.8 while
  // pressed. The tall form needs both a special series and a cup picture. The two sides share the
  // width equally, which keeps the cup or versus mark in the middle however long the team names
  // are.
  return (
    <Pressable
      testID={id}
      accessibilityLabel={id}
      role="button"
      onPress={onPress}
      style={({ pressed }) => [
        styles.card,
        !!match?.specialSeries && !!cup && styles.tall,
        isPale && styles.pale,
        pressed && styles.pressed,
      ]}
    >
      {mTileBGImg ? <Picture uri={mTileBGImg} style={styles.ground} /> : null}
      <View style={styles.series}>
        <CardText
          id={`series-name-${matchId}`}
          weight="medium"
          size={10}
          color={colors.textGrayDarker3}
          lines={1}
          style={styles.name}
        >
          {seriesName}
        </CardText>
        {mTileSrsImg ? (
          <>
            <View style={styles.divider} />
            <Picture
              {...setTestIdPlatform(`dyw-series-image-${matchId}`, seriesName)}
              uri={mTileSrsImg}
              contentFit="contain"
              style={styles.seriesPicture}
            />
          </>
        ) : null}
      </View>
      <View style={styles.teams}>
        <View style={styles.side}>
          <TeamFlag uri={team1ImgUrl} />
          <TeamName testID={`team-a-${matchId}`} teamName={team1DName.toUpperCase()} />
        </View>
        <View {...setTestIdPlatform(`match-status-${matchId}`, 'versus')}>
          {cup ? <Cup uri={cup} /> : <VersusMark />}
        </View>
        <View style={[styles.side, styles.right]}>
          <TeamName testID={`team-b-${matchId}`} teamName={team2DName.toUpperCase()} />
          <TeamFlag uri={team2ImgUrl} />
        </View>
      </View>
      <Status matchId={matchId} />
    </Pressable>
  );
}

/**
 * The heights depend on each other. Of the card's 92, the series line takes 14 + 6 and the status
 * 18 + 4, which leaves 50 for the teams, just enough for the cup of 48. The tall card leaves 70.
 * Hidden overflow cuts the background picture to the round corners, and tabular digits keep a
 * running countdown from shifting sideways.
 */
const styles = StyleSheet.create({
  ground: fill,
  card: {
    height: 92,
    marginBottom: 8,
    overflow: 'hidden',
    borderRadius: 10,
    backgroundColor: colors.bgWhite,
    boxShadow: '0 1px 3px rgba(16, 32, 56, 0.16)',
  },
  tall: { height: 112 },
  pale: { opacity: 0.6 },
  pressed: { opacity: 0.8 },
  series: { height: 14, marginTop: 6, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  name: { maxWidth: '65%' },
  divider: { width: 1, height: 10, marginHorizontal: 6, backgroundColor: colors.borderGrayLighter5 },
  seriesPicture: { width: 100, height: 12 },
  teams: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 10 },
  side: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  right: { justifyContent: 'flex-end' },
  cup: { alignItems: 'center' },
  cupPicture: { width: 48, height: 48 },
  shadow: {
    position: 'absolute',
    bottom: 0,
    width: 40,
    height: 6,
    borderRadius: 20,
    backgroundColor: colors.backgroungGrayLighter3,
  },
  status: { height: 18, marginBottom: 4, textAlign: 'center', fontVariant: ['tabular-nums'] },
});
