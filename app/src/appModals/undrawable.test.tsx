/*
 * Checks that dialogs which cannot be drawn from their message close themselves instead of leaving
 * an empty backdrop, and that expiry dates are formatted or left out. The dialogs share one
 * onClose mock, whose call count shows whether a dialog gave up.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createAppStore } from '@/core/store/appStore';
import { ProductDrivenOverlay } from './boosters/ProductDrivenOverlay';
import { CarromGameLoader } from './carrom/CarromGameLoader';
import { RootModal } from './pages/RootModal';
import { promoExpiryText } from './promoCash/promoExpiry';
import { RatingOverlay } from './rating/RatingOverlay';

jest.mock('@/ui/web/AppWebView', () => ({ AppWebView: () => null }));
jest.mock('@/shell/services/deeplinks/DeepLinkManager', () => ({ DeepLinkManager: {} }));

const onClose = jest.fn();
// Without this the calls of earlier cases would add up and break the exact counts below.
beforeEach(() => onClose.mockClear());

/**
 * Holds an escaped apostrophe, a number where text is expected, and a next step that no test
 * supplies.
 */
const question = {
  overlayType: 'MainFeedback',
  overlayConfiguration: {
    title: 'It&#39;s good?',
    message: 5,
    actions: { primary: { text: 'Yes', nextOverlayToBeShown: 'ThankYouForFeedback' } },
  },
};
const rating = (configData: unknown) => (
  <RatingOverlay
    configData={configData}
    sendEventToEds={() => {}}
    launchPlatformRatingModal={() => {}}
    modalVisible
    onClose={onClose}
  />
);

// The rating rows fail in different ways: some yield an empty table of steps, while 'Other' names
// a first step that the table lacks although it holds the question.
test.each([
  ['a booster message without its booster', <ProductDrivenOverlay key="" modalData={{}} onClose={onClose} />],
  ['a booster message that is missing', <ProductDrivenOverlay key="" modalData={null} onClose={onClose} />],
  [
    'a carrom loader with one picture of two',
    <CarromGameLoader
      key=""
      carromZkData={{ gif_urls: { gameLoadGIF: 'https://play.test/load.gif' } }}
      gameLoader={false}
      modalVisible
      onClose={onClose}
    />,
  ],
  ['a rating message without data', rating({})],
  ['a rating message that is missing', rating(undefined)],
  ['a first step without texts', rating({ data: { overlays: [{ overlayType: 'MainFeedback' }] } })],
  ['an unknown step', rating({ data: { initialOverlayToBeShown: 'Other', overlays: [question] } })],
  [
    'an overlay whose zone was emptied',
    <Provider key="" store={createAppStore()}>
      <RootModal onClose={onClose} />
    </Provider>,
  ],
])('%s closes the dialog', (_, dialog) => {
  // render flushes effects, so the closing effect has already run when the count is checked.
  render(dialog);
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(screen.toJSON()).toBeNull();
});

// Without a first step named, 'MainFeedback' is shown. 'Yes' then leads to 'ThankYouForFeedback',
// which is not in the table, so the step turns undefined and the effect closes the dialog once.
test('a rating that leads to a missing step ends there', () => {
  render(rating({ data: { overlays: [question] } }));
  screen.getByText("It's good?");
  screen.getByText('5');
  expect(onClose).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('Yes'));
  expect(onClose).toHaveBeenCalledTimes(1);
});

// The dates carry no offset and are read as local time, so the results hold in any time zone. Half
// past midnight and noon pin down the 12-hour clock; the last four rows are an unreadable date, an
// empty string and two values of the wrong type.
test.each([
  ['2024-01-03T13:05:00', ' Jan 03 2024, 01:05 pm'],
  ['2024-01-03T00:30:00', ' Jan 03 2024, 12:30 am'],
  ['2024-01-03T12:00:00', ' Jan 03 2024, 12:00 pm'],
  ['soon', null],
  ['', null],
  [undefined, null],
  [null, null],
])('promo cash that ends at %s', (promoExpiry, text) => expect(promoExpiryText(promoExpiry)).toBe(text));
