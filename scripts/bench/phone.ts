import path from 'node:path';
import { type Browser, type CDPSession, chromium, type Page } from '@playwright/test';
import { Client } from '../../journeys/client';
import { startService } from '../../service/startService';

const SLOWED = 4;
const HOLD = 30;

export type Point = { x: number; y: number };
export type Service = Awaited<ReturnType<typeof startService>>;

/** A slow phone in Chromium: a page with the measuring script, touches, and a processor that can be slowed. */
export class Phone {
  private constructor(
    private readonly browser: Browser,
    readonly page: Page,
    readonly devtools: CDPSession,
  ) {}

  static async start() {
    const browser = await chromium.launch({ executablePath: process.env.CHROMIUM_PATH });
    const context = await browser.newContext({
      viewport: { width: 390, height: 844 },
      hasTouch: true,
      isMobile: true,
    });
    const page = await context.newPage();
    page.on('pageerror', (error) => console.error(error));
    await page.addInitScript({ path: path.join(__dirname, 'inPage.js') });
    return new Phone(browser, page, await context.newCDPSession(page));
  }

  slowDown = () => this.devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });

  /** Asks the measuring script; the question is source text, since it runs in the page. */
  ask = <Answer>(question: string) => this.page.evaluate<Answer>(`bench.${question}`);

  async openLobby(service: Service) {
    await new Client(this.page, service).openLobby();
  }

  async centreOf(testId: string): Promise<Point> {
    const { x, y, width, height } = (await this.page.getByTestId(testId).boundingBox()) ?? {
      x: 0,
      y: 0,
      width: 0,
      height: 0,
    };
    return { x: x + width / 2, y: y + height / 2 };
  }

  touch = (type: 'touchStart' | 'touchEnd' | 'touchCancel', ...touchPoints: Point[]) =>
    this.devtools.send('Input.dispatchTouchEvent', { type, touchPoints });

  /** Puts a finger on a tile until that shows, and takes it away without opening anything. */
  async pressTile(testId: string, at: Point) {
    await this.ask(`awaitTilePressed('${testId}')`);
    await this.touch('touchStart', at);
    const time = await this.ask<number>('awaited()');
    await this.touch('touchCancel');
    return time;
  }

  async tapTab(testId: string, at: Point) {
    await this.ask(`awaitTabChosen('${testId}')`);
    await this.touch('touchStart', at);
    await this.page.waitForTimeout(HOLD);
    await this.touch('touchEnd');
    return this.ask<number>('awaited()');
  }

  stop = () => this.browser.close();
}

export const serve = (client?: string) => startService({ client });
