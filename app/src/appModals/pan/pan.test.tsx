/*
 * Tests the PAN form from its rules up to the whole dialog. The rules are called directly with
 * small changes to one valid form. The dialog tests share save, which fills in the form, submits
 * it and hands back a way to answer the pending request, so each test decides what happens before
 * the reply arrives.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { AppModalHost } from '@/appModals/ModalHost';
import { apiError } from '@/core/api/ApiError';
import { playApi } from '@/core/api/testing/playApi';
import { createAppStore } from '@/core/store/appStore';
import { withStore } from '@/core/store/testing/withStore';
import { Taxonomy } from '@/shell/services/analytics/Taxonomy';
import { askForPan } from './askForPan';
import { type PanForm, panBody, panErrors } from './panRules';

// The real view is fetched inside the factory because jest lifts this call above the imports.
jest.mock('@/appModals/modalViews', () => ({
  modalViews: { 17: jest.requireActual('@/ui/dialogs/LumbrelModal').LumbrelModal },
}));
jest.spyOn(Taxonomy, 'queue').mockImplementation(() => {});

/**
 * Runs before panErrors takes its own time, so yearsAgo(18) is never later than the limit and
 * passes.
 */
const yearsAgo = (years: number) => dayjs().subtract(years, 'year').toDate();
const form: PanForm = {
  panName: 'Asha Rao',
  panNumber: 'abcde1234f',
  panDOB: new Date(1990, 8, 5),
  panFatherName: 'Ravi Rao',
  email: 'asha@example.com',
};

test.each<[Partial<PanForm>, string[]]>([
  [{}, []],
  [{ panName: 'A. Rao' }, ['panName']],
  [{ panNumber: 'ABCDE1234FG' }, ['panNumber']],
  [{ panNumber: '1BCDE1234F' }, ['panNumber']],
  [{ panNumber: ' ABCDE1234F ', email: 'asha@example.com ' }, []],
  [{ panDOB: yearsAgo(18) }, []],
  [{ panDOB: yearsAgo(17) }, ['panDOB']],
  [{ panFatherName: '', email: 'asha' }, ['panFatherName', 'email']],
])('%j is refused for %j', (change, fields) => {
  // Keys without an error are present with undefined, hence the filter on values and not on keys
  // alone.
  const errors = panErrors({ ...form, ...change }, false);
  expect(Object.keys(errors).filter((field) => errors[field as keyof PanForm])).toEqual(fields);
});

test('the birth date goes as day, month and year, and no address that the service has', () => {
  expect(panBody({ ...form, panNumber: ' abcde1234f ' }, true)).toEqual({
    panName: 'Asha Rao',
    panNumber: 'abcde1234f',
    panDOB: '05/09/1990',
    panFatherName: 'Ravi Rao',
  });
  expect(panBody(form, false).email).toBe('asha@example.com');
});

/** The dialog with everything filled in, and its save under way. */
async function save(panInfo = 1) {
  // Replaced by the promise's own resolve when the request is made; until then the save stays
  // pending.
  let answer: (reply: object) => void = () => {};
  const savePanDetails = jest.fn(() => new Promise((resolve) => (answer = resolve)));
  playApi({ savePanDetails, getPanInfo: async () => ({ userPanInfo: panInfo }) });
  const store = createAppStore();
  render(<AppModalHost />, withStore(store));
  const onSaved = jest.fn();
  const goOn = jest.fn();
  await act(async () => void store.dispatch(askForPan(onSaved, goOn)));
  fireEvent.changeText(screen.getByTestId('pan-details-field-name'), form.panName);
  fireEvent.changeText(screen.getByTestId('pan-details-field-pan-number'), form.panNumber);
  fireEvent.changeText(screen.getByTestId('pan-details-field-fathers-name'), form.panFatherName);
  fireEvent.changeText(screen.getByTestId('pan-details-email-field'), form.email);
  fireEvent.press(screen.getByTestId('pan-details-field-DOB'));
  // Without this the date stays today's, and the age rule would refuse the form.
  fireEvent.press(screen.getByTestId('pan-details-year-1990'));
  fireEvent.press(screen.getByText('Done'));
  // Both presses come before any reply, so the second must not send another request.
  for (const _ of [1, 2]) fireEvent.press(screen.getByText('Submit'));
  expect(savePanDetails).toHaveBeenCalledTimes(1);
  // act lets the promise steps and renders after the reply finish before the test looks.
  return { onSaved, goOn, answer: (reply: object) => act(async () => answer(reply)) };
}

test('with the PAN saved the host goes on', async () => {
  const { onSaved, goOn, answer } = await save();
  await answer({ success: true });
  expect([onSaved, goOn].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
  expect(screen.queryByText('Submit')).toBeNull();
});

// Cancel comes before the reply: onSaved still runs once, goOn not at all.
test('a dialog that is closed takes with it what waited, not what is saved', async () => {
  const { onSaved, goOn, answer } = await save();
  fireEvent.press(screen.getAllByText('Cancel').at(-1) as never);
  await answer({ success: true });
  expect([onSaved, goOn].map(({ mock }) => mock.calls.length)).toEqual([1, 0]);
});

// Here getPanInfo replies 2, which loadHasPan reads as a PAN on file, so the save counts as done
// despite the error.
test('a PAN whose answer is lost is found with the service', async () => {
  const { onSaved, goOn, answer } = await save(2);
  await answer(apiError('ERR_NETWORK', 'No connection'));
  // Real time, not a fake clock: it gives the look-up after the lost reply time to finish.
  await act(() => new Promise((resolve) => setTimeout(resolve, 800)));
  expect([onSaved, goOn].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});
