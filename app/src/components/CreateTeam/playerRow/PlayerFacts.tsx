/*
 * Lays out the middle of a player's row: the name block, the share of users who picked him and his
 * price. The pieces come in a fragment, without a box of their own, so the parent has to be the
 * row that sets them side by side. PlayerNameLines draws the first block and gets its test ids
 * from here.
 */
import { StyleSheet, View } from 'react-native';
import type { SquadPlayer } from '@/core/records/teams';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { PlayerNameLines } from '../PlayerNameLines';
import { columnWidths } from './columnWidths';

const ids = TestIds.CreateTeam;

type PlayerFactsProps = { player: SquadPlayer; teamIds: readonly number[] };

/** What decides a pick: who he is, his side, points, popularity and price. */
export function PlayerFacts({ player, teamIds }: PlayerFactsProps) {
  // A missing or zero selectedBy is shown as 0%, whereas credits is printed just as it comes.
  const { id, dName, selectedBy, credits } = player;
  return (
    <>
      <View style={styles.who}>
        <PlayerNameLines
          player={player}
          teamIds={teamIds}
          ids={{
            name: ids.createTeamRowPlayerName(dName, id),
            team: ids.createTeamRowPlayerTeam(id),
            points: ids.createTeamRowPlayerPoints(id),
          }}
        />
      </View>
      <CardText
        id={ids.createTeamRowPlayerSelectedBy(id)}
        size={14}
        color={colors.textGrayDarker5}
        style={styles.selectedBy}
      >
        {`${selectedBy || 0}%`}
      </CardText>
      <CardText
        id={ids.createTeamRowPlayerCredit(id)}
        size={17}
        weight="bold"
        color={colors.textGrayDarker9}
        style={styles.credits}
      >
        {credits}
      </CardText>
    </>
  );
}

/**
 * The two figures take fixed widths from columnWidths and the name block stretches over the rest.
 * Change a width there, not here, or the figures no longer stand under their headings.
 */
const styles = StyleSheet.create({
  who: { flex: 1, gap: 4 },
  selectedBy: { width: columnWidths.selectedBy, textAlign: 'center' },
  credits: { width: columnWidths.credits, textAlign: 'center' },
});
