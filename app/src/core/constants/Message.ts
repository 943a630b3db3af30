/**
 * Texts for a match that was abandoned or has no joined contests.
 */
export const Message = {
  ABANDONED_MY_MATCH_MSG:
    'This match was abandoned. Any entry fee paid to join contest/s for this match has been refunded to your account.',
  EMPTY_MY_JOINED_CONTEST_HEADER: 'You have not joined any contest in this match',
} as const;
