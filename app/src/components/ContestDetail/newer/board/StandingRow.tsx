/*
 * Draws one team's row on the board. The row gets an id and the facts shared by the page, takes
 * the team itself out of the board's state, and lets standingOf decide on mark, success and
 * colour. Those, the match status and the type of team then choose what goes into each slot of
 * TeamRow. The user's own teams, the expert and other users' teams share this one path and differ
 * only in these choices.
 */
import { StyleSheet, View } from 'react-native';
import { Confetti } from '@/components/Commons/Confetti';
import { useStanding } from '@/components/Leaderboard/board';
import type { TeamRankState } from '@/components/Leaderboard/leaderboardModel';
import { OwnerText, PointsCell, RankText, SwitchCell, VipMark } from '@/components/Leaderboard/row/cells';
import { ownerText } from '@/components/Leaderboard/row/ownerText';
import { RankMark } from '@/components/Leaderboard/row/RankMark';
import { TeamRow } from '@/components/Leaderboard/row/TeamRow';
import { WinningsLine } from '@/components/Leaderboard/row/WinningsLine';
import { type WinningPart, winningsOf } from '@/components/Leaderboard/row/winningsOf';
import { Contest } from '@/core/constants/Contest';
import { Match } from '@/core/constants/Match';
import { Picture } from '@/ui/common/Picture';
import { CardText } from '@/ui/text/CardText';
import { base } from '@/ui/theme/DesignTokens';
import { type StandingRules, standingOf } from './standing';

const { UPCOMING, COMPLETED } = Match.MATCH_STATUS;
const { MY_TEAM, EXPERT_TEAM } = Contest.TEAM_TYPE;
/**
 * The kinds of winnings that a finished row may name. The list below differs only by 'boosted',
 * which is left out for users who aren't offered boosters.
 */
const WINNINGS: readonly WinningPart[] = ['former', 'prize', 'doubled', 'ticket', 'goods', 'discount'];
const WITH_BOOSTER: readonly WinningPart[] = [
  'former',
  'prize',
  'doubled',
  'boosted',
  'ticket',
  'goods',
  'discount',
];

/**
 * Extends the rules of standingOf, so a row can pass its facts on whole. Nothing in here belongs
 * to a single team; that is what teamId is for.
 */
export type RowFacts = StandingRules & {
  offersVip: boolean;
  /** By the booster's id; absent for who isn't offered any. */
  boosterIcons?: Readonly<Record<string, string>>;
  /**
   * Gets the whole team, while onSwitch gets only the id.
   */
  onOpen: (team: TeamRankState) => void;
  onSwitch: (teamId: number) => void;
};

function Name({ team, offersVip }: { team: TeamRankState; offersVip: boolean }) {
  const { data, teamType } = team;
  const id = `name-of-team-${data.teamId}`;
  // The expert goes by loginid, everyone else by username. The user's own teams don't use this
  // value, as OwnerText works from the team.
  const owner = teamType === EXPERT_TEAM ? data.loginid : data.username;
  return (
    <>
      {offersVip && data.isVip ? <VipMark /> : null}
      {teamType === MY_TEAM ? (
        <OwnerText id={id} team={team} />
      ) : (
        <CardText id={id} size={13} lines={1} ellipsizeMode="middle" color={base.dark200} style={styles.name}>
          {ownerText(owner, data.teamName)}
        </CardText>
      )}
    </>
  );
}

type WonProps = { data: TeamRankState['data']; icon?: string; offersBoosters: boolean };

/** "Won ₹100 + a ticket" */
function Won({ data, icon, offersBoosters }: WonProps) {
  // The word "Won" needs a money prize or goods. A team with nothing but a ticket gets the ticket
  // without the word.
  const winnings = winningsOf(data, offersBoosters ? WITH_BOOSTER : WINNINGS);
  // An icon alone is enough to keep the line: a boosted team that won nothing still shows its
  // booster after the match.
  if (!icon && !winnings.length) return null;
  return (
    <View style={styles.won}>
      {icon ? <Picture uri={icon} style={styles.booster} /> : null}
      {data.prizeAmount || data.whiteGoods ? (
        <CardText size={11} color={base.dark400}>
          Won
        </CardText>
      ) : null}
      <WinningsLine winnings={winnings} />
    </View>
  );
}

/** One team: its place and how that has moved, whose it is, its points, and what they are worth. */
export function StandingRow({ teamId, ...facts }: RowFacts & { teamId: number }) {
  const { matchStatus, boosterIcons, offersVip, onOpen, onSwitch } = facts;
  const team = useStanding(({ teams }) => teams.get(teamId));
  // The board may not hold a team under this id; the row then draws nothing rather than failing.
  if (!team) return null;
  const { data, teamType } = team;
  // The colour is painted on the wrapping View, which also holds the confetti, and TeamRow is
  // explicitly given none.
  const { mark, success, colour } = standingOf(team, facts);
  const isExpert = teamType === EXPERT_TEAM;
  // Moves the booster's icon: until the end it stands beside the rank, afterwards in the line of
  // winnings, so it is never shown twice.
  const isOver = matchStatus === COMPLETED;
  // The last perk counts: with perkIds [4, 8] the icon of 8 is looked up. Without perks the key is
  // 0, and without boosterIcons there is no icon at all.
  const icon = boosterIcons?.[data.perkIds?.at(-1) ?? 0];
  return (
    <View style={[styles.row, { backgroundColor: colour }]}>
      {success === 'hasWon' ? <Confetti /> : null}
      <TeamRow
        team={team}
        colour={undefined}
        onPress={() => onOpen(team)}
        mark={<RankMark id={`rank-icon-${teamId}`} mark={isExpert ? null : mark} />}
        rank={
          isExpert ? (
            <Picture uri={data.leaderboardImgUrl ?? ''} style={styles.expert} />
          ) : (
            <>
              <RankText id={`rank-team-${teamId}`} rank={data.rank} />
              {icon && !isOver ? <Picture uri={icon} style={[styles.booster, styles.beside]} /> : null}
            </>
          )
        }
        name={<Name team={team} offersVip={offersVip} />}
        side={
          matchStatus === UPCOMING ? (
            <SwitchCell
              teamId={teamId}
              onSwitch={teamType === MY_TEAM ? () => onSwitch(teamId) : undefined}
            />
          ) : (
            <PointsCell id={`points-${teamId}`} text={data.totalScore} />
          )
        }
        below={
          isOver && !isExpert ? (
            <Won data={data} icon={icon} offersBoosters={!!boosterIcons} />
          ) : success === 'wouldWin' ? (
            <CardText id={`winning-zone-${teamId}`} size={11} weight="medium" color={base.secondary0}>
              In winning zone
            </CardText>
          ) : null
        }
      />
    </View>
  );
}

/**
 * The icon beside the rank is taken out of the layout, so the rank stays in its place whether or
 * not a team has a booster.
 */
const styles = StyleSheet.create({
  row: { boxShadow: `inset 0 -1px 0 ${base.light960}` },
  expert: { alignSelf: 'center', width: 34, height: 34, borderRadius: 17, backgroundColor: base.light0 },
  name: { flexShrink: 1 },
  won: { flexDirection: 'row', gap: 4 },
  booster: { width: 16, height: 16 },
  beside: { position: 'absolute', right: 8, top: 17 },
});
