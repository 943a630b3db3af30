/*
 * Runs carrom for one world: boards played for a card's fee and prize, and tournaments with seats
 * and a waitlist. Players, entries and the last figures compared are held in memory, while fees,
 * prizes and refunds go through the world's ledger. A game lasts from sitDown, or startPlaying for
 * a tournament, until getUp clears the board and notes a win. Entries made by enter stay listed
 * unless withdraw takes them out, and settle closes them. The world's tick calls update, which
 * settles first and then pushes what has changed to the lobby.
 */
import type { CarromProfile, CarromTournament } from '@/core/records/carrom';
import type { Millis } from '@/core/records/units';
import { pictureUrl } from '../http/addresses';
import { type Card, cards, gameMap, offerOf } from './carromCards';
import {
  othersIn,
  PLAYED_FOR,
  prizeOfTable,
  stateOf,
  type Tournament,
  tournamentRecord,
  tournamentsNear,
} from './carromTournaments';
import type { Posting } from './ledger';
import type { User } from './users';
import type { World } from './World';

/**
 * The one state in which enter and withdraw go through.
 */
const OPEN = 30;
const IN_PROGRESS = 50;
const COMPLETED = 60;
/**
 * In these states settle gives the fee back even to players who had a seat.
 */
const gone = [80, 90];

type Board = { card?: Card; tournamentId?: number };
/**
 * The payment is kept because a refund needs the posting, and because its time fixes the user's
 * place in the queue. Until isSettled is set, resultOf gives nothing, whatever hasWon says.
 */
type Entry = {
  userId: number;
  tournament: Tournament;
  payment: Posting;
  hasWon?: boolean;
  isSettled?: boolean;
};
type Count = { tournament: Tournament; joined: number; waitlisted: number; isWaitlistFull: boolean };
type Player = { avatar: string; played: number; won: number; usedPromoCodes: Set<number>; board?: Board };

export const avatars = Array.from({ length: 9 }, (_, index) => pictureUrl(`expert/${index + 1}`));

/** The second game of the house: its boards, tournaments and players. */
export class Carrom {
  private readonly players = new Map<number, Player>();
  private readonly entries: Entry[] = [];
  private states = new Map<number, string>();
  private counts = new Map<number, string>();

  /**
   * World builds this in a field initializer, before its schedules are set, so the constructor
   * must not ask the world for anything.
   */
  constructor(private readonly world: World) {}

  /**
   * Makes the player on first sight and stores them, so callers may change the returned object
   * directly. The avatar follows from the id: of nine pictures, user 20 gets index 2, which is
   * expert/3.
   */
  player(userId: number): Player {
    const avatar = avatars[userId % avatars.length] as string;
    const player = this.players.get(userId) ?? { avatar, played: 0, won: 0, usedPromoCodes: new Set() };
    this.players.set(userId, player);
    return player;
  }

  profile({ id, loginId }: User): CarromProfile {
    const { avatar, played, won } = this.player(id);
    // Before the first game the share is 0 rather than a division by zero; 2 wins in 3 games give
    // 67.
    const winPerc = played ? Math.round((won * 100) / played) : 0;
    return {
      userId: id,
      loginid: loginId,
      imgUrl: avatar,
      stats: { totalMatchPlayed: played, totalMatchWon: won, winPerc },
    };
  }

  games = (user: User) => gameMap(this.player(user.id).usedPromoCodes, this.world.begunAt, this.world.now());

  /** A reason why not, or nothing. Whoever names a promo code pays its price or doesn't play. */
  sitDown(user: User, card: Card, promoCodeId?: number | null): 'poor' | 'not offered' | undefined {
    const player = this.player(user.id);
    const { ledger, begunAt } = this.world;
    const now = this.world.now();
    const offer = promoCodeId ? offerOf(card, player.usedPromoCodes, begunAt, now) : undefined;
    // The named code has to be that of the offer this player has on the card now; with no offer at
    // all the comparison fails too.
    if (promoCodeId && offer?.promoCodeId !== promoCodeId) return 'not offered';
    // An offer with a fee of 0 stays at 0 instead of falling back to the card's fee, and a price
    // of 0 skips the ledger.
    const price = offer?.fee ?? card.fee;
    if (price && !ledger.spend(user.id, now, `Carrom: board for ₹${card.fee}`, price)) return 'poor';
    // The code is used up after the payment, so a player who was too poor still has it.
    if (promoCodeId) player.usedPromoCodes.add(promoCodeId);
    player.board = { card };
    return undefined;
  }

  /** A user whose game was cut off: the service sends them back to the board until it has ended. */
  leaveBoard(userId: number, tournamentId?: number) {
    const player = this.player(userId);
    // A tournament board has no card. Otherwise the card they sat down with is kept, and the last
    // of the cards stands in when there is none.
    const card = tournamentId ? undefined : (player.board?.card ?? cards.at(-1));
    player.board = { card, tournamentId };
  }

  /** Where the user sits until the game has ended; nobody sits at two. */
  openBoard = (userId: number) => this.player(userId).board;

  /** What the game reports when it's over. */
  getUp(userId: number, hasWon: boolean) {
    const player = this.player(userId);
    const { card, tournamentId } = player.board ?? {};
    if (!player.board) return;
    // Cleared before the game is counted, so a second report of the same game finds no board and
    // changes nothing.
    player.board = undefined;
    player.played++;
    if (!hasWon) return;
    player.won++;
    // After a card game tournamentId is undefined and matches no entry. A tournament win is just
    // noted here; settle pays for it.
    const entry = this.entries.find((each) => each.userId === userId && each.tournament.id === tournamentId);
    if (entry) entry.hasWon = true;
    if (card?.fee)
      this.world.ledger.post(userId, this.world.now(), 'Carrom: board won', { winnings: card.prize });
  }

  get tournaments() {
    return tournamentsNear(this.world.begunAt, this.world.now());
  }

  /**
   * Keeps the order in which users entered, and placeOf counts on that.
   */
  private entriesIn = ({ id }: Tournament) => this.entries.filter(({ tournament }) => tournament.id === id);

  /** Whoever comes after the last place waits for one. */
  private seats(tournament: Tournament, now = this.world.now()) {
    const { places, waitingPlaces } = tournament;
    const users = this.entriesIn(tournament);
    // With 8 places, 4 to wait on and 10 in all, 8 have joined and 2 wait. Whatever exceeds 12 is
    // not shown.
    const all = othersIn(tournament, now) + users.length;
    const joinCnt = Math.min(places, all);
    const waitlistCnt = Math.min(waitingPlaces, all - joinCnt);
    return { joinCnt, waitlistCnt, isWaitlistFull: waitlistCnt === waitingPlaces };
  }

  /**
   * Counts who was ahead when the user paid: the others at that moment, and the world's users who
   * entered earlier. With 8 places, 7 others and one earlier entry, ahead is 8 and the user is
   * first on the waitlist. When an earlier entry is withdrawn, those behind it move up. Status 1
   * is not entered, 2 seated, 3 waiting.
   */
  private placeOf({ id }: Pick<User, 'id'>, tournament: Tournament) {
    const entries = this.entriesIn(tournament);
    const entry = entries.find(({ userId }) => userId === id);
    if (!entry) return { userStatus: 1 as const };
    const ahead = othersIn(tournament, entry.payment.at) + entries.indexOf(entry);
    if (ahead < tournament.places) return { userStatus: 2 as const };
    return { userStatus: 3 as const, waitlistNo: ahead - tournament.places + 1 };
  }

  record(user: User, tournament: Tournament): CarromTournament {
    const now = this.world.now();
    return {
      ...tournamentRecord(tournament, now),
      ...this.seats(tournament),
      ...this.placeOf(user, tournament),
    };
  }

  /** A reason why not, or nothing. */
  enter(user: User, tournament: Tournament, at = this.world.now()): 'closed' | 'full' | 'poor' | undefined {
    if (stateOf(tournament, at) !== OPEN) return 'closed';
    const isIn = this.entriesIn(tournament).some(({ userId }) => userId === user.id);
    // Somebody who is already in also hears 'full', before any money moves.
    if (isIn || this.seats(tournament, at).isWaitlistFull) return 'full';
    const payment = this.world.ledger.spend(user.id, at, `Carrom: ${tournament.name}`, tournament.fee);
    if (!payment) return 'poor';
    this.entries.push({ userId: user.id, tournament, payment });
    return undefined;
  }

  private payBack(entry: Entry, at: Millis) {
    this.world.ledger.refund(entry.payment, at, `Refund: carrom, ${entry.tournament.name}`);
  }

  /** False when it's too late. */
  withdraw(user: User, tournament: Tournament): boolean {
    const entry = this.entriesIn(tournament).find(({ userId }) => userId === user.id);
    if (!entry || stateOf(tournament, this.world.now()) !== OPEN) return false;
    // Once the entry is out of the list, settle can't pay the same fee back again.
    this.entries.splice(this.entries.indexOf(entry), 1);
    this.payBack(entry, this.world.now());
    return true;
  }

  canPlay = (user: User, tournament: Tournament) =>
    stateOf(tournament, this.world.now()) === IN_PROGRESS && this.placeOf(user, tournament).userStatus === 2;

  /** Whether the user has won their table; nothing until that is final. */
  resultOf(user: User, tournament: Tournament): boolean | undefined {
    const entry = this.entriesIn(tournament).find(({ userId }) => userId === user.id);
    // A settled entry without a win gives false, and so does one whose fee was returned.
    return entry?.isSettled ? entry.hasWon === true : undefined;
  }

  startPlaying(userId: number, tournamentId: number) {
    this.player(userId).board = { tournamentId };
  }

  /** Pays finished tournaments, and gives the fees of the others back: once. */
  private settle(now: Millis) {
    for (const entry of this.entries) {
      const { tournament, userId, isSettled } = entry;
      const state = stateOf(tournament, now);
      const user = this.world.users.byId(userId);
      if (isSettled || !user || now < tournament.startsAt) continue;
      const isSeated = this.placeOf(user, tournament).userStatus === 2;
      // Those without a seat pass both checks and get their fee back once the start has come;
      // seated players wait for an end.
      if (isSeated && !gone.includes(state) && state < COMPLETED) continue;
      if (isSeated && (state === 70 || state === 75)) continue;
      // Whoever still plays may still win.
      if (this.player(userId).board?.tournamentId === tournament.id) continue;
      // Marked before the money moves, so that later calls skip this entry.
      entry.isSettled = true;
      const endsAt = tournament.startsAt + PLAYED_FOR;
      // The clock may have jumped far ahead, so a refund is dated no later than the end of play.
      if (!isSeated || gone.includes(state)) this.payBack(entry, Math.min(now, endsAt));
      else if (tournament.pool && entry.hasWon) {
        const winnings = prizeOfTable(tournament);
        this.world.ledger.post(userId, endsAt, `Carrom: won in ${tournament.name}`, { winnings });
      }
    }
  }

  /**
   * Each player gets a message of their own: on the card of a player who waits, this number is their place on
   * the waitlist.
   */
  private tellCounts(counts: Count[]) {
    for (const id of this.world.online) {
      const tournaments = counts.map(({ tournament, ...count }) => {
        // With 5 waiting, the second of them is told 2, and a user who isn't waiting is told 5.
        const { waitlistNo = count.waitlisted } = this.placeOf({ id }, tournament);
        return { id: tournament.id, ...count, waitlisted: waitlistNo };
      });
      this.world.send({ type: 'trn_join_count_update', tournaments }, id, 'carrom');
    }
  }

  /** Compares with the last call, and tells the lobby what is different. */
  update() {
    const now = this.world.now();
    this.settle(now);
    const [states, counts] = [new Map<number, string>(), new Map<number, string>()];
    const changed = this.tournaments.flatMap((tournament): Count[] => {
      const { id } = tournament;
      const { joinCnt: joined, waitlistCnt: waitlisted, isWaitlistFull } = this.seats(tournament, now);
      states.set(id, `${stateOf(tournament, now)}`);
      counts.set(id, `${joined} ${waitlisted}`);
      return this.counts.get(id) === counts.get(id)
        ? []
        : [{ tournament, joined, waitlisted, isWaitlistFull }];
    });
    // On the first call nothing is known yet, so any tournament at all counts as new.
    const isNew = [...states].some(([id, state]) => this.states.get(id) !== state);
    [this.states, this.counts] = [states, counts];
    // A refresh goes out instead of the counts, not along with them. The counts are stored either
    // way, so they aren't sent late.
    if (isNew) this.world.send({ type: 'trn_list_refresh' }, undefined, 'carrom');
    else if (changed.length) this.tellCounts(changed);
  }
}
