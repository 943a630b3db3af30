/*
 * Draws the panel of recent form for one player. LastMatches chooses by lastNMatchStatistics: with
 * it come a row of figures and a link that calls openProfile, without it a line saying that there
 * are no stats. Figures asks getLastNMatchData for one column at a time, and that function picks
 * label and value by sport and role. Nothing is kept between renders.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { BaseConstants } from '@/core/constants/BaseConstants';
import { Team } from '@/core/constants/Team';
import type { SquadPlayer } from '@/core/records/teams';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { getLastNMatchData } from '../getLastNMatchData';

/**
 * Positions count from 1, as getLastNMatchData expects; it subtracts one itself to index its
 * table.
 */
const COLUMNS = [1, 2, 3, 4, 5];

function Figures({ player }: { player: SquadPlayer }) {
  const { sportsType, lastNMatchStatistics, role } = player;
  // Cricket's first column is named 'Run' in the table and shown as 'Runs' here; the other labels
  // come through unchanged.
  const isCricket = sportsType === BaseConstants.SPORTS_TYPE.CRICKET;
  return (
    <View style={styles.figures}>
      {COLUMNS.map((column) => {
        // A sport or role without a table gives undefined. The empty object lets the destructuring
        // succeed, and the column then has no label and shows 0.
        const { name, value } = getLastNMatchData(sportsType, column, lastNMatchStatistics, role) ?? {};
        return (
          <View key={column} style={styles.figure}>
            <CardText size={11} color={colors.textGrayDarker5}>
              {isCricket && column === 1 ? 'Runs' : name}
            </CardText>
            <CardText size={14} weight="bold" color={colors.textGrayDarker9}>
              {value ?? 0}
            </CardText>
          </View>
        );
      })}
    </View>
  );
}

/** Under a player: how he did lately, and the way to the rest. */
export function LastMatches({ player, openProfile }: { player: SquadPlayer; openProfile: () => void }) {
  // Fades the whole panel to half opacity, whichever branch it shows; the link can still be
  // pressed.
  const isOut = player.selectionStatus === Team.PLAYER_SELECTION_STATUS.NOT_PLAYING;
  return (
    <View style={[styles.panel, isOut && styles.out]}>
      {player.lastNMatchStatistics ? (
        <>
          <CardText size={12} weight="bold" color={colors.textGrayDarker5}>
            Last 5 Matches
          </CardText>
          <Figures player={player} />
          <TouchableOpacity
            {...setTestIdPlatform(TestIds.CreateTeam.moreInfoClick(player.playerIdTp), 'More info')}
            role="link"
            hitSlop={12}
            onPress={openProfile}
          >
            <CardText size={12} weight="bold" color={colors.textBlue}>
              More info
            </CardText>
          </TouchableOpacity>
        </>
      ) : (
        <CardText size={12} color={colors.textGrayDarker5}>
          No stats available for this player
        </CardText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { alignItems: 'center', gap: 8, padding: 10, backgroundColor: colors.bgBlueLighter4 },
  out: { opacity: 0.5 },
  figures: { alignSelf: 'stretch', flexDirection: 'row' },
  figure: { flex: 1, alignItems: 'center', gap: 2 },
});
