import type { IdValue } from '../IdValue';

export const MatchCenter = {
  sportsTab: (sport: IdValue) => `${sport}-home`,
  matchesTab: 'matches',
  live: 'live',
  upcoming: 'upcoming',
  completed: 'completed',
  listItem: (matchId: IdValue = '') => `match-entry-${matchId}`,
  bottomTabItem: (routeName: IdValue = '') => `bottom-tab-${routeName}`,
  matchTileExpertDescText: 'matchTileExpertDescText',
} as const;
