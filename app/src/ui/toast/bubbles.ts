import { Presence } from '@/core/helpers/Presence';
import { overlays } from './topToasts';
import { whenClear } from './whenClear';

/** The calm before a header's bubble, in ms: the page's own, and what the user is being told, go before it. */
export const HEADER_CALM = 1000;

const shown = new Presence();

/** What a bubble waits for: the one before it, and whatever lies over the screens. */
const cover = {
  isOn: () => shown.isAny() || overlays.isOn(),
  subscribe(listener: () => void) {
    const ends = [shown.subscribe(listener), overlays.subscribe(listener)];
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
  calm?: number;
  onCome: () => void;
  onGone: () => void;
};

/** Shows a bubble in its turn, for its time. Gives the way to take it away, or not to let it come at all. */
export function showInTurn({ stay, calm, onCome, onGone }: Bubble): () => void {
  let end = whenBubbleMayCome(() => {
    const lower = raiseBubble();
    const timer = setTimeout(() => end(), stay);
    end = () => {
      end = () => {};
      clearTimeout(timer);
      lower();
      onGone();
    };
    onCome();
  }, calm);
  return () => end();
}
