/*
 * Scrolls a pager sideways to a page counted from 0, each as wide as the window.
 */
import type { ScrollView } from 'react-native';
import { windowSize } from '@/ui/theme/windowSize';

export function turnPages(pager: ScrollView | null, page: number, animated: boolean) {
  pager?.scrollTo({ x: page * windowSize.width, animated });
}
