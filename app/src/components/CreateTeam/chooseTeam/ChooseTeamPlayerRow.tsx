/*
 * Draws one row of the player table, with two press areas: the picture asks the table to open the
 * player's last matches, the rest asks it to pick or drop him. The row holds no state of its own.
 * Whether he is picked or refused comes from the shared picks, whether he is open and which tip he
 * carries comes from the table. From the opened part, openProfile leads on to his profile.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { BaseConstants } from '@/core/constants/BaseConstants';
import { Screen } from '@/core/constants/Screen';
import { Team } from '@/core/constants/Team';
import type { SquadPlayer } from '@/core/records/teams';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { Tooltip } from '@/ui/common/Tooltip';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { PlayerImage } from '../PlayerImage';
import { usePicks, useTeamPicking } from '../picking/TeamPicking';
import { LastMatches } from './LastMatches';

const ids = TestIds.CreateTeam;
const { PLAYING, NOT_PLAYING, ON_BENCH } = Team.PLAYER_SELECTION_STATUS;

/**
 * Hints that the table hangs on a row. The id serves as test id, the text both as title and as
 * test label.
 */
const tips = {
  stats: { id: 'create-team-player-stats-tooltip', text: 'Click on player image to see player stats' },
  star: { id: 'create-team-top-player-tooltip', text: 'TOP players to watch out for are STAR marked.' },
};
/**
 * Derived from the table above, so a new hint there widens this type by itself.
 */
export type Tip = keyof typeof tips;

/**
 * Keyed by the values of the status constants. The const assertion keeps the icon names as
 * literals, which a plain string type would lose.
 */
const statuses = {
  [PLAYING]: { text: 'Playing', icon: 'checkmark-circle', color: colors.textGreen },
  [NOT_PLAYING]: { text: 'Not Playing', icon: 'close-circle', color: colors.textRedDarker5 },
  [ON_BENCH]: { text: 'On Bench', icon: 'remove-circle', color: colors.textBlueLighter1 },
} as const;

function StatusLine({ id, selectionStatus }: Pick<SquadPlayer, 'id' | 'selectionStatus'>) {
  // A player without a status, or with one that isn't in the table, gets no line at all.
  const status = selectionStatus && statuses[selectionStatus];
  if (!status) return null;
  return (
    <View style={styles.status}>
      <Icon name={status.icon} size={12} color={status.color} />
      <CardText id={ids.playingStatus(id)} size={11} color={status.color}>
        {status.text}
      </CardText>
    </View>
  );
}

/**
 * Name, team with points, and status, one under the other. The points text is nested in the team
 * text, so both flow as one line while the points keep their own id and colour.
 */
function Who({ player }: { player: SquadPlayer }) {
  // Points show one decimal: 45 becomes "45.0". Missing or zero points show as plain 0, and the
  // test label carries the number as it came.
  const { id, dName, teamName, points } = player;
  return (
    <View style={styles.who}>
      <CardText id={ids.playerName(id)} size={14} weight="bold" lines={1} color={colors.textGrayDarker9}>
        {dName}
      </CardText>
      <CardText
        {...setTestIdPlatform(ids.playerTeamName(id), `${teamName} | ${points || 0} Pts`)}
        size={12}
        color={colors.textGrayDarker5}
      >
        {`${teamName} `}
        <CardText id={ids.playerPoints(id)} color={colors.textGrayLighter1}>
          {`| ${points ? Number(points).toFixed(1) : 0} Pts`}
        </CardText>
      </CardText>
      <StatusLine id={id} selectionStatus={player.selectionStatus} />
    </View>
  );
}

type PlayerRowProps = {
  /**
   * The row passes this whole record to the toggle and to the profile, not just an id.
   */
  player: SquadPlayer;
  /** His last matches are out. */
  isOpen: boolean;
  /**
   * At most one hint per row. Its presence also lifts the row above its neighbours.
   */
  tip?: Tip;
  /**
   * Called by a press on the picture. The table decides whether that opens or closes the details.
   */
  showDetails: (playerId: number) => void;
  /**
   * Serves two callers, the row itself and the profile screen, so both go through the same path.
   */
  togglePlayerSelection: (player: SquadPlayer) => void;
};

/** One player of the table: his picture opens his last matches, the rest of the row picks or drops him. */
export function ChooseTeamPlayerRow(props: PlayerRowProps) {
  const { player, isOpen, tip, showDetails, togglePlayerSelection } = props;
  const { id, playerIdTp, sportsType, teamId, role, imgURL, isTopPlayer, selectedBy, credits } = player;
  const { matchId, contestId, teamIds } = useTeamPicking();
  // The state is asked of the picks for this player, with his role passed along to the hook.
  // 'picked' colours the row and turns the plus into a cross, 'refused' fades the texts and
  // pictures.
  const state = usePicks((picks) => picks.stateOf(player), role);
  const isPicked = state === 'picked';
  // Refused changes the looks alone. The row can still be pressed, and the toggle is called as for
  // other players.
  const isRefused = state === 'refused';
  // Football players have no last matches to open here, so their picture can't be pressed and gets
  // no test id for it.
  const hasDetails = sportsType !== BaseConstants.SPORTS_TYPE.FOOTBALL;

  // Reports the click, then opens the profile with the same ids. The profile receives whether he
  // was picked at that moment, and the row's own toggle as addPlayer, so adding him there also
  // closes the details here.
  const openProfile = () => {
    const place = { playerId: id, matchId, contestId };
    Taxonomy.queue(TaxonomyEvents.CREATE_TEAM.T_CLICK_MORE_INFO_UNDER_A_PLAYER, place);
    NavigationService.navigate(Screen.PLAYER_PROFILE, {
      ...place,
      player,
      selected: isPicked,
      teamIds,
      addPlayer: togglePlayerSelection,
    });
  };

  // A tooltip hangs out of its row, and the rows after it would be painted over it. The raised
  // zIndex on the wrapper prevents that, and it is set just where there is a tip.
  return (
    <View style={tip && styles.over}>
      <View style={[styles.row, isPicked && styles.picked]}>
        <Pressable
          {...(hasDetails && setTestIdPlatform(ids.playerProfileOpen(playerIdTp)))}
          disabled={!hasDetails}
          onPress={() => showDetails(id)}
          style={styles.figure}
        >
          <View style={isRefused && styles.refusedPicture}>
            <PlayerImage
              {...{ teamId, sportsType, role, teamIds, imgURL }}
              playerImageStyle={styles.picture}
            />
          </View>
          {isTopPlayer ? (
            <Icon name="star" size={14} color={colors.textYellowDarker2} style={styles.star} />
          ) : null}
        </Pressable>
        <Pressable accessible={false} onPress={() => togglePlayerSelection(player)} style={styles.selection}>
          <View style={[styles.texts, isRefused && styles.refusedTexts]}>
            <Who player={player} />
            <View style={styles.figures}>
              <CardText id={ids.playerSelectedBy(playerIdTp)} size={11} color={colors.textGrayDarker2}>
                {`${selectedBy || 0}%`}
              </CardText>
              <CardText id={ids.playerCredits(id)} size={17} weight="bold" color={colors.textGrayDarker9}>
                {credits}
              </CardText>
            </View>
          </View>
          <View {...setTestIdPlatform(ids.playerAddBtn(id))} style={isRefused && styles.refusedPicture}>
            <Icon
              name={isPicked ? 'close-circle-outline' : 'add-circle-outline'}
              size={28}
              color={isPicked ? colors.textRedDarker1 : colors.textGreenDraker1}
            />
          </View>
        </Pressable>
      </View>
      {isOpen ? <LastMatches player={player} openProfile={openProfile} /> : null}
      {tip ? (
        <Tooltip
          {...setTestIdPlatform(tips[tip].id, tips[tip].text)}
          title={tips[tip].text}
          position={tip === 'stats' ? 'left' : 'topLeft'}
          bgColor={colors.bgGraydarker3}
          textColor={colors.textWhite}
          styleProps={[styles.tip, tip === 'stats' ? styles.besidePicture : styles.underStar]}
        />
      ) : null}
    </View>
  );
}

/**
 * The tip lets touches through, so it doesn't block the picture or the row beneath it. Its left of
 * 20% equals the width of the picture column, which puts the stats hint right beside the picture.
 */
const styles = StyleSheet.create({
  over: { zIndex: 1 },
  row: {
    minHeight: 74,
    flexDirection: 'row',
    borderBottomWidth: 1,
    borderBottomColor: colors.borderGrayLighter8,
    backgroundColor: colors.bgWhite,
  },
  picked: { backgroundColor: colors.bgBlueLighter5 },
  figure: { width: '20%', alignItems: 'center', justifyContent: 'center' },
  picture: { width: 54, height: 54 },
  star: { position: 'absolute', top: 6, left: 6 },
  selection: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, paddingRight: 12 },
  texts: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  refusedTexts: { opacity: 0.6 },
  refusedPicture: { opacity: 0.3 },
  who: { flex: 1, gap: 2 },
  status: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  figures: { alignItems: 'flex-end' },
  tip: { position: 'absolute', zIndex: 1, pointerEvents: 'none' },
  besidePicture: { left: '20%', top: 22 },
  underStar: { left: 4, top: 28 },
});
