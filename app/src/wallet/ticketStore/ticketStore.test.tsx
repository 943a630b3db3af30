import { removeModalFromQueue } from '@/core/actions/modalQueueActions';
import { apiError } from '@/core/api/ApiError';
import { playApi } from '@/core/api/testing/playApi';
import type { TicketPass } from '@/core/records/money';
import { createAppStore } from '@/core/store/appStore';
import { ModalTypes } from '@/core/store/modalTypes';
import type { UIModalProps } from '@/ui/dialogs/UIModal';
import { offeredPass, offerTime } from './offeredPass';
import { PassDesk } from './PassDesk';
import { passDialogs } from './passDialogs';

jest.mock('../header/AddCashBtn', () => ({ AddCashBtn: () => null }));

const HOUR = 3_600_000;
const NOW = new Date(2026, 2, 5, 12).getTime();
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

test.each([
  ['a day and five hours left', {}, 'Ends In : 1d 5h 0m 0s'],
  ['three days left', { offerEndTime: NOW + 72 * HOUR }, 'Offer ends on Mar 8th, 2026 12:00 PM'],
  ['over', { offerEndTime: NOW - HOUR }, 'Expired on Mar 5th, 2026 11:00 AM'],
  ['not begun', { offerStartTime: NOW + HOUR }, ''],
])('an offer: %s', (_name, more, text) => expect(offerTime(pass(more), NOW)).toBe(text));

describe('buying', () => {
  const answers = {
    validatePassPurchase: jest.fn(),
    purchasePass: jest.fn(),
    getAccountBalance: jest.fn(async () => apiError()),
  };
  const reload = jest.fn();

  function openStore() {
    playApi(answers);
    const store = createAppStore();
    const passes = [pass(), pass({ id: 2, name: 'Season Pass' })].map(offeredPass);
    const dialogs = passDialogs(store.dispatch);
    const desk = new PassDesk({
      store,
      dialogs,
      passes: () => passes,
      isInFront: () => true,
      reload,
    });
    const view = () => store.getState().appModals.modals[0]?.viewProps as UIModalProps | undefined;
    return { store, desk, dialogs, view, header: () => view()?.modalData.header };
  }
  const settled = () => new Promise(process.nextTick);

  beforeEach(() => {
    jest.clearAllMocks();
    answers.validatePassPurchase.mockResolvedValue({});
    answers.purchasePass.mockResolvedValue({ message: 'Ready' });
  });

  test('who presses on two passes confirms and pays the one that the dialog names, once', async () => {
    const { desk, view, header } = openStore();
    const [first, second] = [desk.buy(1), desk.buy(2)];
    await Promise.all([first, second]);
    expect(answers.validatePassPurchase.mock.calls).toEqual([[1]]);
    expect(header()).toBe('BUY  “ Weekend Pass ”');
    const confirm = view()?.modalData.confirmCallback;
    confirm?.();
    confirm?.();
    await desk.buy(2);
    await settled();
    expect(answers.purchasePass.mock.calls).toEqual([[1]]);
    expect(header()).toBe('Successfully Purchased!');
    expect([reload.mock.calls, answers.getAccountBalance.mock.calls.length]).toEqual([[[1]], 1]);
  });

  test('after a failed purchase the user sees what they have', async () => {
    answers.purchasePass.mockResolvedValue(apiError('ETIMEDOUT', 'No network'));
    const { desk, view, header } = openStore();
    await desk.buy(1);
    view()?.modalData.confirmCallback?.();
    await settled();
    expect(header()).toBe('Error');
    expect([reload.mock.calls, answers.getAccountBalance.mock.calls.length]).toEqual([[[1]], 1]);
  });

  test('too little money leads over add cash back to the same pass', async () => {
    answers.validatePassPurchase.mockResolvedValueOnce(apiError(104, 'You need ₹84'));
    const { store, desk, dialogs, header } = openStore();
    const offer = jest.spyOn(dialogs, 'offerAddCash');
    await desk.buy(2);
    expect(header()).toBe('Insufficient Funds');
    store.dispatch(removeModalFromQueue(ModalTypes.UIModal));
    offer.mock.calls[0]?.[1].onCashAdded();
    expect(store.getState().ticketStore).toEqual({ inProgressTicketId: 2, addCashComplete: true });
    desk.goOn(2);
    await settled();
    await settled();
    expect(header()).toBe('BUY  “ Season Pass ”');
    expect(store.getState().ticketStore.inProgressTicketId).toBeNull();
  });
});
