/**
 * Names of the groups into which transactions are sorted.
 */
export const PrivateContest = {
  TRANSACTION_TYPE: { ALL: 'all', WITHDRAWALS: 'withdrawals', GAME: 'game', OTHERS: 'others' },
} as const;
