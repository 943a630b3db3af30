/*
 * Checks how a pass is priced, timed and, above all, bought: one confirmation may lead to one
 * payment at most, also when answers get lost, offers change or the session ends. The purchase
 * tests run a real `PassDesk`, `passDialogs` and store against the mocked `answers`, and press a
 * button by calling the front dialog's `confirmCallback`. Timers are faked, so waits in the code
 * end when a test advances them. Many answers are replaced in the middle of a purchase, which
 * makes the order of the lines part of the scenario.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { removeModalFromQueue, showModalWithQueue } from '@/core/actions/modalQueueActions';
import { setCheckLoginResponse } from '@/core/actions/rootActions';
import { apiError } from '@/core/api/ApiError';
import { playApi } from '@/core/api/testing/playApi';
import { setServiceTime } from '@/core/helpers/serviceClock';
import type { TicketPass } from '@/core/records/money';
import { createAppStore } from '@/core/store/appStore';
import { ModalPriority, ModalTypes } from '@/core/store/modalTypes';
import { selectUserId } from '@/core/store/selectors/user';
import { emptyStore } from '@/shell/services/endSession';
import type { UIModalProps } from '@/ui/dialogs/UIModal';
import { offeredPass, offerTime } from './offeredPass';
import { PassDesk } from './PassDesk';
import { passDialogs } from './passDialogs';
import { TicketPassCard } from './TicketPassCard';

// The button isn't needed: the way over add cash is tested by calling the `onCashAdded` that
// `offerAddCash` was given.
jest.mock('../header/AddCashBtn', () => ({ AddCashBtn: () => null }));

const HOUR = 3_600_000;
/**
 * Noon in local time on 5 March, as months count from 0. The expected texts below are local times
 * too.
 */
const NOW = new Date(2026, 2, 5, 12).getTime();
/**
 * `more` is spread last, so a test names just the fields that matter to it. By default the offer
 * began an hour ago and has 29 hours left.
 */
const pass = (more: Partial<TicketPass> = {}) =>
  ({
    ...{
      id: 1,
      name: 'Weekend Pass',
      financialValueOfPass: 99,
      discountPercent: 15,
      passesSold: 1,
      maxPasses: 9,
    },
    ...{ offerStartTime: NOW - HOUR, offerEndTime: NOW + 29 * HOUR },
    ...more,
  }) as TicketPass;

// 15 % off 99 is 84.15, which the button rounds up to 85. The second row guards that rounding: in
// floating point 100 × (1 − 0.57) lands just above 43, and plain rounding up would make it 44.
test.each([
  [99, 15, '84.15', 85],
  [100, 57, '43.00', 43],
  [95, 20, '76.00', 76],
  [0, 0, '0.00', 0],
])(
  '₹%s at %s %% off costs ₹%s, and the button says %s',
  (financialValueOfPass, discountPercent, price, rounded) => {
    expect(offeredPass(pass({ financialValueOfPass, discountPercent }))).toMatchObject({
      discountedPrice: price,
      discountedPriceRounded: rounded,
      soldOut: false,
    });
  },
);

// 29 hours are still counted down, as 1d 5h, while 72 hours are given as a date.
test.each([
  ['a day and five hours left', {}, 'Ends In : 1d 5h 0m 0s'],
  ['three days left', { offerEndTime: NOW + 72 * HOUR }, 'Offer ends on Mar 8th, 2026 12:00 PM'],
  ['over', { offerEndTime: NOW - HOUR }, 'Expired on Mar 5th, 2026 11:00 AM'],
  ['not begun', { offerStartTime: NOW + HOUR }, ''],
])('an offer: %s', (_name, more, text) => expect(offerTime(pass(more), NOW)).toBe(text));

test('an offer ends on a phone whose clock is ahead, too', () => {
  // The phone believes it is two hours later than the service does. By its own clock the offer,
  // with three seconds left, would be long over.
  jest.useFakeTimers({ now: NOW + 2 * HOUR });
  setServiceTime(NOW);
  const noop = () => {};
  const buy = jest.fn();
  const data = offeredPass(pass({ offerEndTime: NOW + 3000 }));
  render(<TicketPassCard data={data} validatePass={buy} openTnCLink={noop} onCheckValidityShown={noop} />);
  const press = () => fireEvent.press(screen.getByText('BUY FOR ₹85'));
  press();
  // Five seconds take the offer past its end. The first press must count and the second must not,
  // hence one call in all.
  act(() => jest.advanceTimersByTime(5000));
  press();
  expect(buy).toHaveBeenCalledTimes(1);
  // Sets the service's time level with the phone's again, so that the shift doesn't reach the
  // tests below.
  setServiceTime(Date.now());
  jest.useRealTimers();
});

describe('buying', () => {
  // Two tickets of one name that differ in their time of issue: the user owns `older` from the
  // start, and `bought` appears once a payment has worked.
  const older = { name: 'Weekend Pass', issuedOn: NOW - 30 * HOUR };
  const bought = { ...older, issuedOn: NOW };
  const offline = apiError('ETIMEDOUT', 'No network');
  const onSale = [pass(), pass({ id: 2, name: 'Season Pass' })];
  // The desk reads this through a function, so a test can make the user leave the store halfway
  // through a purchase.
  let isInFront = true;
  // `clearAllMocks` forgets calls but keeps implementations. The balance therefore goes on
  // answering with an error, and the others get their answers anew in `beforeEach`.
  const answers = {
    validatePassPurchase: jest.fn(),
    purchasePass: jest.fn(),
    getUserTickets: jest.fn(),
    getAccountBalance: jest.fn(async () => apiError()),
    getAvailablePasses: jest.fn(),
  };
  const reload = jest.fn();

  // Each call makes a new store, desk and set of dialogs. A second call within one test stands for
  // another visit.
  function openStore() {
    playApi(answers);
    const store = createAppStore();
    const passes = onSale.map(offeredPass);
    const dialogs = passDialogs(store.dispatch);
    const desk = new PassDesk({
      store,
      dialogs,
      passes: () => passes,
      isInFront: () => isInFront,
      showBusy() {},
      reload,
    });
    // Reads the front of the queue at each call, since the dialog there changes during a purchase.
    const view = () => store.getState().appModals.modals[0]?.viewProps as UIModalProps | undefined;
    const header = () => view()?.modalData.header;
    const close = () => store.dispatch(removeModalFromQueue(ModalTypes.UIModal));
    /** From the press on the card to the service's last word. */
    async function buy(id: number) {
      // A dialog left from an earlier press would otherwise be taken for the outcome of this one.
      close();
      await desk.buy(id);
      // Confirms only if there is a question. When a lost payment turns up, the desk reports
      // success without asking.
      if (header()?.startsWith('BUY')) view()?.modalData.confirmCallback?.();
      await later();
      return header();
    }
    return { store, desk, dialogs, view, header, close, buy };
  }
  /** Long enough for every look for a lost payment. */
  const later = () => jest.advanceTimersByTimeAsync(5000);

  beforeEach(() => {
    jest.useFakeTimers();
    jest.clearAllMocks();
    isInFront = true;
    // By default everything goes well, though the ticket list keeps showing just the older ticket.
    // Tests that need the new one to appear say so.
    answers.validatePassPurchase.mockResolvedValue({});
    answers.getAvailablePasses.mockResolvedValue(onSale);
    answers.purchasePass.mockResolvedValue({ message: 'Ready' });
    answers.getUserTickets.mockResolvedValue([older]);
  });
  afterEach(() => jest.useRealTimers());

  test('who presses on two passes confirms and pays the one that the dialog names, once', async () => {
    const { desk, view, header } = openStore();
    // The second press comes before the first has its answer. It is dropped, so the service is
    // asked about pass 1 alone.
    const [first, second] = [desk.buy(1), desk.buy(2)];
    await Promise.all([first, second]);
    expect(answers.validatePassPurchase.mock.calls).toEqual([[1]]);
    expect(header()).toBe('BUY  “ Weekend Pass ”');
    // Kept in a variable because the first press closes the dialog, and the second has to reach
    // the same callback.
    const confirm = view()?.modalData.confirmCallback;
    confirm?.();
    confirm?.();
    // Pressing on another pass while the payment is under way must start nothing.
    await desk.buy(2);
    await later();
    expect(answers.purchasePass.mock.calls).toEqual([[1]]);
    expect(header()).toBe('Successfully Purchased!');
    expect([reload.mock.calls, answers.getAccountBalance.mock.calls.length]).toEqual([[[1]], 1]);
  });

  test('only a price that could be read is paid', async () => {
    const { desk, dialogs, view } = openStore();
    const asked = jest.spyOn(dialogs, 'confirm');
    // Presses, waits, and returns the price last asked for together with the number of payments so
    // far.
    const press = async (time: number) => {
      view()?.modalData.confirmCallback?.();
      await jest.advanceTimersByTimeAsync(time);
      return [asked.mock.lastCall?.[0].discountedPrice, answers.purchasePass.mock.calls.length];
    };
    answers.getAvailablePasses.mockResolvedValue([pass({ discountPercent: 10 })]);
    await desk.buy(1);
    await later();
    // The price changes again while the question is open, so the next press brings a new question
    // at ₹99.00 and not a payment.
    answers.getAvailablePasses.mockResolvedValue([pass({ discountPercent: 0 })]);
    expect(await press(500)).toEqual(['99.00', 0]);
    // This press and the two after it come 500, 1200 and 2100 ms after the one that brought the
    // new price. Only the last of them pays.
    expect(await press(700)).toEqual(['99.00', 0]);
    expect(await press(900)).toEqual(['99.00', 0]);
    expect(await press(500)).toEqual(['99.00', 1]);
  });

  // The price is the same in all three rows, so comparing prices alone would let these changes
  // through.
  test.each([{ noOfTickets: 2 }, { name: 'Day Pass' }, { contestName: 'Others' }])(
    'a pass that has changed to %j since it was read is not paid',
    async (change) => {
      const { desk, view } = openStore();
      await desk.buy(1);
      answers.getAvailablePasses.mockResolvedValue([pass(change)]);
      view()?.modalData.confirmCallback?.();
      await later();
      expect(answers.purchasePass).not.toHaveBeenCalled();
    },
  );

  test.each([
    ['leaves while the price is compared', false, onSale, []],
    ['hears no price to compare', true, offline, ['Error']],
  ])('whoever %s pays nothing', async (_name, stays, answer, told) => {
    const { desk, store, view } = openStore();
    await desk.buy(1);
    // Set after the question is open, so that it answers the comparison that follows the
    // confirmation.
    answers.getAvailablePasses.mockResolvedValue(answer);
    isInFront = stays;
    view()?.modalData.confirmCallback?.();
    await later();
    const { modals } = store.getState().appModals;
    expect(modals.map(({ viewProps }) => (viewProps as UIModalProps).modalData.header)).toEqual(told);
    expect(answers.purchasePass).not.toHaveBeenCalled();
  });

  test('a pass that was confirmed before the session ended is paid by nobody', async () => {
    const { desk, store, view } = openStore();
    await desk.buy(1);
    // Nothing is awaited between this press and the login dialog, so the session is over before
    // the desk gets its next answer.
    view()?.modalData.confirmCallback?.();
    const modalType = ModalTypes.LogInAgain;
    store.dispatch(
      showModalWithQueue({ modalType, priority: ModalPriority.VERY_HIGH, viewProps: { modalData: {} } }),
    );
    await later();
    expect(answers.purchasePass).not.toHaveBeenCalled();
  });

  // The columns are the service's answer, the id of the user who logs in next, and the headers
  // they should then see. User 5 made the purchase.
  test.each([
    ['their pass', { message: 'Ready' }, 5, ['Successfully Purchased!']],
    ['their refused purchase', apiError(601, 'This pass is sold out'), 5, ['Error']],
    ['nothing that they know', apiError(401, 'Please log in again'), 5, []],
    ['no pass of somebody else', { message: 'Ready' }, 6, []],
  ])('whoever is back after the session had ended is told of %s', async (_, answer, next, told) => {
    const { desk, store, view } = openStore();
    store.dispatch(setCheckLoginResponse({ userId: 5 }));
    await desk.buy(1);
    view()?.modalData.confirmCallback?.();
    const question = { modalType: ModalTypes.LogInAgain, viewProps: { modalData: {} } } as const;
    // The login dialog enters the queue before the answer is back, so the desk learns the outcome
    // when it can't tell it.
    answers.purchasePass.mockImplementation(async () => {
      store.dispatch(showModalWithQueue({ ...question, priority: ModalPriority.VERY_HIGH }));
      return answer;
    });
    await later();
    const dialogs = () => store.getState().appModals.modals;
    // The one dialog is the login question: the outcome is neither shown nor queued behind it.
    expect(dialogs()).toHaveLength(1);
    // Their login can't be renewed: they log in by hand.
    emptyStore(store);
    // With nobody logged in the outcome has to go on waiting, however long that takes.
    await later();
    expect(dialogs()).toEqual([]);
    // Id 5 gets the news that was held back. Id 6 must hear nothing of another user's purchase.
    store.dispatch(setCheckLoginResponse({ userId: next }));
    await later();
    expect(dialogs().map(({ viewProps }) => (viewProps as UIModalProps).modalData.header)).toEqual(told);
  });

  test('a pass that is paid while nobody is logged in is found at its user’s next press', async () => {
    const { store, buy } = openStore();
    store.dispatch(setCheckLoginResponse({ userId: 5 }));
    // The ticket exists and the user is gone by the time the answer arrives, so nothing is told
    // and the purchase stays unsettled.
    answers.purchasePass.mockImplementation(async () => {
      answers.getUserTickets.mockResolvedValue([bought, older]);
      emptyStore(store);
      return { message: 'Ready' };
    });
    expect(await buy(1)).toBeUndefined();
    store.dispatch(setCheckLoginResponse({ userId: 5 }));
    expect(await buy(1)).toBe('Successfully Purchased!');
    // The second press found the new ticket in the list, so it was answered without a second
    // payment.
    expect(answers.purchasePass).toHaveBeenCalledTimes(1);
  });

  test.each([
    ['a refusal', 601, true, 'Error'],
    ['too little cash', 104, true, 'Insufficient Funds'],
    ['too little cash, unless its user has left the store,', 104, false, undefined],
  ])('%s that a win covers is told after it', async (_, code, stays, told) => {
    const { desk, store, view, header } = openStore();
    store.dispatch(setCheckLoginResponse({ userId: 5 }));
    await desk.buy(1);
    // The first check has passed already. This answer meets the one that is made after the
    // confirmation.
    answers.validatePassPurchase.mockResolvedValue(apiError(code, 'Not now'));
    view()?.modalData.confirmCallback?.();
    const win = { modalType: ModalTypes.challengerCongratsModal, viewProps: {} } as never;
    store.dispatch(showModalWithQueue(win));
    await later();
    // While the win is on show the queue holds nothing else; the refusal follows once the win is
    // removed.
    expect(store.getState().appModals.modals).toEqual([win]);
    isInFront = stays;
    store.dispatch(removeModalFromQueue(ModalTypes.challengerCongratsModal));
    await later();
    expect(header()).toBe(told);
  });

  test('a late word is not closed by a finger that was on its way to a card', async () => {
    const { dialogs, view, header } = openStore();
    dialogs.tell('Successfully Purchased!', 'Ready', true);
    // Half a second is too soon for a late message to take a press, so it stays. After five more
    // seconds the same press closes it.
    await jest.advanceTimersByTimeAsync(500);
    view()?.modalData.confirmCallback?.();
    expect(header()).toBe('Successfully Purchased!');
    await later();
    view()?.modalData.confirmCallback?.();
    expect(header()).toBeUndefined();
  });

  test('a refused purchase says why, and the user sees what they have', async () => {
    answers.purchasePass.mockResolvedValue(apiError(601, 'This pass is sold out'));
    // Won while the question was open.
    const won = { name: 'Winner’s Ticket', issuedOn: NOW, ticketsIssued: 1 };
    // The first look, made before the payment, finds one ticket, and later looks find two. The
    // additional one has another name, so it mustn't turn the refusal into a success.
    answers.getUserTickets.mockResolvedValue([won, older]).mockResolvedValueOnce([older]);
    const { buy } = openStore();
    expect(await buy(1)).toBe('Error');
    // The passes and the balance are fetched again after a refusal too.
    expect([reload.mock.calls, answers.getAccountBalance.mock.calls.length]).toEqual([[[1]], 1]);
  });

  // In the second row the first request was paid and its repetition was refused for lack of money.
  // The ticket list decides in both rows, not the answer.
  test.each([
    ['whose answer is lost', offline],
    ['that was asked for twice by the phone, with money for one', apiError(104, 'You need ₹84')],
  ])('a pass %s has been bought, if the user owns one more', async (_name, answer) => {
    answers.purchasePass.mockImplementation(async () => {
      answers.getUserTickets.mockResolvedValue([bought, older]);
      return answer;
    });
    expect(await openStore().buy(1)).toBe('Successfully Purchased!');
    expect(answers.purchasePass).toHaveBeenCalledTimes(1);
  });

  test.each([
    ['is not there yet', async () => [older]],
    ['nobody can find', async () => offline],
  ])('a pass that %s is looked for at the next press, in another visit too', async (_name, look) => {
    // The payment's answer is lost, and the looks that follow can't settle whether it went
    // through.
    answers.purchasePass.mockImplementation(async () => {
      answers.getUserTickets.mockImplementation(look);
      return offline;
    });
    expect(await openStore().buy(1)).toBe('Error');
    // Another pass that was bought meanwhile isn't the one.
    answers.purchasePass.mockResolvedValue({ message: 'Ready' });
    const another = { name: 'Season Pass', issuedOn: NOW + 1 };
    answers.getUserTickets.mockResolvedValue([another, older]);
    // A new desk and a new store still know of the unsettled payment, so that memory must lie
    // outside both.
    const { desk, header, buy } = openStore();
    await desk.buy(1);
    expect(header()).toBe('BUY  “ Weekend Pass ”');
    answers.getUserTickets.mockResolvedValue([another, bought, older]);
    // Now the missing ticket is there. The press reports it and the number of payments stays at
    // one.
    expect(await buy(1)).toBe('Successfully Purchased!');
    expect(answers.purchasePass).toHaveBeenCalledTimes(1);
    // Finding the ticket settled the old payment, so this press is a new purchase and pays a
    // second time.
    expect(await buy(1)).toBe('Successfully Purchased!');
    expect(answers.purchasePass).toHaveBeenCalledTimes(2);
  });

  test('a pass that is still looked for when somebody else is found is not paid by them', async () => {
    const { store, desk, view, close, buy } = openStore();
    store.dispatch(setCheckLoginResponse({ userId: 5 }));
    answers.purchasePass.mockImplementation(async () => {
      answers.getUserTickets.mockResolvedValue(offline);
      return offline;
    });
    expect(await buy(1)).toBe('Error');
    close();
    answers.getUserTickets.mockResolvedValue([older]);
    await desk.buy(1);
    // The first look after this is plain. During the second one the user changes from 5 to 6, and
    // user 6 mustn't pay for what user 5 confirmed.
    answers.getUserTickets.mockResolvedValueOnce([older]).mockImplementationOnce(async () => {
      store.dispatch(setCheckLoginResponse({ userId: 6 }));
      return [older];
    });
    view()?.modalData.confirmCallback?.();
    await later();
    // Proves that the second look took place; without it the count below would say nothing about
    // the change of user.
    expect(selectUserId(store.getState())).toBe(6);
    expect(answers.purchasePass).toHaveBeenCalledTimes(1);
  });

  test('too little money leads over add cash back to the same pass', async () => {
    // Holds for one answer, so the check after the cash was added succeeds.
    answers.validatePassPurchase.mockResolvedValueOnce(apiError(104, 'You need ₹84'));
    const { store, desk, dialogs, header, close } = openStore();
    const offer = jest.spyOn(dialogs, 'offerAddCash');
    await desk.buy(2);
    expect(header()).toBe('Insufficient Funds');
    close();
    // Calls what the add-cash button would call. The store then remembers which pass to return to.
    offer.mock.calls[0]?.[1].onCashAdded();
    expect(store.getState().ticketStore).toEqual({ inProgressTicketId: 2, addCashComplete: true });
    desk.goOn(2);
    await later();
    expect(header()).toBe('BUY  “ Season Pass ”');
    // Cleared once the question is back, so the same return doesn't happen twice.
    expect(store.getState().ticketStore.inProgressTicketId).toBeNull();
  });
});
