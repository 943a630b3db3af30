import { FlatList } from 'react-native';
import type { ListProps } from './ListProps';

export function List<Item>({ ref, getItemType: _getItemType, ...props }: ListProps<Item>) {
  return <FlatList {...props} ref={ref as never} />;
}
