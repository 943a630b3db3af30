/**
 * Where a card stands: among others, at the top of a contest's page, or in an offer of several contests, where
 * the user ticks those to join.
 */
export type CardMode = 'list' | 'page' | 'bundle';
