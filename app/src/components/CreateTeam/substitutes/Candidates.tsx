/*
 * Joins the sort bar and the list of players who may become substitutes. The sort lives here as
 * state, while the chosen places belong to the parent and come in as slots. A new sort or team
 * changes the order or content of the rows, and a choice goes out through onChoose and comes back
 * as new slots.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { MatchSquad } from '@/core/records/teams';
import { List } from '@/ui/list/List';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import type { SelectionMap } from '../teamSelection';
import { CandidateRow } from './CandidateRow';
import { CandidateSortBar } from './CandidateSortBar';
import { candidateRows, firstSort } from './candidates';
import type { Slots } from './slots';

type CandidatesProps = {
  squad: MatchSquad;
  team: SelectionMap;
  teamIds: readonly number[];
  /**
   * Its length, empty places included, is the number of priority buttons in a row.
   */
  slots: Slots;
  onChoose: (playerId: number, at: number) => void;
};

export function Candidates({ squad, team, teamIds, slots, onChoose }: CandidatesProps) {
  // A row without a player is a heading and has its title as key, so titles must differ between
  // roles. The row data says nothing of the chosen places, so slots also goes to the list as
  // extraData. With slots [1, undefined, 3], player 3 gets slot 2 and player 2 gets -1.
  const [sort, setSort] = useState(firstSort);
  return (
    <>
      <CandidateSortBar sort={sort} onSort={setSort} />
      <List
        data={candidateRows(squad, team, sort)}
        keyExtractor={({ player, title }) => (player ? String(player.id) : title)}
        getItemType={({ player }) => (player ? 'player' : 'role')}
        extraData={slots}
        renderItem={({ item: { player, title } }) =>
          player ? (
            <CandidateRow
              player={player}
              teamIds={teamIds}
              count={slots.length}
              slot={slots.indexOf(player.id)}
              onChoose={onChoose}
            />
          ) : (
            <CardText
              id={TestIds.ChooseSubstitute.playerRole(title)}
              role="heading"
              size={12}
              weight="bold"
              color={colors.textGrayDarker7}
              style={styles.title}
            >
              {title}
            </CardText>
          )
        }
        style={styles.list}
      />
    </>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: colors.bgWhite },
  title: { paddingHorizontal: 14, paddingVertical: 6, backgroundColor: colors.bgGrayLighter7 },
});
