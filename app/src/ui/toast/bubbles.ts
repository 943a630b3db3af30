import { Presence } from '@/core/helpers/Presence';
import { overlays } from './topToasts';
import { whenClear } from './whenClear';

/** The calm before a header's bubble, in ms: the page's own, and what the user is being told, go before it. */
export const HEADER_CALM = 1000;

const shown = new Presence();
/** Those that answer a press, from the press on. */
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

/** Says that a bubble is up. Gives the way to say that it has gone. */
export const raiseBubble = shown.enter;

/** Acts when a bubble may come. Gives the way to call it off. */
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

/** Shows a bubble in its turn, for its time. Gives the way to take it away, or not to let it come at all. */
export const showInTurn = ({ calm, ...bubble }: Bubble & { calm?: number }) =>
  show(bubble, (act) => whenBubbleMayCome(act, calm));

/** The same for one that answers a press: no toast holds it up, and those that wait let it go before them. */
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
