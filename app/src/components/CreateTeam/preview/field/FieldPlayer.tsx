/*
 * Draws one player as he stands on the field or in the substitutes drawer: picture, name, and
 * credits or points. What is the same for all players comes in one FieldFacts object, which the
 * parent builds once; the player himself, his substitute number and the choice of value come
 * separately. Badges and marks are laid over the picture and don't affect the layout. The
 * selection status decides on the dimming and on the coloured dot.
 */
import { StyleSheet, View } from 'react-native';
import { Team } from '@/core/constants/Team';
import type { SquadPlayer } from '@/core/records/teams';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors, Resp } from '@/ui/theme/LegacyTheme';
import { PlayerImage } from '../../PlayerImage';
import type { FieldTeam } from '../fieldTeam';

const { setPlayerId, setPlayerName, setPlayerPoints, subsOrder } = TestIds.TeamPreview;
const { NOT_PLAYING, ON_BENCH } = Team.PLAYER_SELECTION_STATUS;

/** What all players of a field have in common. */
export type FieldFacts = Pick<FieldTeam, 'captainIds' | 'viceCaptainIds' | 'sides'> & {
  /** The lower id first. */
  teamIds: readonly number[];
  sportsType: number;
  /** Of each player's picture. */
  size?: number;
};

/**
 * The caller decides between credits and points for the whole field. Missing credits show as a
 * dash, missing points as 0.
 */
type FieldPlayerProps = {
  player: SquadPlayer;
  field: FieldFacts;
  /** Of the substitute, or of the one whom the player came in for. */
  subIndex?: number;
  showCredits: boolean;
};

/** Beside the face, however small the picture is. */
function LeaderBadge({ isCaptain, size }: { isCaptain: boolean; size: number }) {
  // The offset makes up for a smaller picture. With a usual size of 58 and a picture of 38 it is
  // (38 - 58) / 2 - 2 = -12, so the badge ends 19 + 12 = 31 from the middle, the same as 29 + 2 at
  // full size.
  const text = isCaptain ? 'C' : 'VC';
  return (
    <View style={[styles.badge, { right: (size - usualSize) / 2 - 2 }]}>
      <CardText
        id={isCaptain ? 'captain-badge' : 'vice-captain-badge'}
        size={9}
        weight="bold"
        color={colors.textWhite}
      >
        {text}
      </CardText>
    </View>
  );
}

/**
 * Rendered only for a number above 0: both undefined and the 0 that the drawer passes for a
 * swapped substitute leave it out.
 */
const SubstituteMark = ({ number }: { number: number }) => (
  <View style={styles.mark}>
    <CardText id={subsOrder} size={9} weight="bold" color={colors.textWhite}>
      {`S${number}`}
    </CardText>
  </View>
);

/** One player on his place: who he is, whom he plays for, and what he costs or has brought. */
export function FieldPlayer({ player, field, subIndex, showCredits }: FieldPlayerProps) {
  const { id, dName, credits, points, selectionStatus, imgURL, teamId, role } = player;
  const { captainIds, viceCaptainIds, sides, teamIds, sportsType, size = usualSize } = field;
  // The captain's list is asked first, so an id found in both lists gets a C, not a VC.
  const isCaptain = captainIds.includes(id);
  // The first side has white names on black, the other dark names on white. With no sides known,
  // nobody counts as first.
  const isFirst = teamId === sides[0]?.teamId;
  // A player who is out is dimmed, gets a grey name plate and a red dot. One on the bench keeps
  // his full colours and gets only a blue dot.
  const isOut = selectionStatus === NOT_PLAYING;
  // This is either the style or false, and React Native skips false in a style.
  const dimmed = isOut && styles.dimmed;

  return (
    <View {...setTestIdPlatform(setPlayerId(id), String(id))} accessible={false} style={styles.place}>
      <View style={styles.player}>
        <View style={dimmed}>
          <PlayerImage
            teamId={teamId}
            role={role}
            imgURL={imgURL}
            sportsType={sportsType}
            teamIds={teamIds}
            playerImageStyle={{ width: size, height: size }}
          />
          {isCaptain || viceCaptainIds.includes(id) ? (
            <LeaderBadge isCaptain={isCaptain} size={size} />
          ) : null}
          {subIndex ? <SubstituteMark number={subIndex} /> : null}
        </View>
        <View style={[styles.name, isFirst && styles.firstSide, isOut && styles.outName]}>
          <CardText
            id={setPlayerName(id)}
            size={10}
            weight="bold"
            lines={1}
            color={isFirst && !isOut ? colors.textWhite : colors.textGrayDarker8}
          >
            {dName}
          </CardText>
        </View>
        <CardText
          {...setTestIdPlatform(setPlayerPoints(id), String(credits))}
          size={10}
          weight="bold"
          color={colors.textYellow}
          style={[styles.value, dimmed]}
        >
          {showCredits ? `${credits ?? '-'} CPs` : `${points || 0} Ps`}
        </CardText>
        {isOut || selectionStatus === ON_BENCH ? (
          <View style={[styles.dot, isOut ? styles.out : styles.onBench]} />
        ) : null}
      </View>
    </View>
  );
}

/**
 * SquadList uses this too, as the upper limit for its pictures. It is the default where the field
 * names no size, as in the drawer. The components above may read it although it is declared after
 * them, since they run only once the module has loaded.
 */
export const usualSize = Resp({ sm: 50, md: 58, lg: 66 });
/**
 * Shared by the badge and the mark. The constant assertion keeps the values as literal types,
 * which the style sheet's types ask for.
 */
const disc = { position: 'absolute', alignItems: 'center', justifyContent: 'center' } as const;

/**
 * Order matters where styles are combined: outName comes after firstSide in the list, so grey wins
 * over black for a first-side player who is out, and his text turns dark to match.
 */
const styles = StyleSheet.create({
  place: { flex: 1, alignItems: 'center', paddingHorizontal: 1 },
  player: { maxWidth: '100%', alignItems: 'center' },
  dimmed: { opacity: 0.6 },
  badge: {
    ...disc,
    top: 0,
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: colors.borderWhite,
    backgroundColor: colors.bgBlack,
  },
  mark: {
    ...disc,
    bottom: 2,
    left: -3,
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 1.5,
    borderColor: colors.borderWhite,
    backgroundColor: colors.bgBlueDarker2,
  },
  name: {
    maxWidth: '100%',
    paddingHorizontal: 4,
    paddingVertical: 1.5,
    borderRadius: 3,
    backgroundColor: colors.bgWhite,
  },
  firstSide: { backgroundColor: colors.bgBlack },
  outName: { backgroundColor: colors.bgGrayLighter3 },
  value: {
    marginTop: 1,
    paddingHorizontal: 4,
    borderRadius: 3,
    overflow: 'hidden',
    backgroundColor: colors.backgroungGrayLighter1,
  },
  dot: {
    position: 'absolute',
    left: -4,
    bottom: 9,
    width: 9,
    height: 9,
    borderRadius: 5,
    borderWidth: 1.5,
    borderColor: colors.borderWhite,
  },
  out: { backgroundColor: colors.bgRed },
  onBench: { backgroundColor: colors.textBlueLighter1 },
});
