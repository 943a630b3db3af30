import { AccessibilityInfo } from 'react-native';
import { type TopToast, topToasts } from './topToasts';

/** Shows a line of text at the top of the screen, for two seconds unless `durationMs` says otherwise. */
export function showTopToast(toast: TopToast): void {
  topToasts.show(toast);
  AccessibilityInfo.announceForAccessibility(toast.text);
}
