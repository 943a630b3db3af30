import { FlashList } from '@shopify/flash-list';
import type { ListProps } from './ListProps';

/** The list of every screen. The browser has a twin with the same properties. */
export function List<Item>({ ref, ...props }: ListProps<Item>) {
  return <FlashList {...props} ref={ref as never} />;
}
