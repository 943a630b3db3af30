import type { IdValue } from '../IdValue';

export const SuperMega = {
  smContestName: (contestId: IdValue = '') => `sm-contest-name-${contestId}`,
  smDiscountText: (contestId: IdValue = '') => `sm-discount-${contestId}`,
  smPrizeStructureTotalWinners: (contestId: IdValue = '') => `sm-ps-total-winners-${contestId}`,
  smGoToPrizeStructure: (contestId: IdValue = '') => `sm-go-to-ps-${contestId}`,
  smTeamsJoinedCount: (contestId: IdValue = '') => `sm-teams-joined-count-${contestId}`,
  smFirstWinnerAmount: (contestId: IdValue = '') => `sm-first-winner-amount-${contestId}`,
  smTotalPrizePool: (contestId: IdValue = '') => `sm-total-ps-pool-${contestId}`,
  smUltimatePrizeStructureDesc: (contestId: IdValue = '') => `sm-ultimate-ps-desc-${contestId}`,
  smContestDescText: (contestId: IdValue = '') => `sm-contest-desc-${contestId}`,
  smContestDescGoTo: (contestId: IdValue = '') => `sm-contest-desc-goto-${contestId}`,
} as const;
