import { expect } from '@playwright/test';
import type { PlatformName } from '../../phone/devices';
import { loadBundle } from '../../phone/loadBundle';
import { photograph } from '../../phone/picture/photograph';
import { type Phone, type PhoneOptions, startPhone } from '../../phone/startPhone';
import { clientOf, test as world } from '../world';

/** How long the screen has to be still before it is judged, and how long that may take: clocks go on for ever. */
const STILL = 300;
const PATIENCE = 4000;

type WalkOptions = {
  platform: PlatformName;
  /** Which of its apps the hub opens. */
  hub: PhoneOptions['hub'];
  /** A folder for pictures of all screens; as usual there is only one where a walk ends in trouble. */
  pictures: string | null;
};

export type Walker = Phone & {
  /** Looks at a screen, once what is named has come: everything on it can be read and pressed. */
  look(title: string, wanted?: Parameters<Phone['waitFor']>[0]): Promise<void>;
  logIn(mobile?: string): Promise<void>;
};

/** Waits until nothing moves and nothing is wrong, or until it is clear that it stays so. */
async function settledFaults(phone: Phone) {
  const end = Date.now() + PATIENCE;
  for (;;) {
    const isStill = Date.now() - phone.views.changedAt > STILL;
    const faults = isStill || Date.now() > end ? phone.findFaults() : null;
    if (faults?.length === 0 || Date.now() > end) return faults ?? [];
    await phone.pause(50);
  }
}

/** A walk fails when the app throws, when a press reaches nothing, and when a screen has faults. */
export const test = world.extend<WalkOptions & { phone: Walker }>({
  platform: ['android', { option: true }],
  hub: [undefined, { option: true }],
  pictures: [process.env.PICTURES ?? null, { option: true }],
  phone: async ({ platform, flavour, service, hub, pictures, browser }, use, info) => {
    const bundle = await loadBundle(clientOf('phone', flavour), platform);
    const phone = await startPhone({ platform, bundle, serviceUrl: service.url, browser, hub });
    const faults: string[] = [];

    async function takePicture(title: string, folder?: string) {
      const name = `${platform}-${flavour}-${title.replace(/\W+/g, '-')}.png`;
      await photograph(browser, phone, folder ? `${folder}/${name}` : info.outputPath(name));
    }
    // Each picture takes its time.
    if (pictures) info.setTimeout(0);

    const walker: Walker = {
      ...phone,
      async look(title, wanted) {
        if (wanted) await phone.waitFor(wanted);
        const found = await settledFaults(phone);
        faults.push(...found.map((fault) => `${title}: ${fault}`));
        if (pictures) await takePicture(title, pictures);
        else if (found.length) await takePicture(title);
      },
      async logIn(mobile = '9000000001') {
        await phone.type('reg_mobile_field', mobile);
        await phone.press('reg_btn');
        await phone.type('otp_field', '123456');
        await phone.waitFor(/^(match-entry-|play-now)/);
      },
    };
    await use(walker);
    if (info.status !== info.expectedStatus) await takePicture('the end');
    await phone.stop();
    expect(phone.errors(), 'what the app threw, or a phone refuses').toEqual([]);
    expect(faults, "what can't be read or pressed").toEqual([]);
  },
});

export { expect };
