/*
 * Draws one row of the older leaderboard from a team id and a position. The team is read from the
 * board by its id, and the helpers of the row folder turn it into a colour, a mark and a list of
 * winnings, which TeamRow lays out. The match status decides the rest: points are left out before
 * the start, the winning note belongs to a live match, and the booster's icon changes place at the
 * end.
 */
import { StyleSheet, View } from 'react-native';
import { Contest } from '@/core/constants/Contest';
import { Match } from '@/core/constants/Match';
import { Picture } from '@/ui/common/Picture';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { useStanding } from '../board';
import type { TeamRankState } from '../leaderboardModel';
import { OwnerText, PointsCell, RankText, VipMark } from '../row/cells';
import { markOf } from '../row/markOf';
import { RankMark } from '../row/RankMark';
import { rowColour } from '../row/rowColour';
import { TeamRow } from '../row/TeamRow';
import { WinningsLine } from '../row/WinningsLine';
import { type WinningPart, winningsOf } from '../row/winningsOf';

const { UPCOMING, LIVE, COMPLETED } = Match.MATCH_STATUS;
const WINNINGS: readonly WinningPart[] = ['prize', 'doubled', 'ticket', 'goods'];
/**
 * Differs from WINNINGS only by 'boosted', so boosted winnings are passed on only where boosters
 * are offered.
 */
const WITH_BOOSTER: readonly WinningPart[] = ['prize', 'doubled', 'boosted', 'ticket', 'goods'];

type OlderRowProps = {
  teamId: number;
  index: number;
  matchStatus?: number;
  /** The last rank that wins. */
  lastPrize: number;
  /**
   * Lets the VIP mark be drawn at all. The row then takes data.isVip and turns to data.vip only
   * when that is null or undefined, so an isVip of false hides the mark even if vip is true.
   */
  offersVip: boolean;
  offersBoosters: boolean;
  boosterIcons?: Readonly<Record<string, string>>;
  onOpen: (team: TeamRankState) => void;
};

/** A team with what it wins; while the match runs the user's own are told when that is something. */
export function OlderRow({ teamId, index, matchStatus, lastPrize, onOpen, ...offers }: OlderRowProps) {
  const team = useStanding(({ teams }) => teams.get(teamId));
  if (!team) return null;
  const { data, teamType } = team;
  // Counts from one, so index 0 gives the test id rank-icon-1. These ids follow the position and
  // not the team; only the id of the prize is built from teamId.
  const place = index + 1;
  const isOver = matchStatus === COMPLETED;
  // Before the first points a team has no rank yet.
  const hasWinningRank = data.rank > 0 && data.rank <= lastPrize;
  // The last paying rank is included: with lastPrize 10, rank 10 is in the zone, while 11 and 0
  // are not. A rank of 0 would otherwise pass the upper limit.
  const isWinning = matchStatus === LIVE && teamType === Contest.TEAM_TYPE.MY_TEAM && hasWinningRank;
  // Looks up the first perk only, and key 0 when the team has none. Without an entry for that key
  // there is no icon and no booster is drawn.
  const icon = offers.offersBoosters ? offers.boosterIcons?.[data.perkIds?.[0] ?? 0] : undefined;
  // One element for two places. Until the match is completed it is laid absolutely over the rank
  // cell; afterwards it loses that style and stands in the line below, before the winnings.
  const booster = icon ? (
    <Picture
      uri={icon}
      testID={`booster-icon-${place}`}
      style={isOver ? styles.small : [styles.small, styles.over]}
    />
  ) : null;
  return (
    <TeamRow
      team={team}
      colour={rowColour(team, index, { kind: 'ordinary', matchStatus })}
      onPress={() => onOpen(team)}
      mark={<RankMark id={`rank-icon-${place}`} mark={markOf(team, { matchStatus })} />}
      rank={
        <>
          <RankText rank={data.rank} />
          {isOver ? null : booster}
        </>
      }
      name={
        <>
          {offers.offersVip && (data.isVip ?? data.vip) ? <VipMark id={`vip-icon-${place}`} /> : null}
          <OwnerText id={`user-team-name-${place}`} team={team} />
        </>
      }
      side={matchStatus === UPCOMING ? null : <PointsCell id={`points-${place}`} text={data.totalScore} />}
      below={
        <View style={styles.below}>
          {isWinning ? (
            <CardText size={11} weight="medium" color={colors.textGreenDraker1}>
              In Winning Zone
            </CardText>
          ) : null}
          {isOver ? booster : null}
          <WinningsLine
            winnings={winningsOf(data, offers.offersBoosters ? WITH_BOOSTER : WINNINGS)}
            ids={{ prize: TestIds.Leaderboard.winAmount(teamId), doubled: 'dywWinnings' }}
          />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  small: { width: 16, height: 16 },
  below: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  over: { position: 'absolute', left: 10, top: 10 },
});
