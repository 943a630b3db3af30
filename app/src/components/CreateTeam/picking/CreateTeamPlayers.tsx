/*
 * Lists the players of one role tab in the order chosen in the store, and lets the user open a
 * player's details or pick him. The sort settings are shared by the tabs, while the open row is
 * state of this list alone. Sorting or picking closes that row.
 */
import { useDeferredValue, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SquadPlayer } from '@/core/records/teams';
import { useAppSelector } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { List } from '@/ui/list/List';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { CreateTeamPlayerRow } from '../playerRow/CreateTeamPlayerRow';
import { orderPlayers } from './orderPlayers';
import type { RoleTab } from './roleTabs';
import { SortHeader } from './SortHeader';
import { useTeamPicking } from './TeamPicking';
import { useRowHint } from './useRowHint';

type CreateTeamPlayersProps = { tab: RoleTab; tabIndex: number; isShown: boolean };

/** The players of one role. One of them at a time shows how he did lately. */
export function CreateTeamPlayers({ tab, tabIndex, isShown }: CreateTeamPlayersProps) {
  const { matchId, contestId, togglePlayer } = useTeamPicking();
  const sortField = useAppSelector(({ matchSquad }) => matchSquad.sortField);
  const sortOrder = useAppSelector(({ matchSquad }) => matchSquad.sortOrder);
  // 0 stands for no open row, so it must not be the id of a player.
  const [openPlayerId, setOpenPlayerId] = useState(0);
  const ordered = orderPlayers(tab.players, { sortField, sortOrder });
  // The list on the screen is sorted at once, the others a moment later.
  const followed = useDeferredValue(ordered);
  const players = isShown ? ordered : followed;
  // Given the players as this list shows them, so the count and the first player match the rows
  // even while a hidden list lags behind.
  const hintOf = useRowHint({
    tabIndex,
    isShown,
    playerCount: players.length,
    startsWithTopPlayer: !!players[0]?.isTopPlayer,
  });
  const close = () => setOpenPlayerId(0);
  const showDetails = (playerId: number) => {
    Taxonomy.queue(TaxonomyEvents.CREATE_TEAM.T_CLICK_PLAYER_INFO, { playerId, matchId, contestId });
    // A single id is kept, so opening player 9 while 7 is open closes 7, and a second tap on 9
    // goes back to 0. The tap is reported either way.
    setOpenPlayerId((open) => (open === playerId ? 0 : playerId));
  };
  const pick = (player: SquadPlayer) => {
    // Closes whichever row is open, even if another player was picked.
    close();
    togglePlayer(player);
  };

  // The open id and hintOf go to the list as extraData because rows depend on them while the
  // players stay the same; without it a list may keep rows it has already drawn.
  return (
    <View testID="team-players" style={styles.area}>
      <CardText
        id={TestIds.CreateTeam.createTeamTabPlayerType(tab.name)}
        size={13}
        weight="bold"
        color={colors.textGrayDarker7}
        style={styles.rule}
      >
        {tab.pickText}
      </CardText>
      <SortHeader onSort={close} />
      <List
        data={players}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item, index }) => (
          <CreateTeamPlayerRow
            player={item}
            rowIndex={index}
            isOpen={item.id === openPlayerId}
            hint={hintOf(index)}
            onInfo={showDetails}
            onPick={pick}
          />
        )}
        extraData={[openPlayerId, hintOf]}
        style={styles.area}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, backgroundColor: colors.bgWhite },
  rule: { paddingVertical: 7, textAlign: 'center', backgroundColor: colors.bgGrayLighter7 },
});
