import { isIOS } from '../native/phone';

/** Marks an element for tests. On iOS an element with a visible text is found by that text. */
export const setTestIdPlatform = (id: string, label: string | number = '') => ({
  accessible: true,
  accessibilityLabel: isIOS() && label !== '' ? String(label) : id,
  testID: id,
});
