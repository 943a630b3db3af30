/** @jest-environment jsdom */
import { followTaps } from './followTaps';

test('the button that has come up under the finger takes no second tap, unless the list was scrolled', () => {
  // Both buttons read "+", but their ids and parents differ, so the second neither looks like the
  // first nor stands in its place.
  document.body.innerHTML = `
    <div id="list">
      <div><button data-testid="first">+</button></div>
      <div><button data-testid="second">+</button></div>
    </div>`;
  const list = document.getElementById('list') as HTMLElement;
  const pressed: (string | null)[] = [];
  list.addEventListener('click', ({ target }) =>
    pressed.push((target as Element).getAttribute('data-testid')),
  );
  const tap = (id: string) => {
    // A `detail` of 0 would pass for a key press, which is let through unchecked.
    const finger = { bubbles: true, composed: true, clientX: 368, clientY: 562, detail: 1 };
    for (const type of ['pointerdown', 'click'])
      list.querySelector(`[data-testid=${id}]`)?.dispatchEvent(new MouseEvent(type, finger));
  };

  const unfollow = followTaps();
  tap('first');
  // Nothing is awaited between the taps, so `shown` is still infinite and the echo's time can't
  // have run out.
  tap('second');
  expect(pressed).toEqual(['first']);

  tap('first');
  // The tap before noted this list at 0. At 92 it counts as scrolled under the finger, so that tap
  // is forgotten and the next one goes through.
  list.scrollTop = 92;
  tap('second');
  expect(pressed).toEqual(['first', 'first', 'second']);
  unfollow();
});
