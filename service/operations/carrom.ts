/*
 * Answers the client's carrom requests, from profile and pictures to single games and tournaments,
 * by handing each one to world.carrom and turning its result into a reply or a Refusal. Each
 * handler gets the world, the user and a body whose shape is declared beside it. The open board is
 * the state that ties them together: while a user has one, joining a game or starting a tournament
 * board is refused, and the lobby answers with a refusal that still carries the games. A
 * tournament is entered first and played later, so play depends on what join has left in
 * world.carrom.
 */
import { type Answers, operation, Refusal } from '../http/operation';
import { anything, number, optional, text } from '../http/shape';
import { avatars } from '../world/Carrom';
import { cards } from '../world/carromCards';
import type { World } from '../world/World';

const UNFINISHED_GAME = 901;
const NO_SUCH_GAME = 902;
const INVALID_PROMO_CODE = 906;
const TOO_LITTLE_CASH = 909;
const TOO_LATE = 911;
const CLOSED = 912;

const game = { multiPlayerGameType: number };

/**
 * Tournaments are looked up by id on each request, so an id that is no longer in the list ends in
 * a 404 and callers never have to handle undefined.
 */
function tournamentOf(world: World, trnId: number) {
  const tournament = world.carrom.tournaments.find(({ id }) => id === trnId);
  if (!tournament) throw new Refusal(404, 'This tournament is over');
  return tournament;
}

/**
 * The keys are the reasons that enter can return. They are functions so that a Refusal is built at
 * the moment it is thrown; closed and full share one code and differ only in their text.
 */
const refusals = {
  closed: () => new Refusal(CLOSED, 'Registration is not open'),
  full: () => new Refusal(CLOSED, 'All places are taken'),
  poor: () => new Refusal(TOO_LITTLE_CASH, 'Your balance does not reach for this tournament'),
};

export const carromAnswers = {
  '/api/dvk/ups/getUserProfile': operation(game, ({ world, user }) => world.carrom.profile(user)),
  '/api/dvk/ups/avatars': operation({}, () => avatars),
  '/api/dvk/ups/updateUserProfile': operation(
    { userName: anything, imgUrl: text },
    ({ world, user, body }) => {
      // Only the last part of the path is compared, so a/b/3.png and 3.png mean the same picture.
      // What gets stored is the address from our own list, not the one that was sent.
      const avatar = avatars.find((url) => url.split('/').at(-1) === body.imgUrl.split('/').at(-1));
      if (!avatar) throw new Refusal(404, 'There is no such picture');
      world.carrom.player(user.id).avatar = avatar;
      return {};
    },
  ),
  '/api/dvk/lobby/getContests': operation({ ...game, newFlow: anything }, ({ world, user }) => {
    // Worked out before the check for a board, because the refusal below has to carry the games
    // too.
    const games = { prizeWiseGameCardMap: world.carrom.games(user) };
    const board = world.carrom.openBoard(user.id);
    if (board) {
      const body = { result: games, trnId: board.tournamentId };
      throw new Refusal(UNFINISHED_GAME, 'Your game is still on', { body });
    }
    return games;
  }),
  '/api/dvk/lobby/contest/join': operation(
    { ...game, contestTemplateId: number, userPromoCodeId: optional(number), newFlow: anything },
    ({ world, user, body }) => {
      const card = cards.find(({ id }) => id === body.contestTemplateId);
      if (!card) throw new Refusal(NO_SUCH_GAME, 'This game is not on offer any more');
      if (world.carrom.openBoard(user.id)) throw new Refusal(UNFINISHED_GAME, 'Your game is still on');
      // An undefined reason means the user has sat down. Of the others, only poor is about money;
      // the rest are answered as an offer that has ended.
      const reason = world.carrom.sitDown(user, card, body.userPromoCodeId);
      if (reason === 'poor') throw new Refusal(TOO_LITTLE_CASH, 'Your balance does not reach for this game');
      if (reason) throw new Refusal(INVALID_PROMO_CODE, 'This offer has ended');
      return {};
    },
  ),
  '/api/fl/tuvek/tournaments': operation(game, ({ world, user }) => ({
    tournaments: world.carrom.tournaments.map((tournament) => world.carrom.record(user, tournament)),
  })),
  '/api/fl/tuvek/tournaments/join': operation(
    { ...game, trnId: number, userPromoCodeId: optional(number) },
    ({ world, user, body }) => {
      const tournament = tournamentOf(world, body.trnId);
      const reason = world.carrom.enter(user, tournament);
      if (reason) throw refusals[reason]();
      // Read after entering, so that the counts and the status include this user. Missing counts
      // go out as 0.
      const { joinCnt = 0, waitlistCnt = 0, userStatus, state } = world.carrom.record(user, tournament);
      // Status 3 stands for the waitlist. Whatever else the record says, even no status at all, is
      // answered as 2, a place.
      const hasPlace = userStatus !== 3;
      return {
        trnId: tournament.id,
        joinCnt,
        waitlistCnt,
        userStatus: hasPlace ? (2 as const) : (3 as const),
        state,
        msg: hasPlace ? 'You have a place in the tournament' : 'You are on the waitlist',
      };
    },
  ),
  '/api/fl/tuvek/tournaments/play': operation({ ...game, trnId: number }, ({ world, user, body }) => {
    // Checked before the tournament is looked up: a user with an open board is led back to it even
    // when the requested tournament is over.
    const board = world.carrom.openBoard(user.id);
    if (board) {
      throw new Refusal(UNFINISHED_GAME, 'Your game is still on', { body: { trnId: board.tournamentId } });
    }
    const tournament = tournamentOf(world, body.trnId);
    if (!world.carrom.canPlay(user, tournament))
      throw new Refusal(CLOSED, 'You have no board in this tournament');
    world.carrom.startPlaying(user.id, tournament.id);
    return {};
  }),
  '/api/fl/tuvek/tournaments/withdraw': operation({ ...game, trnId: number }, ({ world, user, body }) => {
    if (!world.carrom.withdraw(user, tournamentOf(world, body.trnId))) {
      throw new Refusal(TOO_LATE, 'It is too late to withdraw');
    }
    return {};
  }),
} satisfies Answers;
