import type { ScrollView } from 'react-native';
import { windowSize } from '@/ui/theme/windowSize';

/**
 * Moves the element itself: WebKit ignores the usual way to the very first page after the pages were hidden.
 */
export function turnPages(pager: ScrollView | null, page: number, animated: boolean) {
  const node: HTMLElement | undefined = pager?.getScrollableNode();
  if (!node) return;
  const left = page * windowSize.width;
  if (animated) node.scroll({ left, behavior: 'smooth' });
  else node.scrollLeft = left;
}
