/*
 * Shows the players of one role as a list under headings that sort it. RoleTable keeps the sort,
 * the order shown and the one player whose details are open, and passes the rows their callbacks.
 * A change of role mounts a new RoleTable, which is how all three start over. Picks themselves go
 * to the shared picking and aren't kept here.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { BaseConstants } from '@/core/constants/BaseConstants';
import type { SquadPlayer } from '@/core/records/teams';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { Icon } from '@/ui/icons/Icon';
import { List } from '@/ui/list/List';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { useTeamPicking } from '../picking/TeamPicking';
import { ChooseTeamPlayerRow, type Tip } from './ChooseTeamPlayerRow';
import { nextSort, type Sort, type SortKey, sortPlayers } from './sortPlayers';
import { useTableTips } from './useTableTips';

const events = TaxonomyEvents.CREATE_TEAM;

/**
 * The widths are flex shares, not fractions of one. They add up to 5.25, so Points with 2.25 takes
 * about 43% of the row, and a changed share shifts the other columns too.
 */
const columns: readonly { key: SortKey; text: string; width: number }[] = [
  { key: 'name', text: 'Player', width: 0.75 },
  { key: 'points', text: 'Points', width: 2.25 },
  { key: 'selectedBy', text: 'Selected%', width: 1.25 },
  { key: 'credits', text: 'Credits', width: 1 },
];

/**
 * Draws the headings from the columns and reports a tap by its key; what the tap does to the order
 * is left to the caller.
 */
function Headings({ sort, onSort }: { sort: Sort | null; onSort: (key: SortKey) => void }) {
  return (
    <View style={styles.headings}>
      {columns.map(({ key, text, width }) => {
        // With no sort yet this is false for every column. An unsorted column shows a faint down
        // arrow, so the heading keeps its width when it becomes the sorted one.
        const isSorted = sort?.sortBy === key;
        return (
          <TouchableOpacity
            key={key}
            {...setTestIdPlatform(key === 'name' ? 'player' : key, text)}
            role="button"
            onPress={() => onSort(key)}
            style={[styles.heading, { flex: width }]}
          >
            <CardText
              size={12}
              weight={isSorted ? 'bold' : 'regular'}
              lines={1}
              color={colors.textGrayDarker7}
            >
              {text}
            </CardText>
            <View style={!isSorted && styles.unsorted}>
              <Icon
                name={isSorted && sort.isAscending ? 'arrow-up' : 'arrow-down'}
                size={12}
                color={colors.textGrayDarker7}
              />
            </View>
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

/** The players of one role, in the squad's order until a column is tapped. */
function RoleTable({ players }: { players: readonly SquadPlayer[] }) {
  const { matchId, contestId, togglePlayer } = useTeamPicking();
  const [sort, setSort] = useState<Sort | null>(null);
  // Starts as the squad's order and changes through sortBy, so picking a player doesn't move the
  // rows.
  const [shown, setShown] = useState(players);
  // The id of the player whose last matches are open, or 0 for nobody. One number is enough, as
  // opening one closes another.
  const [details, setDetails] = useState(0);
  // Looked up in the order shown, so after a sort the star hint moves to whichever top player now
  // comes first. It is -1 where the role has none, and no row matches that.
  const firstTopPlayer = shown.findIndex(({ isTopPlayer }) => isTopPlayer);
  const { showsStats, showsStar } = useTableTips({
    hasPlayers: players.length > 0,
    hasTopPlayer: firstTopPlayer >= 0,
  });
  const isFootball = players[0]?.sportsType === BaseConstants.SPORTS_TYPE.FOOTBALL;

  // The stats hint belongs to the first row and wins there. If that row is also the first top
  // player, the star hint appears on it once the stats hint is no longer due. Football has no
  // stats to open, so its first row can go straight to the star.
  const tipOf = (row: number): Tip | undefined => {
    if (showsStats && row === 0 && !isFootball) return 'stats';
    return showsStar && row === firstTopPlayer ? 'star' : undefined;
  };
  const sortBy = (key: SortKey) => {
    const sortOrder = sort?.isAscending ? 'ASC' : 'DESC';
    Taxonomy.queue(events.T_CREATE_TEAM_SORT_CLICKED, { sortBy: key, sortOrder });
    // The new sort is kept in a variable because setSort doesn't change `sort` within this call,
    // and the list must be sorted by the new one.
    const next = nextSort(sort, key);
    setSort(next);
    setShown(sortPlayers(shown, next));
    // Rows change places here, so open details are closed rather than carried along to a new
    // position.
    setDetails(0);
  };
  const showDetails = (playerId: number) => {
    Taxonomy.queue(events.T_CLICK_PLAYER_INFO, { playerId, matchId, contestId });
    // A second press on the same picture closes it: with 12 open, 12 gives 0, while 15 gives 15
    // and so closes 12.
    setDetails(details === playerId ? 0 : playerId);
  };
  // Picking or dropping a player closes the open details, whoever they belong to. The profile
  // screen reaches this too, through the row.
  const togglePlayerSelection = (player: SquadPlayer) => {
    togglePlayer(player);
    setDetails(0);
  };

  // The list's data stays the same array when details open or a hint goes, so extraData names
  // those values to have the rows drawn again.
  return (
    <>
      <Headings sort={sort} onSort={sortBy} />
      <List
        data={shown}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item, index }) => (
          <ChooseTeamPlayerRow
            player={item}
            isOpen={item.id === details}
            tip={tipOf(index)}
            showDetails={showDetails}
            togglePlayerSelection={togglePlayerSelection}
          />
        )}
        extraData={[details, showsStats, showsStar]}
        style={styles.list}
      />
    </>
  );
}

type ChooseTeamTableProps = { selectedTabData: readonly SquadPlayer[]; activeTab: number };

/** Each role begins unsorted, with nothing open. */
export function ChooseTeamTable({ selectedTabData, activeTab }: ChooseTeamTableProps) {
  // Reported once for the whole table. Inside RoleTable it would be sent again at each change of
  // role.
  useEffect(() => Taxonomy.queue(events.T_PLAYER_INFO_WITH_TOOLTIP_LOADED), []);
  // The key makes React discard the old table and its state when the role changes. Without it the
  // former role's players would stay in view, since `shown` takes `players` just at mount.
  return <RoleTable key={activeTab} players={selectedTabData} />;
}

/**
 * The list takes the height that the headings leave, 32 being theirs.
 */
const styles = StyleSheet.create({
  headings: { flexDirection: 'row', paddingHorizontal: 10, backgroundColor: colors.bgGrayLighter7 },
  heading: { height: 32, flexDirection: 'row', alignItems: 'center', gap: 2 },
  unsorted: { opacity: 0.2 },
  list: { flex: 1, backgroundColor: colors.bgWhite },
});
