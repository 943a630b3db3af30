/*
 * Defines the events of building, previewing and saving a team, with the helpers that turn a team
 * into payload slots. buildingEvent lays the match and contest data first and the event's own
 * slots over them, and attaches a `pre` function from teamSlots. A team reaches the payload by
 * three routes: chosenTeam looks players up from ids, pickedTeam reads role lists or an
 * id-to-boolean map, and previewedTeam works on complete player records. The first two share
 * idsBySide for the split by side.
 */
import type { SquadPlayer } from '@/core/records/teams';
import type { TaxonomyStoreReader } from '@/shell/services/analytics/TaxonomyStoreReader';
import type { Slots } from '../definition';
import { eventsOf, opener, unwrapped } from '../eventKinds';
import { TaxonomyJourneys } from '../journeys';
import { paramsInStr2, withMatchAndContest } from '../slots';
import {
  playerSummary,
  roleCode,
  type SaveResponse,
  teamJourney,
  teamJourneyWithNumber,
  teamNumber,
} from '../teamSlots';

const { TEAM, CREATE_TEAM_EVENTS } = TaxonomyJourneys;
const event = eventsOf(TEAM);
/**
 * Two journeys are in use here, so the choice between `event` and `screenEvent` decides which one
 * an entry belongs to. buildingEvent is tied to TEAM.
 */
const screenEvent = eventsOf(CREATE_TEAM_EVENTS);

/** Carries the match, the contest and the visit in which the team is being built. */
const buildingEvent = (label: string, slots?: Slots) => ({
  ...event(label, (reader, params) => ({
    ...withMatchAndContest(reader, params),
    ...slots?.(reader, params),
  })),
  pre: teamJourney,
});

/** { player_from_team_1: ids, player_from_team_2: ids } in the order in which the sides first occur. */
function idsBySide(players: { id: number; side?: string }[]) {
  // A Map iterates in insertion order, and setting an existing key again keeps its place. The side
  // of the first player therefore stays number 1, however the later players are mixed. Players
  // without a side form a group of their own under undefined.
  const sides = new Map<string | undefined, number[]>();
  // Players 5 of A, 9 of B and 7 of A give A → [5, 7] and B → [9].
  for (const { id, side } of players) sides.set(side, [...(sides.get(side) ?? []), id]);
  // The index starts at 0, hence the + 1: the groups [5, 7] and [9] become player_from_team_1 and
  // player_from_team_2. An empty team gives an empty object, and a team from one side has no
  // player_from_team_2 key.
  return Object.fromEntries([...sides.values()].map((ids, index) => [`player_from_team_${index + 1}`, ids]));
}

/**
 * A team held as ids. `response` is what the save returned and is read by teamSaved alone;
 * chosenTeam ignores it.
 */
type ChosenTeam = {
  playerIds: number[];
  captainIds: number[];
  vcIds: number[];
  creditsUsed?: number;
  response?: SaveResponse;
};

/**
 * Captain and vice captain come out as lists here, because the ids arrive as lists, while
 * previewedTeam sends one record or null. The sides are taken from the same playerSummary that
 * fills player_list, so both agree on a player's team.
 */
const chosenTeam = (reader: TaxonomyStoreReader, team: ChosenTeam) => ({
  player_list: team.playerIds.map((id) => playerSummary(reader, id)),
  captain: team.captainIds.map((id) => playerSummary(reader, id)),
  vice_captain: team.vcIds.map((id) => playerSummary(reader, id)),
  ...idsBySide(team.playerIds.map((id) => ({ id, side: playerSummary(reader, id).player_team }))),
  credits_used: team.creditsUsed,
});

/**
 * The order matters: playersOf joins the lists in this order, so it also settles which side
 * idsBySide numbers first. `as const` keeps the names as literals, from which PickedPlayers
 * derives its keys.
 */
const ROLE_LISTS = ['allRounder', 'batsman', 'bowlers', 'wicketKeeper'] as const;

/** The players by role, or as the screens hand a team to each other: by id, and whether they are picked. */
type PickedPlayers = Partial<Record<(typeof ROLE_LISTS)[number], SquadPlayer[]>> & {
  /**
   * The keys are player ids as strings; playersOf turns them back into numbers for the lookup.
   */
  players?: Record<string, boolean>;
};

/**
 * Both forms of a team are read and joined, role lists first. Nothing removes duplicates, so a
 * player present in both forms would be listed twice.
 */
function playersOf(reader: TaxonomyStoreReader, data: PickedPlayers): SquadPlayer[] {
  // A deselected player can remain in the map as false, so the value is tested and not just the
  // key: { 12: true, 15: false } leaves ['12']. Integer-like keys come in ascending order, not in
  // the order of picking.
  const ids = Object.keys(data.players ?? {}).filter((id) => data.players?.[id] === true);
  // flatMap drops empty arrays, so a missing role list, or an id for which the lookup yields null
  // or undefined, adds nothing and leaves no hole in the result.
  return [
    ...ROLE_LISTS.flatMap((list) => data[list] ?? []),
    ...ids.flatMap((id) => reader.getPlayerFromMatchSquadById(Number(id)) ?? []),
  ];
}

type PickedTeam = { data: PickedPlayers; creditsUsed?: number };

/**
 * Uses the same keys as chosenTeam, without captain and vice_captain, which PickedTeam does not
 * carry. The entries are built from the player records themselves instead of playerSummary, so a
 * change to the reported player fields has to be made in both places.
 */
function pickedTeam(reader: TaxonomyStoreReader, { data, creditsUsed }: PickedTeam) {
  // Resolved once, so that player_list and the split by side cover the same players in the same
  // order.
  const players = playersOf(reader, data);
  return {
    player_list: players.map(({ id, name, role, teamName }) => ({
      player_name: name,
      id,
      player_specailization_type: roleCode(role),
      player_team: teamName,
    })),
    ...idsBySide(players.map(({ id, teamName }) => ({ id, side: teamName }))),
    credits_used: creditsUsed,
  };
}

type MarkedPlayer = SquadPlayer & { c?: boolean; vc?: boolean };

function previewedTeam(team: Record<string, unknown>) {
  // Values that are not arrays are dropped first, so the team object may hold other fields beside
  // its player lists. The type is only declared, not checked: the elements of whatever array
  // stands in the object are counted as players.
  const players: MarkedPlayer[] = Object.values(team).filter(Array.isArray).flat();
  // Undefined for an empty team, which then yields empty side lists, null captains and credits of
  // 0.
  const firstSide = players[0]?.teamId;
  // The second list takes everyone who is not on the first player's side, so the two lists always
  // add up to players_in_team. If several players are marked, the last one wins. Credits of 9 and
  // 8.5 sum to 17.5.
  return {
    players_in_team: players.length,
    captain: players.findLast(({ c }) => c) ?? null,
    vice_captain: players.findLast(({ vc }) => vc) ?? null,
    players_in_team_1: players.filter(({ teamId }) => teamId === firstSide),
    players_in_team_2: players.filter(({ teamId }) => teamId !== firstSide),
    credits_used: players.reduce((sum, { credits }) => sum + credits, 0),
  };
}

/** After a failed save there is no response, and the failure stands in `error`. */
const teamSaved: Slots = (
  reader,
  params: { teamDetails: ChosenTeam; pageToLoad?: unknown; error?: unknown },
) => {
  const { response } = params.teamDetails;
  // Undefined when there is no response, which switches off both conditional spreads in str3
  // below.
  const savedId = response?.teamIdModified;
  // Without a savedId this could still match a team that lacks a userTeamId; the test on savedId
  // before the name is added keeps such a match out.
  const saved = response?.userTeams?.find(({ userTeamId }) => userTeamId === savedId);
  // Spreading undefined adds no keys, so a failed save still reports the chosen team, just without
  // its id, name and number. If the id is known but userTeams does not contain it, team_id is sent
  // alone. Without an error the str8 key is left out altogether.
  return {
    str2: params.pageToLoad,
    str3: {
      ...chosenTeam(reader, params.teamDetails),
      ...(savedId && { team_id: savedId }),
      ...(savedId && saved && { team_name: saved.userTeamName, team_number: teamNumber(response, savedId) }),
    },
    ...(params.error ? { str8: params.error } : {}),
  };
};

const aboutPlayer: Slots = (reader, { playerId }) => ({ str2: playerSummary(reader, playerId) });

const playerType: Slots = (_reader, params) => ({
  str2: { player_specailization_type: roleCode(params.playerType) },
});

/**
 * Unlike teamSaved, this sets str8 even without an error, as an empty object, so in buildingEvent
 * it replaces any str8 laid down before it.
 */
const playerSelected: Slots = (reader, params) => ({
  str2: playerSummary(reader, params.playerId),
  str3: { player_addition_source: params.selectionSource },
  str8: params.error ? { client_error: params.error } : {},
});

/**
 * The source is passed through as the whole of str3, so the caller decides its shape;
 * playerSelected wraps its own under player_addition_source.
 */
const playerDeselected: Slots = (reader, params) => ({
  str2: playerSummary(reader, params.playerId),
  str3: params.playerAdditionSource,
});

/**
 * Slots are merged at the top level only: where an event's own slots return a key that
 * withMatchAndContest also set, the later value replaces the earlier one entirely.
 * T_SAVE_TEAM_SUCCESSFUL must name `pre` after the spread, since buildingEvent has already set it
 * to teamJourney.
 */
export const CreateTeamEvents = {
  T_CREATE_TEAM_INITIATOR: opener(TEAM, 'create_team_start_init', 'click_of_create_your_team'),
  T_CREATE_NEW_TEAM_INITIATOR: opener(
    TEAM,
    'create_team_start_init',
    'click_of_new_team_from_myteams_or_switch',
  ),
  T_CREATE_NEW_TEAM_JOIN_INITIATOR: opener(TEAM, 'create_team_start_init', 'click_of_join'),
  T_MY_TEAMS_INITIATOR: opener(TEAM, 'my_teams_init', 'my_teams'),
  T_DUPLICATE_TEAM_UNDER_MY_TEAMS_INITIATOR: opener(
    TEAM,
    'create_team_start_init',
    'click_of_duplicate_under_my_teams',
  ),
  T_EDIT_TEAM_UNDER_MY_TEAMS_INITIATOR: opener(
    TEAM,
    'create_team_start_init',
    'click_of_edit_under_my_teams',
  ),
  T_CREATE_TEAMS_EVENTS_INITIATOR: opener(CREATE_TEAM_EVENTS, 'create_team_mounted', 'CREATE_TEAM_EVENTS'),
  T_EDIT_TEAM_FROM_LEADERBOARD_INITIATOR: unwrapped(
    screenEvent('edit_team_on_leaderboard_initiator', undefined, 'edit_team_initiated_from_leaderboard'),
  ),
  T_CREATE_TEAM_SCREEN_LOADED: buildingEvent('create_team_start'),
  T_CLICK_OF_PLAYER_TYPE_TAB: buildingEvent('click_of_player_types_tab', playerType),
  T_CLICK_OF_PLAYER_TYPE_TAB_OPTIMISED: buildingEvent('click_of_player_types_tab_ipl_wc_2021', playerType),
  T_CLICK_PLAYER_INFO: buildingEvent('click_on_player_info_tab', aboutPlayer),
  T_CLICK_MORE_INFO_UNDER_A_PLAYER: buildingEvent('click_more_info_under_a_player', aboutPlayer),
  T_CLICK_SELECT_A_PLAYER: buildingEvent('select_a_player', playerSelected),
  T_CLICK_SELECT_A_PLAYER_OPTIMISED: buildingEvent('select_a_player_ipl_wc_2021', playerSelected),
  T_CLICK_DESELECT_A_PLAYER: buildingEvent('deselect_a_player', playerDeselected),
  T_CLICK_DESELECT_A_PLAYER_OPTIMISED: buildingEvent('deselect_a_player_ipl_wc_2021', playerDeselected),
  T_CLICK_NEXT_ON_TEAM: buildingEvent('click_of_next', (reader, params: { teamDetails: PickedTeam }) => ({
    str3: pickedTeam(reader, params.teamDetails),
  })),
  T_LOAD_OF_SAVE_TEAM_SCREEN: buildingEvent('load_of_save_team_screen'),
  T_SELECT_PLAYER_AS_CAPTAIN: buildingEvent('select_player_as_captain', aboutPlayer),
  T_DESELECT_PLAYER_AS_CAPTAIN: buildingEvent('deselect_player_as_captain', aboutPlayer),
  T_SELECT_PLAYER_AS_VICE_CAPTAIN: buildingEvent('select_player_as_vice_captain', aboutPlayer),
  T_DESELECT_PLAYER_AS_VICE_CAPTAIN: buildingEvent('deselect_player_as_vice_captain', aboutPlayer),
  T_CLICK_ON_SAVE_TEAM: buildingEvent(
    'click_on_save_team',
    (reader, params: { teamDetails: ChosenTeam; pageToLoad?: unknown }) => ({
      str2: params.pageToLoad,
      str3: chosenTeam(reader, params.teamDetails),
    }),
  ),
  T_SAVE_TEAM_SUCCESSFUL: { ...buildingEvent('save_team_successful', teamSaved), pre: teamJourneyWithNumber },
  T_CREATE_TEAM_SORT_CLICKED: screenEvent('create_team_sort_clicked', paramsInStr2),
  T_TEAM_PREVIEW_CLICKED: screenEvent('team_preview_clicked_on_create_team', (reader, params) => ({
    ...withMatchAndContest(reader, params),
    str2: previewedTeam(params.teamDetails as Record<string, unknown>),
  })),
  T_PLAYER_SELECT_ERROR: screenEvent('player_select_error', paramsInStr2),
  T_SAVE_TEAM_FAILED: event('save_team_failed', paramsInStr2),
  T_EXPERT_ADVICE_CLICKED: screenEvent('expert_advice_clicked', withMatchAndContest),
  T_LIVE_MATCH_PREVIEW_CLICKED: screenEvent('live_match_preview_clicked', withMatchAndContest),
  T_PLAYER_INFO_WITH_TOOLTIP_LOADED: screenEvent('player_info_with_tooltip_loaded'),
  T_PLAYER_INFO_LOADED: screenEvent('player_info_loaded'),
  T_PLAYER_INFO_TOOLTIP_SHOWN: screenEvent('player_info_tooltip_shown'),
  T_TOP_PLAYER_TOOLTIP_SHOWN: screenEvent('top_player_tooltip_shown'),
  T_PLAYER_INFO_I_BTN_CLICK: screenEvent('click_on_player_info_i_button_create_team', paramsInStr2),
};
