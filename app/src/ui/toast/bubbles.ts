import { Presence } from '@/core/helpers/Presence';
import { overlays } from './topToasts';
import { whenClear } from './whenClear';

/**
 * How long nothing may have covered the screen before a header's bubble comes, in ms: the page's own bubbles
 * and messages go first.
 */
export const HEADER_CALM = 1000;

const shown = new Presence();
/** The bubbles that answer a press, each from the press on. */
const answers = new Presence();

/** What a bubble waits for: the one before it, and whatever lies over the screens. */
const cover = {
  isOn: () => shown.isAny() || answers.isAny() || overlays.isOn(),
  subscribe(listener: () => void) {
    const ends = [shown, answers, overlays].map((each) => each.subscribe(listener));
    return () => {
      for (const end of ends) end();
    };
  },
};

/** Says that a bubble is up. Returns the function that says that it has gone. */
export const raiseBubble = shown.enter;

/** Calls `act` as soon as a bubble may come. Returns the way to cancel that. */
export const whenBubbleMayCome = (act: () => void, calm = 0) => whenClear(act, calm, cover);

type Bubble = {
  /** In ms. */
  stay: number;
  onCome: () => void;
  onGone: () => void;
};

function show({ stay, onCome, onGone }: Bubble, wait: (act: () => void) => () => void) {
  let end = wait(() => {
    const lower = raiseBubble();
    const timer = setTimeout(() => end(), stay);
    end = () => {
      end = () => {};
      clearTimeout(timer);
      lower();
      onGone();
    };
    onCome();
  });
  return () => end();
}

/**
 * Shows a bubble in its turn, for its time. Returns the way to take it away, or to cancel it before it comes.
 */
export const showInTurn = ({ calm, ...bubble }: Bubble & { calm?: number }) =>
  show(bubble, (act) => whenBubbleMayCome(act, calm));

/**
 * The same for a bubble that answers a press: it doesn't wait for toasts, and goes before the bubbles that
 * are waiting.
 */
export function showAfterPress({ delay, onGone, ...bubble }: Bubble & { delay: number }) {
  const giveWay = answers.enter();
  const gone = () => {
    giveWay();
    onGone();
  };
  const others = { isOn: shown.isAny, subscribe: shown.subscribe };
  const end = show({ ...bubble, onGone: gone }, (act) => whenClear(act, delay, others));
  return () => {
    giveWay();
    end();
  };
}
