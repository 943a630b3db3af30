import type { TestIdProps } from './TestIdHelper';

/** Like `setTestIdPlatform`, but a label counts on every platform. */
export function setTestId(id: string, label?: string): TestIdProps {
  return { accessible: true, accessibilityLabel: label || id, testID: id };
}
