/*
 * Draws one player in the list of possible substitutes: picture, name lines, credits and a line of
 * round buttons, one for each priority. It keeps no state of its own. The parent tells it through
 * slot which place the player holds, and a press hands the player's id and the pressed place back
 * through onChoose. The filled button and the row's background change when the parent answers with
 * a new slot.
 */
import { memo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { SquadPlayer } from '@/core/records/teams';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { isSmallPhone } from '@/ui/theme/windowSize';
import { PlayerImage } from '../PlayerImage';
import { PlayerNameLines } from '../PlayerNameLines';
import { PlayerStatusLine } from '../PlayerStatusLine';

const ids = TestIds.CreateTeam;
const { subSelectionButtons } = TestIds.ChooseSubstitute;

/**
 * The touch area is larger than the circle. Above and below it gains 14, so a circle of 32 can be
 * hit over 60, still within the row's height of 86. Sideways it gains just 2, because neighbours
 * are 4 or 6 apart: at a gap of 4 two areas meet exactly, and a larger value would make them
 * overlap.
 */
function PriorityButton({ text, testId, isHis, onPress }: PriorityButtonProps) {
  return (
    <TouchableOpacity
      {...setTestIdPlatform(testId, text)}
      role="button"
      aria-selected={isHis}
      hitSlop={{ top: 14, bottom: 14, left: 2, right: 2 }}
      onPress={onPress}
      style={[styles.circle, isHis && styles.his]}
    >
      <CardText
        size={14}
        weight={isHis ? 'bold' : 'regular'}
        color={isHis ? colors.textWhite : colors.textBlack}
      >
        {text}
      </CardText>
    </TouchableOpacity>
  );
}

type PriorityButtonProps = { text: string; testId: string; isHis: boolean; onPress: () => void };

type CandidateRowProps = {
  player: SquadPlayer;
  teamIds: readonly number[];
  /** How many priorities there are, and the place of the player's own, or -1. */
  count: number;
  slot: number;
  /**
   * The place counts from 0, though the button's text and test id count from 1: a press on "2"
   * passes 1.
   */
  onChoose: (playerId: number, at: number) => void;
};

/** Someone who may become a substitute. A choice redraws the rows of those whose priority it changes. */
export const CandidateRow = memo(function CandidateRow(props: CandidateRowProps) {
  // memo compares props shallowly, so the row is given its own place as a number and not the whole
  // Slots, which is a new array after each choice. A slot of -1 equals no button's index, so no
  // button is filled. Place 0 is a real one, hence the test for slot >= 0 and not for a truthy
  // slot.
  const { player, teamIds, count, slot, onChoose } = props;
  // Missing credits are shown as "-", but credits of 0 as 0, since ?? lets 0 through.
  const { id, teamId, credits, role, sportsType, imgURL } = player;
  return (
    <View style={[styles.row, slot >= 0 && styles.chosen]}>
      <View style={styles.picture}>
        <PlayerImage
          imgURL={imgURL}
          sportsType={sportsType}
          role={role}
          teamId={teamId}
          teamIds={teamIds}
          playerImageStyle={styles.image}
        />
        <PlayerStatusLine player={player} />
      </View>
      <View style={styles.who}>
        <PlayerNameLines
          player={player}
          teamIds={teamIds}
          ids={{ name: ids.playerName(id), team: ids.playerTeamName(id), points: ids.playerPoints(id) }}
          size={14}
        />
        <CardText id={ids.playerCredits(id)} size={12} lines={1} color={colors.textGrayDarker5}>
          {`Credits: ${credits ?? '-'}`}
        </CardText>
      </View>
      <View style={styles.buttons}>
        {Array.from({ length: count }, (_, at) => (
          <PriorityButton
            // biome-ignore lint/suspicious/noArrayIndexKey: a priority is its number
            key={at}
            text={String(at + 1)}
            testId={subSelectionButtons(at + 1, id)}
            isHis={at === slot}
            onPress={() => onChoose(id, at)}
          />
        ))}
      </View>
    </View>
  );
});

/**
 * The corner radius of 16 below is half of 32 and more than half of 30, so both sizes come out
 * round.
 */
const CIRCLE = isSmallPhone ? 30 : 32;

const styles = StyleSheet.create({
  row: {
    height: 86,
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 10,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderGrayLighter8,
    backgroundColor: colors.bgWhite,
  },
  chosen: { backgroundColor: colors.bgSelectedRow },
  picture: { width: 78, alignItems: 'center' },
  image: { width: 58, height: 58 },
  who: { flex: 1, gap: 3 },
  buttons: { flexDirection: 'row', gap: isSmallPhone ? 4 : 6, marginLeft: 4 },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    borderWidth: 1,
    borderColor: colors.borderBlack,
    backgroundColor: colors.bgWhite,
  },
  his: { borderColor: colors.borderBlue, backgroundColor: colors.bgBlueDarker1 },
});
