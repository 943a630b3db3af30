/*
 * Pins down the launch data for contests and tournaments and the status chosen for a tournament's
 * card. Launch data mostly goes through JSON first, so that it is compared as the game would
 * receive it. The statuses run as a table, one tournament and its expected number to a row.
 */
import type { CarromTournament } from '@/core/records/carrom';
import { createLaunchDataJson, createTournamentLaunchData, getTrnCardStatus } from './CarromHelper';

/**
 * The trip removes undefined keys and keeps null ones.
 */
const sent = (data: unknown) => JSON.parse(JSON.stringify(data));

test('a game is launched with what its contest says, and nothing that is missing', () => {
  // The fee of 0 makes this practice, and the contest's own address wins over the card's.
  const config = { id: 4, entryFee: 0, serviceFeeType: 1, gameUrl: 'own' };
  expect(sent(createLaunchDataJson(config, false, false, {}, 'card'))).toEqual({
    templateId: 4,
    boardIsInProgress: false,
    shouldShowTutorial: false,
    hmsData: {},
    service_fee_type: 1,
    ptype: 'practice',
    entryFee: 0,
    rematchFlag: false,
    gameUrl: 'own',
  });
  // With no address of its own the contest takes the card's.
  const paid = { id: 4, entryFee: 10, serviceFeeType: 2 };
  expect(createLaunchDataJson(paid, false, false, {}, 'card')).toMatchObject({
    service_fee_type: 2,
    ptype: 'cash',
    gameUrl: 'card',
  });
});

test('a resumed game and the tutorial have no contest', () => {
  // A missing config leaves the fee undefined, which is not 0, so the type is cash. The card's
  // address is passed but not used.
  expect(sent(createLaunchDataJson(null, true, false, {}, 'card'))).toEqual({
    templateId: null,
    userPromocodeId: null,
    boardIsInProgress: true,
    shouldShowTutorial: false,
    hmsData: {},
    ptype: 'cash',
    rematchFlag: false,
  });
  const tutorial = sent(createLaunchDataJson(null, false, true, {}));
  expect(tutorial).toMatchObject({ shouldShowTutorial: true, templateId: null, ptype: null });
  // A key present with an undefined value would still count as a property, so this relies on the
  // trip through JSON.
  expect(tutorial).not.toHaveProperty('gameUrl');
});

test('a tournament without details', () => {
  expect(sent(createTournamentLaunchData({ id: 3 }, {}))).toEqual({
    tournamentId: 3,
    userPromocodeId: null,
    hmsData: {},
    game_format: null,
    ptype: 'tournament',
    boardIsInProgress: false,
    numberOfCoin: null,
    queenFlag: null,
  });
});

/**
 * Every place is taken, yet the rows with user status 2 and 3 still expect the user's own status
 * to win.
 */
const full = { joinCnt: 8, maxPlayers: 8 };

// State 55 matches no case, so its row expects undefined.
test.each<[Partial<CarromTournament>, number | undefined]>([
  [{ state: 20, userStatus: 2 }, 0],
  [{ state: 30, userStatus: 1, joinCnt: 7, maxPlayers: 8 }, 1],
  [{ state: 30, userStatus: 2, ...full }, 2],
  [{ state: 30, userStatus: 3, ...full, isWaitlistFull: true }, 3],
  [{ state: 30, userStatus: 1, ...full }, 4],
  [{ state: 30, userStatus: 1, ...full, isWaitlistFull: true }, 5],
  [{ state: 40, userStatus: 3 }, 7],
  [{ state: 50, userStatus: 2 }, 8],
  [{ state: 55, userStatus: 2 }, undefined],
  [{ state: 60, userStatus: 1 }, 11],
  [{ state: 80, userStatus: 2 }, 12],
])('the card of the tournament %j', (tournament, status) => {
  expect(getTrnCardStatus(tournament as CarromTournament)).toBe(status);
});
