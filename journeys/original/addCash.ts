import { expect, type FrameLocator, type Page } from '@playwright/test';
import { pause } from '../../phone/pause';
import type { World } from '../../service/world/World';
import { giveTeam } from '../giveTeam';

export const MOBILE = '9000000002';
const MATCH = 10_013;

type HostedPage = Pick<Page | FrameLocator, 'getByText' | 'getByRole'>;

/** Whoever uses the client, in a browser or on a phone. What is pressed is named by its test id or its text. */
export type Visitor = {
  logIn(mobile: string): Promise<unknown>;
  press(name: string | RegExp): Promise<unknown>;
  waitFor(name: string): Promise<unknown>;
  /** The page of the service that the client shows. */
  page(): Promise<HostedPage>;
};

export async function chooseAmount(page: HostedPage) {
  await page.getByText('₹100', { exact: true }).click();
  await page.getByRole('button', { name: 'Continue' }).click();
}

export async function pay(page: HostedPage, way: string, outcome: string) {
  await page.getByText(way, { exact: true }).click();
  await page.getByText(outcome, { exact: true }).click();
  await page.getByRole('button', { name: 'Pay', exact: true }).click();
}

/** A user with a team and without money wants to join a contest, and goes to add cash. */
export async function lackMoney(visitor: Visitor, world: World) {
  const { user } = giveTeam(world, MOBILE, MATCH);
  await visitor.logIn(MOBILE);
  await visitor.press(`match-entry-${MATCH}`);
  await visitor.press(/^ccj-100130001/);
  await visitor.press('Proceed to Add Cash');
  const page = await visitor.page();
  await chooseAmount(page);
  return {
    page,
    cash: () => world.ledger.cash(user.id),
    joined: () => world.joiningsOf(user, MATCH).length,
  };
}

export const ways = ['Test wallet', 'Payment app', 'Card'];

/** Money that comes leads back to the join that waited for it. */
export async function joinWithAddedCash(visitor: Visitor, world: World, way: string) {
  const { page, cash, joined } = await lackMoney(visitor, world);
  await pay(page, way, 'Pays');
  // The first deposit lets the user finish on the page.
  await page.getByText('Paid', { exact: true }).waitFor();
  await page.getByRole('button', { name: 'Done' }).click();
  await visitor.waitFor('Join Now');
  // It came up by itself, and has to be read.
  await pause(600);
  await visitor.press('Join Now');
  await visitor.waitFor('You have successfully joined the contest');
  expect(joined()).toBe(1);
  await visitor.waitFor(`₹${cash()}`);
  expect(cash()).toBeLessThan(100);
}
