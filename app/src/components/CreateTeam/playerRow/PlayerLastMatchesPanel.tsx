/*
 * Shows a small table of a player's recent statistics, with a link below it for cricket. The panel
 * asks getLastNMatchData for five columns, one after another, and draws a cell with a name and a
 * value for each answer it gets. It keeps no state: the link just calls the handler that the
 * parent passed in.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { BaseConstants } from '@/core/constants/BaseConstants';
import type { SquadPlayer } from '@/core/records/teams';
import { Icon } from '@/ui/icons/Icon';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { getLastNMatchData } from '../getLastNMatchData';

const { createTeamLastFiveMatch, createTeamLastNLabel, createTeamLastNValue, createTeamMoreInfo } =
  TestIds.CreateTeam;
/**
 * Column numbers start at 1 and go to getLastNMatchData as they are; their order is the order of
 * the cells from left to right.
 */
const COLUMNS = [1, 2, 3, 4, 5];

/**
 * moreInfoOnClick is required for every sport, though only the cricket link calls it.
 */
type PanelProps = { player: SquadPlayer; role: number; moreInfoOnClick: () => void };

/** How the player did in the last five matches. Cricketers have a page of their own besides. */
export function PlayerLastMatchesPanel({ player, role, moreInfoOnClick }: PanelProps) {
  const { sportsType, lastNMatchStatistics } = player;
  // A column without data becomes an empty array, which flatMap drops, so the table may have fewer
  // than five cells. If columns 4 and 5 give nothing, three cells remain, and flex: 1 lets them
  // share the whole width. The names serve as React keys, so no two columns of one player may have
  // the same name.
  const cells = COLUMNS.flatMap(
    (column) => getLastNMatchData(sportsType, column, lastNMatchStatistics, role) ?? [],
  );
  return (
    <View style={styles.panel}>
      <View style={styles.table}>
        <CardText
          id={createTeamLastFiveMatch}
          size={11}
          weight="bold"
          color={colors.textGrayDarker5}
          style={styles.title}
        >
          Last 5 Matches
        </CardText>
        <View style={styles.cells}>
          {cells.map(({ name, value }) => (
            <View key={name} style={styles.cell}>
              <CardText id={createTeamLastNLabel(name)} size={11} color={colors.textGrayDarker5}>
                {name}
              </CardText>
              <CardText
                id={createTeamLastNValue(name, value || 0)}
                size={15}
                weight="bold"
                color={colors.textGrayDarker9}
              >
                {value || 0}
              </CardText>
            </View>
          ))}
        </View>
      </View>
      {sportsType === BaseConstants.SPORTS_TYPE.CRICKET ? (
        <TouchableOpacity role="link" hitSlop={12} onPress={moreInfoOnClick} style={styles.link}>
          <CardText id={createTeamMoreInfo} size={12} weight="bold" color={colors.textBlue}>
            More Info
          </CardText>
          <Icon name="chevron-forward" size={14} color={colors.textBlue} />
        </TouchableOpacity>
      ) : null}
    </View>
  );
}

/**
 * The table clips its overflow so that the grey title strip follows the rounded corners.
 */
const styles = StyleSheet.create({
  panel: { padding: 10, gap: 8, backgroundColor: colors.bgBlueLighter4 },
  table: {
    borderWidth: 1,
    borderColor: colors.borderGrayLighter6,
    borderRadius: 6,
    overflow: 'hidden',
    backgroundColor: colors.bgWhite,
  },
  title: { paddingVertical: 5, textAlign: 'center', backgroundColor: colors.bgGrayLighter7 },
  cells: { flexDirection: 'row', paddingVertical: 8 },
  cell: { flex: 1, alignItems: 'center', gap: 2 },
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end' },
});
