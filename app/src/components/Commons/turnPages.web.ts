import type { ScrollView } from 'react-native';
import { windowSize } from '@/ui/theme/windowSize';

/** By hand: in WebKit, what was hidden and is shown again ignores being sent to the very start. */
export function turnPages(pager: ScrollView | null, page: number, animated: boolean) {
  const node: HTMLElement | undefined = pager?.getScrollableNode();
  if (!node) return;
  const left = page * windowSize.width;
  if (animated) node.scroll({ left, behavior: 'smooth' });
  else node.scrollLeft = left;
}
