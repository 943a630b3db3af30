/** @jest-environment node */
import { AsyncLocalStorage } from 'node:async_hooks';
import { request } from 'node:http';
import { startService } from '@service/startService';
import { fansLineup } from '@service/world/crowd';
import { type Dice, dice } from '@service/world/dice';
import { type Fixture, HOUR } from '@service/world/fixtures';
import type { User } from '@service/world/users';
import { Platform } from 'react-native';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { phoneSettings } from '@/core/api/testing/phoneSettings';
import { SplitTest } from '@/core/featureData/SplitTest';
import { shouldValidateGeoLocation } from '@/core/helpers/Contest';
import { getEntryFeeAfterDiscount } from '@/core/helpers/contest/discounts';
import type { ContestRecord } from '@/core/records/contests';
import { createAppStore } from '@/core/store/appStore';
import { ModalTypes } from '@/core/store/modalTypes';
import { Taxonomy } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { topToasts } from '@/ui/toast/topToasts';
import { READING } from '@/ui/touch/times';
import { offeredPass } from '@/wallet/ticketStore/offeredPass';
import { PassDesk } from '@/wallet/ticketStore/PassDesk';
import { findJoined } from './findJoined';
import { JoinFlow } from './JoinFlow';
import { splitOf } from './openJoin';
import { validateJoin } from './publicJoin/validateJoin';

const JOINS = 200;
/** So many at a time that waiting costs little, and so few that the service answers in good time. */
const PHONES = 50;
const breaks = ['refused', 'before', 'during', 'after', 'half', 'instead', null, null] as const;

// An error leaves the join dialog open there.
jest.replaceProperty(Platform, 'OS', 'android');
jest.spyOn(Taxonomy, 'queue').mockImplementation(() => {});
jest.spyOn(NavigationService, 'isInFront').mockReturnValue(true);
jest.spyOn(SplitTest, 'showPerksOrCoinsInfo').mockReturnValue(true);

// The last toast would stay longer than the test.
afterAll(() => topToasts.show({ text: '', durationMs: 0 }));

const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

const post = (url: string, body: object) =>
  new Promise((resolve, reject) => {
    const call = request(url, { method: 'POST', headers: { 'Content-Type': 'application/json' } }, (reply) =>
      reply.resume().on('end', resolve),
    );
    call.on('error', reject).end(JSON.stringify(body));
  });

async function until<Value>(ask: () => Value | undefined | null | false, within = 60_000): Promise<Value> {
  const end = Date.now() + within;
  for (;;) {
    const value = ask();
    if (value) return value;
    if (Date.now() > end) throw new Error('It never came');
    await pause(15);
  }
}

const TEAMS = 10;
/** Template of the contests with one place left. */
const NEARLY_FULL = 513;

/** One user with money, a session, and enough teams in every match that is still open; and somebody quicker. */
async function openWorld() {
  const service = await startService({ seed: 24 });
  const { world, url } = service;
  const [user, rival] = ['9000000001', '9000000002'].map((mobile) => world.users.find(mobile));
  if (!user || !rival) throw new Error('There is no such user');
  const settings = phoneSettings(`${url}/`, {
    geoValidationFn(_permission, onAllowed) {
      const allow = () => onAllowed('{}');
      const phone = slowHost.getStore();
      if (phone) phone(allow);
      else allow();
    },
  });
  const cookie = `SSID=${world.users.logIn(user)}`;
  settings.getApiHeaders = () => ({ cookie });
  ApiWrapper.registerApp(settings);
  // Whoever looks for a lost payment finds it, however busy the machine is.
  for (const look of ['getJoinedContests', 'getUserTickets'] as const) {
    const ask = ApiWrapper.Api[look] as (...args: unknown[]) => Promise<never>;
    jest.spyOn(ApiWrapper.Api, look).mockImplementation(async (...args) => {
      await service.settled();
      return ask(...args);
    });
  }
  const riches = { deposit: 1_000_000, coins: 100_000 };
  for (const { id } of [user, rival]) world.ledger.post(id, world.now(), 'For the test', riches);
  const matches = ([1, 2, 3] as const)
    .flatMap((sport) => world.fixtures(sport))
    .filter((fixture) => fixture.isOpen(world.now() + HOUR));
  const pick = (who: User, match: Fixture, no: number) =>
    world.saveTeam(who, match, fansLineup(match, dice(who.id, no)));
  const teams = new Map(
    matches.map((match) => [match.id, Array.from({ length: TEAMS }, (_, no) => pick(user, match, no).id)]),
  );
  const takeLastPlace = ({ matchId, contest }: Wish) => {
    const [place, match] = [world.contest(contest.contestId), world.fixture(matchId)];
    if (place && match) world.join(rival, place, pick(rival, match, TEAMS));
  };
  return { service, world, user, teams, takeLastPlace };
}

type Wish = { matchId: number; contest: ContestRecord; teamId: number };

/** Won discounts and tickets are used up by the first of several joins; a promo code too, and the dialog says so. */
const isSteady = ({ isPrivate, winDiscInfo, entryType }: ContestRecord) =>
  !isPrivate && !winDiscInfo && entryType !== '2';

/** Every open contest with as many teams as it takes, in an order of chance. */
async function wishes(teams: Map<number, number[]>, chance: Dice): Promise<Wish[]> {
  const all: Wish[] = [];
  for (const [matchId, ids] of teams) {
    let list = await ApiWrapper.Api.getContests(matchId);
    // One match answers at the second time only.
    if (isApiError(list)) list = await ApiWrapper.Api.getContests(matchId);
    if (isApiError(list)) throw new Error(list.errorMessage);
    for (const contest of list.contests.filter(isSteady)) {
      // Two teams stay at home: the user always has a choice.
      const places = Math.min(contest.maxJoinTeamCount, TEAMS - 2);
      all.push(...ids.slice(0, places).map((teamId) => ({ matchId, contest, teamId })));
    }
  }
  return chance.shuffled(all).slice(0, JOINS);
}

/** Gets the word of a host that still asks where the user is. */
const slowHost = new AsyncLocalStorage<(allow: () => void) => void>();

/** Whose tap it is that opens the list of teams. */
const tapping = new AsyncLocalStorage<Wish>();
jest.spyOn(NavigationService, 'navigate').mockImplementation((_route, params) => {
  const { joinModal } = params as { joinModal?: (teamId: number) => void };
  const wish = tapping.getStore();
  if (wish) joinModal?.(wish.teamId);
});

/** A client that has just been opened, and what its user does with one contest. */
function openClient(wish: Wish) {
  const { matchId, contest } = wish;
  const store = createAppStore();
  const flow = new JoinFlow(store);
  const [choice] = contest.mileStoneDetails ?? [];
  const fee = contest.entryFeeDetails?.minEntryFee;
  const tap = () => flow.confirm(fee);
  /** What the dialog says that the user pays in cash. */
  const price = () => {
    const join = flow.current();
    if (!join) throw new Error('There is no dialog');
    const whole = getEntryFeeAfterDiscount(join.contest, join.isDiscountValid);
    return fee ?? (join.choices.useCoins ? splitOf(join).cash : (whole ?? 0));
  };
  /** What has just changed, or has taken long to come, takes no press: the user reads it and presses again. */
  const press = async () => {
    for (;;) {
      const named = price();
      tap();
      if (flow.current()?.isPaying) return named;
      await pause(READING);
    }
  };
  const attempt = { matchId, contest, isFromDetails: 0, isForce: 0, choice } as const;
  return {
    flow,
    tapJoin: () => tapping.run(wish, () => validateJoin(flow, { routeKey: 'Contests' }, attempt)),
    choose(chance: Dice) {
      const { coinsAsked = false, perks = [] } = flow.current() ?? {};
      flow.choose({ useCoins: coinsAsked && chance.chance(0.5) });
      if (perks.length && chance.chance(0.5)) flow.choose({ perkId: chance.pick(perks).id });
    },
    tap,
    press,
    /** Presses, and thinks better of it while the host still asks; then the host has no objection. */
    async callOff() {
      const asked = new Promise<() => void>((allow) => void slowHost.run(allow, press));
      const allow = await asked;
      flow.cancel(true);
      allow();
    },
    /** "Join" in the dialog that offers an exactly similar contest. */
    takeTwin() {
      const [dialog] = store.getState().appModals.modals;
      if (dialog?.modalType !== ModalTypes.UIModal) return false;
      tapping.run(wish, () => dialog.viewProps.modalData.confirmCallback?.());
      return true;
    },
  };
}

test(`${JOINS} joins on a line that breaks: charged once or not at all, and the screen says which`, async () => {
  const { service, world, user, teams, takeLastPlace } = await openWorld();
  const confirm = jest.spyOn(ApiWrapper.Api, 'joinContestConfirm');
  const before = world.ledger.of(user.id).length;
  let presses = 0;

  const joiningsOf = ({ matchId, contest, teamId }: Wish) =>
    world.joiningsOf(user, matchId).filter((joining) => {
      return joining.teamId === teamId && [joining.askedFor, joining.contestId].includes(contest.contestId);
    });

  /** Gives the prices that the dialog named, one for each press. */
  async function joinAtLast(wish: Wish, chance: Dice) {
    const { matchId, teamId, contest } = wish;
    const prices: number[] = [];
    for (;;) {
      const client = openClient(wish);
      const { flow } = client;
      await client.tapJoin();
      if (client.takeTwin()) await until(() => flow.current());
      else if (contest.contestTemplateId === NEARLY_FULL) takeLastPlace(wish);
      client.choose(chance);
      if (shouldValidateGeoLocation(contest) && chance.chance(0.1)) {
        presses += 1;
        await client.callOff();
        expect(flow.current()).toBeNull();
        continue;
      }
      while (flow.current()) {
        const at = chance.pick(breaks);
        if (at) await post(`${service.url}/dev/breaks`, { path: 'joinContestConfirm', at });
        prices.push(await client.press());
        presses += 1;
        if (chance.chance(0.1)) break;
        for (let more = 0; more < 4 && flow.current()?.isPaying; more++) {
          client.tap();
          await pause(70);
        }
        await until(() => !flow.current()?.isPaying);
        if (client.takeTwin()) {
          presses += 1;
          await until(() => !flow.current()?.isPaying);
        }
        const saysJoined = !flow.current();
        expect(joiningsOf(wish)).toHaveLength(saysJoined ? 1 : 0);
        if (saysJoined) return prices;
      }
      // The client was closed between press and reply: its next start shows what the service knows.
      await until(() => !flow.current()?.isPaying);
      const isSimilar = (joined: ContestRecord) => joined.contestTemplateId === contest.contestTemplateId;
      const isShown = !!(await findJoined(matchId, teamId, isSimilar));
      expect(joiningsOf(wish)).toHaveLength(isShown ? 1 : 0);
      if (isShown) return prices;
    }
  }

  /** One ticket pass for each way in which the line can break. */
  async function buyPasses() {
    const onSale = await ApiWrapper.Api.getAvailablePasses();
    if (isApiError(onSale)) throw new Error(onSale.errorMessage);
    const [pass] = onSale.map(offeredPass);
    if (!pass) throw new Error('No pass is on sale');
    const owned = () => world.passes.of(user.id).length;
    const atFirst = owned();
    for (const at of breaks) {
      const told: string[] = [];
      const desk = new PassDesk({
        store: createAppStore(),
        passes: () => [pass],
        isInFront: () => true,
        showBusy() {},
        reload() {},
        dialogs: {
          tell: (header) => void told.push(header),
          confirm: (_pass, { onConfirm }) => onConfirm(),
          offerAddCash: (text) => void told.push(text),
        },
      });
      const before = owned();
      if (at) await post(`${service.url}/dev/breaks`, { path: 'assignPassConfirmation', at });
      await desk.buy(pass.id);
      const said = await until(() => told[0]);
      expect([at, owned() - before]).toEqual([at, said === 'Successfully Purchased!' ? 1 : 0]);
      // Another press for the same pass, and not the same press again.
      world.moveClock(5000);
    }
    const paid = world.ledger.of(user.id).filter(({ note }) => note.startsWith('Bought'));
    expect(paid).toHaveLength(owned() - atFirst);
  }

  const all = await wishes(teams, dice('order'));
  expect(all).toHaveLength(JOINS);
  const phones = Array.from({ length: PHONES }, async (_, no) => {
    const chance = dice('presses', no);
    for (let wish = all.pop(); wish; wish = all.pop()) {
      const prices = await joinAtLast(wish, chance);
      const [joining, ...others] = joiningsOf(wish);
      expect(others).toEqual([]);
      const { deposit = 0, winnings = 0, bonus = 0 } = joining?.payment.amounts ?? {};
      expect(prices).toContain(-Math.round((deposit + winnings + bonus) * 100) / 100);
    }
  });
  const ends = await Promise.allSettled([...phones, buyPasses()]);
  await service.stop();
  for (const end of ends) if (end.status === 'rejected') throw end.reason;

  const postings = world.ledger.of(user.id).slice(before);
  expect(postings.filter(({ note }) => note.startsWith('Joined'))).toHaveLength(JOINS);
  expect(confirm.mock.calls.length).toBeLessThanOrEqual(presses);
}, 180_000);
