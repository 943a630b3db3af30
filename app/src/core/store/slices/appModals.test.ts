/*
 * Runs the modal queue's reducer without a store, checking which entries get in, which are dropped
 * and what a removal takes out. Entries are compared by kind only.
 */
import { removeModalFromQueue, showModalWithQueue } from '@/core/actions/modalQueueActions';
import { ModalPriority, type ModalQueueEntry, ModalTypes } from '../modalTypes';
import { type AppModalsState, appModalsReducer, initialAppModalsState } from './appModals';

const { VERY_HIGH, HIGH, LOW } = ModalPriority;
const { UIModal, Otp, PromoCash, OtaUpdateModal, CarromDownloadLoader } = ModalTypes;

/**
 * Feeds the entries through the reducer one by one, so each meets the queue that the earlier ones
 * left.
 */
const queue = (...entries: ModalQueueEntry[]): AppModalsState =>
  entries.reduce((state, entry) => appModalsReducer(state, showModalWithQueue(entry)), initialAppModalsState);
const kinds = (state: AppModalsState) => state.modals.map((entry) => entry.modalType);

test('only very urgent dialogs wait behind the one that shows', () => {
  // The LOW entry gets in because the queue is empty. The HIGH one is then dropped, and both
  // VERY_HIGH ones line up behind the first.
  const state = queue(
    { modalType: UIModal, priority: LOW, viewProps: { modalData: {} } },
    { modalType: Otp, priority: HIGH, viewProps: {} as never },
    { modalType: PromoCash, priority: VERY_HIGH },
    { modalType: UIModal, priority: VERY_HIGH, viewProps: { modalData: {} } },
  );
  expect(kinds(state)).toEqual([UIModal, PromoCash, UIModal]);
  // Otp never got in, so removing it leaves the three entries.
  expect(kinds(appModalsReducer(state, removeModalFromQueue(Otp)))).toEqual(kinds(state));
  // Removal goes by kind: it takes the first and the third entry at once.
  expect(kinds(appModalsReducer(state, removeModalFromQueue(UIModal)))).toEqual([PromoCash]);
});

const loader = (gif_urls?: { SODownloaderGIF?: string; gameLoadGIF?: string }): ModalQueueEntry => ({
  modalType: CarromDownloadLoader,
  priority: HIGH,
  viewProps: { carromZkData: { gif_urls }, gameLoader: false },
});
const restart = (updateModal?: { title: string }): ModalQueueEntry => ({
  modalType: OtaUpdateModal,
  priority: HIGH,
  viewProps: { updateModal },
});

test.each([
  ['a restart prompt without texts', restart(), false],
  ['a restart prompt', restart({ title: 'Update ready' }), true],
  ['a loader without pictures', loader(), false],
  ['a loader with one of its pictures', loader({ SODownloaderGIF: '/load.gif' }), false],
  ['a loader', loader({ SODownloaderGIF: '/load.gif', gameLoadGIF: '/game.gif' }), true],
])('what would show nothing never blocks the queue: %s', (_, entry, isQueued) => {
  const later: ModalQueueEntry = { modalType: UIModal, priority: HIGH, viewProps: { modalData: {} } };
  // A refused entry leaves the queue empty, so `later` gets in. An accepted one keeps `later` out,
  // as HIGH doesn't wait. One entry remains either way.
  expect(kinds(queue(entry, later))).toEqual([isQueued ? entry.modalType : UIModal]);
});
