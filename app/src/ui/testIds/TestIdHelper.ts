import { isIOS } from '@/core/platformName';

/** What marks an element for automation; merged into the element's properties. */
export type TestIdProps = { accessible: true; accessibilityLabel: string; testID: string };

/** Android's automation reads the label, so there it is always the id. */
export function setTestIdPlatform(id = '', label = ''): TestIdProps {
  return { accessible: true, accessibilityLabel: (isIOS() && label) || id, testID: id };
}
