import type { Millis } from '@/core/records/units';
import { DAY } from './fixtures';

/** Tickets that a user has bought or won, all good for the same contests. */
export type Pass = {
  userId: number;
  name: string;
  ticketName: string;
  contestName: string;
  issuedOn: Millis;
  expiryTime: Millis;
  tickets: number;
  /** When each ticket that is gone was used. */
  uses: Millis[];
  /** The offer under which it was bought. */
  offerId?: number;
};

export type PassOffer = {
  id: number;
  name: string;
  ticketName: string;
  contestName: string;
  tickets: number;
  /** What the tickets are worth, and how much less they cost together. */
  value: number;
  discount: number;
  most: number;
  /** How many others have bought it until the world began, and how many more do each hour. */
  sold: number;
  hourly: number;
  /** Hours around the beginning of the world. */
  from: number;
  to: number;
  picture?: string;
};

export const passOffers: PassOffer[] = [
  {
    id: 1,
    name: 'Weekend Pass',
    ticketName: 'Daily Ticket',
    contestName: 'Daily contests',
    tickets: 5,
    value: 95,
    discount: 20,
    most: 5000,
    sold: 3120,
    hourly: 12,
    from: -20,
    to: 52,
    picture: 'ticket/cricket',
  },
  {
    id: 2,
    name: 'Season Pass',
    ticketName: 'Season Ticket',
    contestName: 'Season contests',
    tickets: 10,
    value: 350,
    discount: 35,
    most: 800,
    sold: 731,
    hourly: 6,
    from: -90,
    to: 9,
    picture: 'ticket/football',
  },
  {
    id: 3,
    name: 'First Ball Pass',
    ticketName: 'Daily Ticket',
    contestName: 'Daily contests',
    tickets: 3,
    value: 57,
    discount: 10,
    most: 300,
    sold: 300,
    hourly: 0,
    from: -30,
    to: 20,
  },
  {
    id: 4,
    name: 'Champion Pass',
    ticketName: 'Season Ticket',
    contestName: 'Season contests',
    tickets: 60,
    value: 2100,
    discount: 50,
    most: 100,
    sold: 12,
    hourly: 1,
    from: -2,
    to: 70,
    picture: 'ticket/series',
  },
];

export const priceOf = ({ value, discount }: PassOffer) => Math.round(value * (100 - discount)) / 100;

const GOOD_FOR = 30 * DAY;

export class Passes {
  readonly all: Pass[] = [];

  issue(
    userId: number,
    at: Millis,
    pass: Pick<Pass, 'name' | 'ticketName' | 'contestName' | 'tickets' | 'offerId'>,
  ) {
    this.all.push({ ...pass, userId, issuedOn: at, expiryTime: at + GOOD_FOR, uses: [] });
  }

  of(userId: number) {
    return this.all.filter((pass) => pass.userId === userId).sort((a, b) => b.issuedOn - a.issuedOn);
  }

  /** The pass whose tickets end first. */
  withTicket(userId: number, ticketName: string, at: Millis): Pass | undefined {
    const usable = this.of(userId).filter(
      (pass) => pass.ticketName === ticketName && pass.uses.length < pass.tickets && pass.expiryTime > at,
    );
    return usable.sort((a, b) => a.expiryTime - b.expiryTime)[0];
  }
}
