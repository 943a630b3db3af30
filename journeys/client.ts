import { expect, type Page } from '@playwright/test';
import { makeClient } from './makeClient';
import { type Service, test as world } from './world';

type Fixtures = {
  /** What the console may say in a journey that takes something away from the client. */
  allowedComplaint: RegExp | null;
  client: Client;
};

/** One phone with the client on it, in a world of its own. */
export class Client {
  constructor(
    readonly page: Page,
    readonly service: Service,
  ) {}

  open(query = '') {
    return this.page.goto(`${this.service.url}/app/${query}`);
  }

  /** The number and the code, as a user enters them; a whole code is sent by itself. */
  async logIn(mobile = '9000000001', code = '123456') {
    await this.page.getByTestId('reg_mobile_field').fill(mobile);
    await this.page.getByTestId('reg_btn').click();
    await this.page.getByTestId('otp_field').fill(code);
  }

  async openLobby(query = '') {
    await this.open(query);
    await this.logIn();
    await expect(this.page.getByTestId('main-tab-1')).toBeVisible();
  }
}

/** A journey fails when the client complains on the console or raises an error. */
export const test = world.extend<Fixtures, { isMade: boolean }>({
  // A journey's own time begins after this.
  isMade: [
    async ({ playwright }, use) => {
      const { CLIENT_FOLDER } = process.env;
      if (CLIENT_FOLDER?.startsWith('http')) await makeClient(playwright.request, CLIENT_FOLDER);
      await use(true);
    },
    { scope: 'worker', auto: true, timeout: 0 },
  ],
  allowedComplaint: [null, { option: true }],
  client: async ({ page, service, allowedComplaint }, use) => {
    const complaints: string[] = [];
    page.on('pageerror', (error) => complaints.push(String(error)));
    page.on('console', (message) => {
      if (message.type() === 'error' && !allowedComplaint?.test(message.text()))
        complaints.push(message.text());
    });
    await use(new Client(page, service));
    expect(complaints).toEqual([]);
  },
});

export { expect };
