/*
 * Draws one group of a team's players, either starters or non starters, as a head row and one
 * pressable row for each player. The sport picks the columns and the test ids from playerTables,
 * and the rest is the same for both sports. A press anywhere on a row hands its player to the
 * parent, which decides what to show.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { PlayerScoreLine } from '@/core/records/scores';
import { Tooltip } from '@/ui/common/Tooltip';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { isSmallPhone } from '@/ui/theme/windowSize';
import { boardStyles } from './boardStyles';
import { FigureHeads, Figures } from './figures';
import { type BoardSport, playerTables } from './playerColumns';

const ids = TestIds.ScoreBoard;
/**
 * Serves both as the text of the bubble and as its accessible label.
 */
const HINT = "Tap here to view player's performance";
const head = { size: 11, weight: 'bold', color: colors.textGrayDarker5 } as const;

type PlayerTableProps = {
  sport: BoardSport;
  /**
   * The title is also compared in the code to choose the head's test id, so a new wording has to
   * be changed there as well.
   */
  title: 'Starters' | 'Non Starters';
  players: readonly PlayerScoreLine[];
  /** Whether the first row explains itself. */
  hasHint?: boolean;
  onPress: (player: PlayerScoreLine) => void;
};

/**
 * A fragment is returned, not a frame, so that the parent can set two of these tables inside one
 * border.
 */
export function PlayerTable({ sport, title, players, hasHint, onPress }: PlayerTableProps) {
  // The id builders come from the sport alone, so starters and non starters share the same pattern
  // and differ by player id.
  const { columns, nameId, infoId } = playerTables[sport];
  // The empty view at the end of the head is as wide as the info icon in the rows; without it the
  // heads would stand to the right of their figures. The icon has no press handler of its own, so
  // a tap on it counts as a tap on the row.
  return (
    <>
      <View style={boardStyles.head}>
        <CardText id={ids.posHeader} {...head} style={styles.position}>
          Pos.
        </CardText>
        <CardText
          id={title === 'Starters' ? ids.startersHeader : ids.nonStartersHeader}
          {...head}
          style={boardStyles.first}
        >
          {title}
        </CardText>
        <FigureHeads columns={columns} />
        <View style={styles.info} />
      </View>
      {players.map((player, index) => (
        <TouchableOpacity
          key={player.playerId}
          role="button"
          aria-label={player.playerDName}
          onPress={() => onPress(player)}
          style={[boardStyles.row, boardStyles.line, index === 0 && styles.over]}
        >
          <CardText
            id={ids.posPlayer(player.playerId)}
            size={11}
            color={colors.textGray}
            lines={1}
            style={styles.position}
          >
            {player.roleName}
          </CardText>
          <CardText
            id={nameId(player.playerId)}
            size={13}
            weight="medium"
            color={colors.textGrayDarker8}
            lines={1}
            style={boardStyles.first}
          >
            {player.playerDName}
          </CardText>
          <Figures columns={columns} line={player} />
          <View
            {...setTestIdPlatform(infoId(player.playerId), 'How the points came about')}
            style={styles.info}
          >
            <Icon name="information-circle-outline" size={18} color={colors.textBlue} />
          </View>
          {hasHint && index === 0 ? (
            <View style={styles.hintPlace}>
              <Tooltip
                {...setTestIdPlatform(`player-performance-tooltip-${sport}`, HINT)}
                title={HINT}
                position="bottomRight"
                bgColor={colors.backgroungGreyDarker1}
                textColor={colors.textWhite}
                styleProps={styles.hint}
              />
            </View>
          ) : null}
        </TouchableOpacity>
      ))}
    </>
  );
}

/**
 * The first row is raised so that its hint is drawn over its neighbours. The hint's lower edge
 * starts at the top of the row and the negative margin lets it lap 8 units into it. Its area
 * covers the whole row, and pointerEvents lets taps pass through to the row beneath.
 */
const styles = StyleSheet.create({
  position: { width: isSmallPhone ? 44 : 58, paddingRight: 4 },
  info: { width: 26, alignItems: 'flex-end' },
  over: { zIndex: 1 },
  /** As high as the row: a phone takes the row's padding from whatever is measured in per cent. */
  hintPlace: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  hint: { position: 'absolute', right: 6, bottom: '100%', marginBottom: -8 },
});
