/*
 * Draws a player of the chosen team with a button for each of the two places. The row keeps no
 * state: a press is passed up through onName with the player's id and the place, and the result
 * comes back by way of the selected team in the store. That place then decides the row's ground
 * and which button looks pressed.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { SquadPlayer } from '@/core/records/teams';
import { useAppSelector } from '@/core/store/hooks';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { PlayerImage } from '../PlayerImage';
import { PlayerNameLines } from '../PlayerNameLines';
import { captainColumns } from './captainColumns';
import { captainsOf, type Place, placeOf } from './captains';

const ids = TestIds.CreateTeam;

/**
 * What differs between the two buttons, keyed by place. The id is a function of the player's id,
 * while shareId is one fixed string that repeats from row to row.
 */
const buttons = {
  captain: { letters: 'C', multiplier: '2x', id: ids.captainSelect, shareId: ids.captainSelectedBy },
  viceCaptain: {
    letters: 'VC',
    multiplier: '1.5x',
    id: ids.viceCaptainSelect,
    shareId: ids.viceCaptainSelectedBy,
  },
};

type PlaceButtonProps = {
  place: Place;
  playerId: number;
  /**
   * A percentage, shown as it comes; when left out it reads "0%".
   */
  share?: number;
  isHis: boolean;
  onPress: () => void;
};

/** The place that the button gives, or what it multiplies once the player has it; below, how many chose him. */
function PlaceButton({ place, playerId, share = 0, isHis, onPress }: PlaceButtonProps) {
  const { letters, multiplier, id, shareId } = buttons[place];
  // Serves as the visible text and also goes to setTestIdPlatform, so both change together when
  // the place is given or taken: "C" becomes "2x", "VC" becomes "1.5x".
  const text = isHis ? multiplier : letters;
  // The circle is 38 across, and hitSlop widens what can be touched to 50 by 62: 6 on either side,
  // 10 above and 14 below, where the percentage stands.
  return (
    <View style={styles.place}>
      <TouchableOpacity
        {...setTestIdPlatform(id(playerId), text)}
        role="button"
        aria-selected={isHis}
        hitSlop={{ top: 10, bottom: 14, left: 6, right: 6 }}
        onPress={onPress}
        style={[styles.circle, isHis && styles.his]}
      >
        <CardText
          size={isHis ? 14 : 13}
          weight={isHis ? 'bold' : 'medium'}
          color={isHis ? colors.textWhite : colors.textBlack}
        >
          {text}
        </CardText>
      </TouchableOpacity>
      <CardText id={shareId} size={12} color={colors.textGrayDarker5}>
        {`${share}%`}
      </CardText>
    </View>
  );
}

type CaptainRowProps = {
  player: SquadPlayer;
  teamIds: readonly number[];
  /**
   * Called for a press on either button, even when the player already has that place; what that
   * means is for the caller to decide.
   */
  onName: (playerId: number, place: Place) => void;
};

/** One player of the team. The row follows his own place, so that a new captain redraws two rows. */
export function CaptainRow({ player, teamIds, onName }: CaptainRowProps) {
  const { id, teamId, role, sportsType, imgURL } = player;
  // Asks about this player alone, so the row need not know the team. The result is a plain value
  // and not an object, so it compares equal while the player's place is unchanged. If the
  // captaincy passes from one player to another, the first row goes from "captain" to none, the
  // second the other way, and the rest stay still.
  const place = useAppSelector(({ matchSquad }) =>
    placeOf(captainsOf(matchSquad.selectedTeam, [player]), id),
  );
  // Either place shades the row, so captain and vice-captain both stand out in the list.
  return (
    <View style={[styles.row, place && styles.named]}>
      <View style={styles.picture}>
        <PlayerImage
          imgURL={imgURL}
          sportsType={sportsType}
          role={role}
          teamId={teamId}
          teamIds={teamIds}
          playerImageStyle={styles.image}
        />
      </View>
      <View style={styles.who}>
        <PlayerNameLines
          player={player}
          teamIds={teamIds}
          ids={{ name: ids.playerName(id), team: ids.playerTeamName(id), points: ids.playerPoints(id) }}
        />
      </View>
      <PlaceButton
        place="captain"
        playerId={id}
        share={player.selCapPerc}
        isHis={place === 'captain'}
        onPress={() => onName(id, 'captain')}
      />
      <PlaceButton
        place="viceCaptain"
        playerId={id}
        share={player.selVcPerc}
        isHis={place === 'viceCaptain'}
        onPress={() => onName(id, 'viceCaptain')}
      />
    </View>
  );
}

/**
 * The picture cell stretches to the full height of 74 and sets the image of 66 on its lower edge,
 * so the figure stands on the row's border. Both fixed widths come from captainColumns and must
 * stay shared with the headings. "his" follows "circle" in the button's style list, which lets its
 * black ground replace the white one.
 */
const styles = StyleSheet.create({
  row: {
    height: 74,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: colors.borderGrayLighter8,
    backgroundColor: colors.bgWhite,
  },
  named: { backgroundColor: colors.bgSelectedRow },
  picture: {
    width: captainColumns.picture,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'flex-end',
    backgroundColor: colors.bgBlueLighter3,
  },
  image: { width: 66, height: 66 },
  who: { flex: 1, gap: 5, paddingHorizontal: 10 },
  place: { width: captainColumns.place, alignItems: 'center', gap: 3 },
  circle: {
    width: 38,
    height: 38,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 19,
    borderWidth: 1,
    borderColor: colors.borderBlack,
    backgroundColor: colors.bgWhite,
  },
  his: { backgroundColor: colors.bgBlack },
});
