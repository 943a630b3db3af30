/*
 * Tests the fault finder of the phone itself. It spoils the style of a text and a button on the
 * login screen in several ways, expects the matching complaint for each, and puts the style back.
 * At the end a cover over the screen has to make a press fail.
 */
import type { Props } from '../../phone/views/View';
import { expect, test } from './walker';

test('what a phone hides from its user is told', async ({ phone }) => {
  await phone.look('Login', 'reg_btn');
  const { device, views, placeOf, mustFind, findFaults } = phone;
  const { window, insets } = device;
  const below = window.height - insets.bottom / 2;

  /** Moves or squeezes a view as a careless style would, and gives what is said of it. */
  function faultsWith(name: string, props: Props) {
    const view = mustFind(name);
    // Props that the view lacks are noted as null, so that putting them back clears them instead
    // of leaving the spoiled value.
    const before = Object.fromEntries(Object.keys(props).map((key) => [key, view.props[key] ?? null]));
    views.uiManager.setNativeProps(view, props);
    // Strips the name in front and the details in brackets: "reg_btn takes no room (0 x 0)"
    // becomes "takes no room". Views with the same fault then count once.
    const faults = findFaults().map((fault) => fault.replace(/^.*? (?=takes|lies)| \(.*$/g, ''));
    views.uiManager.setNativeProps(view, before);
    return [...new Set(faults)];
  }
  const middle = (name: string) => placeOf(name).y + placeOf(name).height / 2;

  for (const name of ['CONTINUE', 'reg_btn']) {
    // Minimum height and padding must go as well, or they would keep the view open at a height of
    // 0.
    const none = { position: 'absolute', width: 0, height: 0, minHeight: 0, paddingVertical: 0, padding: 0 };
    expect(faultsWith(name, none)).toContain('takes no room');
    expect(faultsWith(name, { left: window.width })).toContain('lies beside the screen');
    expect(faultsWith(name, { top: window.height })).toContain('lies outside the screen');
    // The view is shifted by the distance between two middles: from 500 to 830 takes a top of 330.
    expect(faultsWith(name, { top: below - middle(name) })).toContain("lies under the system's lower bar");
    expect(faultsWith(name, { top: insets.top / 2 - middle(name) })).toContain(
      "lies under the system's status bar",
    );
  }
  expect(findFaults()).toEqual([]);

  const cover = { position: 'absolute', top: 0, bottom: 0, left: 0, right: 0, zIndex: 9 };
  views.uiManager.setNativeProps(mustFind('Login/Register'), cover);
  await expect(phone.press('reg_btn')).rejects.toThrow('is covered by');
});
