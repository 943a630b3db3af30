/*
 * Runs event definitions from the assembled table against a small fake store and checks the slots
 * they fill. Each test passes a definition and the caller's params to `slotsOf`, which calls the
 * definition's functions as plain functions, so nothing is queued or posted. The fake reader
 * serves fixed matches and a fixed squad, and a contest list that tests replace to set up their
 * case.
 */
import type { ContestRecord } from '@/core/records/contests';
import type { MatchRecord } from '@/core/records/matches';
import type { SquadPlayer } from '@/core/records/teams';
import type { TaxonomyStoreReader } from '@/shell/services/analytics/TaxonomyStoreReader';
import type { InitiationMap, TaxonomyEventDefinition } from './definition';
import { TaxonomyEvents } from './TaxonomyEvents';

const { CONTESTS, CREATE_TEAM, JOIN_FLOW, LOYALTY, BONUSCASH, MATCHCENTER, BONANZA, ADDCASH } =
  TaxonomyEvents;

/**
 * Category type 1 is the ordinary kind; a test overrides it by passing its own.
 */
const contest = (fields: Partial<ContestRecord>) => ({ contestCategoryType: 1, ...fields }) as ContestRecord;
/**
 * Match 1 is upcoming and match 2 is live, so a test picks the state of the match by its id.
 */
const matches = [
  { matchId: 1, matchStatus: 1 } as MatchRecord,
  { matchId: 2, matchStatus: 2 } as MatchRecord,
];
/**
 * Two players of one side and one of the other, so that a split by side shows. Id 99, used below,
 * is left out on purpose.
 */
const squad = [
  { id: 11, name: 'A', role: 1, teamName: 'IND' },
  { id: 12, name: 'B', role: 3, teamName: 'AUS' },
  { id: 13, name: 'C', role: 4, teamName: 'IND' },
] as SquadPlayer[];

/**
 * The reader looks at this variable on each call, so a test can assign a new list after the reader
 * was built.
 */
let list: ReturnType<TaxonomyStoreReader['getContestsData']>;
/**
 * The cast hides that only these methods exist; a definition that calls another one fails here
 * until it is added.
 */
const reader = {
  getContestsData: () => list,
  getContestById: (id: unknown) => list.contests?.find(({ contestId }) => contestId === id),
  getMatches: () => matches,
  getMatchById: (id: unknown) => matches.find(({ matchId }) => matchId === id),
  getPlayerFromMatchSquadById: (id: unknown) => squad.find((player) => player.id === id),
  getIsMatchSquadHavingFirstTeamFlag: () => true,
  getDiagonalScreenSize: () => '6.1',
} as TaxonomyStoreReader;

/**
 * `enrich` is spread last and wins where both fill the same slot. The caller's overrides, which
 * belong between the two, are left out. Each function gets its own copy of the params, so one that
 * adds or replaces a param can't affect the other or the test's object.
 */
const slotsOf = (definition: TaxonomyEventDefinition, params: object = {}, journeys: InitiationMap = {}) => ({
  ...definition.pre?.(reader, journeys, { ...params }),
  ...definition.enrich?.(reader, { ...params }),
});

beforeEach(() => {
  // Set again before each test, because several tests put another list in its place.
  list = { contests: [contest({ contestId: 5, vipExclusive: true })] };
});

describe('contests', () => {
  test('a leaderboard over the whole list holds for a contest without its own', () => {
    // Contest 5 has no leaderboard of its own, so the expected id 77 can only come from the list.
    list = { ...list, usrVip: true, isLBOnAllContests: true, lbDetails: { lbId: 77 } };
    const opened = { contestId: 5, matchId: 2, contest: contest({ teamsDownloadLink: 'teams.zip' }) };
    expect(slotsOf(CONTESTS.T_CONTEST_DETAILS_SCREEN_LOADED, opened)).toMatchObject({
      str3: { user_type: 'VIP', is_vip_exclusive_contest: 'yes' },
      str4: { match_status: 'live' },
      str5: { download_flag: 1 },
      str6: { contestId: 5, leaderboard_id: 77 },
    });
    // The download flag belongs to a started match: the same contest with the upcoming match 1 has
    // no `str5`.
    expect(slotsOf(CONTESTS.T_CONTEST_DETAILS_SCREEN_LOADED, { ...opened, matchId: 1 })).not.toHaveProperty(
      'str5',
    );
    const error = { client_error: 'No connection' };
    expect(slotsOf(CONTESTS.T_CONTEST_DETAILS_SCREEN_LOADED, { ...opened, error }).str8).toEqual(error);
  });

  test('a join names the contest that the caller passes when the store has let go of it', () => {
    // The list holds only contest 5, so looking up 9 finds nothing and the passed contest has to
    // serve. It has no `vipExclusive`, hence the 'no'.
    const params = {
      contestId: 9,
      contest: contest({ contestId: 9 }),
      joinedTeamCount: 2,
      userType: 1,
      sectionData: { sectionId: 4 },
      ctaLabel: 'JOIN+',
    };
    const clicked = CONTESTS.T_CONTEST_CLICK_ON_JOIN_OR_JOIN_PLUS_ON_CONTEST_TILE;
    expect(slotsOf(clicked, params)).toMatchObject({
      str2: { teams_joined_with: 2, cta_clicked: 'JOIN+' },
      str3: { user_type: 'VIP', is_vip_exclusive_contest: 'no' },
      str6: { contestId: 9, section_id: 4 },
    });
    // Without an error the key must be missing, not merely undefined.
    expect(slotsOf(clicked, params)).not.toHaveProperty('str8');
    expect(slotsOf(clicked, { ...params, clientError: 'full' }).str8).toEqual({ client_error: 'full' });
  });

  test('the list carries the discount of its last contest over several matches only', () => {
    const winDiscInfo = { winDiscIds: [1], perWinDisc: 5, totalWonCnt: 1, discPerc: 0 };
    const parent = contest({ isParent: true, entryFee: 50 });
    // The discounted contest comes last here, and its fee of 50 less 5 per win gives 45.
    list = { contests: [parent, { ...parent, winDiscInfo }] };
    expect(slotsOf(CONTESTS.T_CONTESTS_SCREEN_LOADED).str5).toMatchObject({ discountedAmount: 45 });
    // With the order swapped the last one has no discount, and the earlier one must not stand in
    // for it.
    list = { contests: [{ ...parent, winDiscInfo }, parent] };
    expect(slotsOf(CONTESTS.T_CONTESTS_SCREEN_LOADED).str5).toBeUndefined();
    // A list that has no contests yet still gives an empty array.
    list = {};
    expect(slotsOf(CONTESTS.T_CONTESTS_SCREEN_LOADED).str6).toEqual([]);
  });
});

test('each group words the user type in its own way', () => {
  // The same numeric type is sent through several groups; the texts differ on purpose, even in
  // case, so don't unify them.
  const typeOf = (definition: TaxonomyEventDefinition, params: object) =>
    (slotsOf(definition, params).str3 as { user_type?: string }).user_type;
  expect(typeOf(CONTESTS.T_CONTESTS_SCREEN_LOADED, { userType: 3 })).toBe('Non-VIP');
  expect(typeOf(JOIN_FLOW.T_JOIN_NOW_CLICKED, { userType: 3 })).toBeUndefined();
  expect(typeOf(BONUSCASH.T_CLICK_ON_MONTH_SLIDER, { userType: 3 })).toBe('VIP');
  expect(typeOf(LOYALTY.T_CLICK_ON_KNOW_MORE, { isVip: false })).toBe('NON-VIP');
});

test('a saved team is told by side, with its number and the visit in which it was built', () => {
  // Player 99 is not in the squad, so no side can be found and the id ends up under the third team
  // instead of being lost.
  const team = { playerIds: [11, 12, 13, 99], captainIds: [12], vcIds: [11], creditsUsed: 80 };
  // The saved team is the second entry; its id 42 differs from its position, so an id can't pass
  // for the expected team number 2.
  const userTeams = [
    { userTeamId: 7, userTeamName: 'Team 1' },
    { userTeamId: 42, userTeamName: 'Team 2' },
  ];
  const response = { team_id: 42, teamIdModified: 42, userTeams };
  // Only the journey id matters here; the empty initiation point doesn't stop it from being
  // reported.
  const journeys = { CREATE_TEAM_EVENTS: { initiation_point: '', journeyId: 'visit' } };
  const saved = slotsOf(CREATE_TEAM.T_SAVE_TEAM_SUCCESSFUL, { teamDetails: { ...team, response } }, journeys);
  expect(saved).toMatchObject({
    str3: {
      captain: [{ player_id: 12, player_specailization_type: 'WK' }],
      player_from_team_1: [11, 13],
      player_from_team_2: [12],
      player_from_team_3: [99],
      team_id: 42,
      team_name: 'Team 2',
      team_number: 2,
    },
    str5: { team_creation_journey_id: 'visit', first_team_flag: true, team_number: 2 },
  });

  // A failed save has no response, so there is no team id to report. No journeys are passed
  // either, and the journey id becomes an empty text.
  const failed = slotsOf(CREATE_TEAM.T_SAVE_TEAM_SUCCESSFUL, {
    teamDetails: team,
    error: { client_error: 'x' },
  });
  expect(failed).toMatchObject({ str5: { team_creation_journey_id: '' }, str8: { client_error: 'x' } });
  expect(failed.str3).not.toHaveProperty('team_id');
});

test('who goes on to the captains is reported with the players that are picked', () => {
  // Player 13 is present with `false`, which means not picked: only 11 and 12 may appear.
  const teamDetails = { data: { players: { 11: true, 12: true, 13: false } }, creditsUsed: 18 };
  expect(slotsOf(CREATE_TEAM.T_CLICK_NEXT_ON_TEAM, { teamDetails }).str3).toMatchObject({
    player_list: [{ player_name: 'A' }, { player_name: 'B' }],
    player_from_team_1: [11],
    player_from_team_2: [12],
    credits_used: 18,
  });
});

test('a started match is reported with its joined contests, or with what went wrong', () => {
  const clicked = MATCHCENTER.T_LIVE_MATCH_CARD_CLICKED;
  const failure = { errorCode: 500 };
  // `toEqual` makes sure that the failure replaces the contests: a filled `str2` would break the
  // match.
  expect(slotsOf(clicked, { matchId: 2, res: failure })).toEqual({
    str4: expect.objectContaining({ match_id: 2 }),
    str8: failure,
  });
  // An empty response is no failure; it counts as no joined contests.
  expect(slotsOf(clicked, { res: {} }).str2).toEqual({ contests: [] });
});

test('lobby leaderboards are read from either form of their entries', () => {
  const shown = BONANZA.T_LEADERBOARD_LOBBY_CTA_SHOWN;
  // This entry keeps its id and status in the nested object. Status 51 is reported as 'completed',
  // in lower case.
  expect(slotsOf(shown, { newLbList: [{ leaderboardDataDO: { lbId: 7, status: 51 } }] }).str6).toEqual({
    lb_with_status: [{ leaderboard_id: 7, status: 'completed' }],
    list_leaderboard_id: [7],
    old_lb: { series_id: null },
  });
  // An empty list is reported as null, not as an empty array.
  expect(slotsOf(shown, { newLbList: [] }).str6).toEqual({
    lb_with_status: null,
    list_leaderboard_id: null,
    old_lb: { series_id: null },
  });
});

test('the step of the add-cash journey is reported even when its details are incomplete', () => {
  const shown = ADDCASH.CHOOSE_AMOUNT_SHOWN_TRACKER;
  // Without the list of installed apps building the slots throws, and the definition answers with
  // no slots instead of failing.
  expect(slotsOf(shown, { depositType: 2 })).toEqual({});
  expect(
    slotsOf(shown, { depositType: 2, rdTiles: [5], userInstalledAppsList: [{ name: 'pay' }] }),
  ).toMatchObject({
    str2: { rd_flag: 'RD', screen_size: '6.1', randomizer_path: 'CONTROL' },
    str3: { tile_template: [5] },
    str5: { upi_app_installed: { all_upi_apps_installed: ['pay'] } },
  });
});
