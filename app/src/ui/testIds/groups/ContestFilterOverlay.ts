import type { IdValue } from '../IdValue';

export const ContestFilterOverlay = {
  filterTitle: (matchId: IdValue) => `filter-title-${matchId}`,
  closeButton: (matchId: IdValue) => `close-button-${matchId}`,
  filterType: (matchId: IdValue, filterType: IdValue) => `filter-type-name-${matchId}-${filterType}`,
  filterValue: (matchId: IdValue, filterType: IdValue, bucketId: IdValue) =>
    `filter-type-value-${matchId}-${filterType}-${bucketId}`,
  applyFilterCTA: (matchId: IdValue) => `apply-filter-${matchId}`,
  clearFilterCTA: (matchId: IdValue) => `clear-filter-${matchId}`,
} as const;
