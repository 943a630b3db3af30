import type { ComponentType, ReactElement, Ref } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ViewStyle, ViewToken } from 'react-native';

type Piece = ComponentType | ReactElement | null;

/** What every list in the client can do, whichever component draws it. */
export type ListHandle = {
  scrollToOffset(to: { offset: number; animated?: boolean }): void;
  scrollToIndex(to: { index: number; animated?: boolean; viewPosition?: number; viewOffset?: number }): void;
  scrollToEnd(to?: { animated?: boolean }): void;
};

export type ListProps<Item> = {
  ref?: Ref<ListHandle>;
  data: readonly Item[] | null | undefined;
  renderItem: (row: { item: Item; index: number }) => ReactElement | null;
  keyExtractor: (item: Item, index: number) => string;
  /** Rows of one kind are reused for each other: name the kind where rows differ in build. */
  getItemType?: (item: Item, index: number) => string | number | undefined;
  /** Rows are drawn anew when this changes; a row that reads its own record doesn't need it. */
  extraData?: unknown;
  horizontal?: boolean;
  numColumns?: number;
  /** Rows that stay at the top until the next of them comes there. */
  stickyHeaderIndices?: number[];
  ListHeaderComponent?: Piece;
  ListFooterComponent?: Piece;
  ListEmptyComponent?: Piece;
  ItemSeparatorComponent?: ComponentType;
  onEndReached?: () => void;
  onEndReachedThreshold?: number;
  refreshing?: boolean;
  onRefresh?: () => void;
  onScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  onScrollBeginDrag?: () => void;
  scrollEventThrottle?: number;
  onViewableItemsChanged?: (info: { viewableItems: ViewToken<Item>[] }) => void;
  showsVerticalScrollIndicator?: boolean;
  showsHorizontalScrollIndicator?: boolean;
  nestedScrollEnabled?: boolean;
  keyboardShouldPersistTaps?: 'always' | 'never' | 'handled';
  contentContainerStyle?: ViewStyle;
  style?: ViewStyle;
  testID?: string;
  accessibilityLabel?: string;
};
