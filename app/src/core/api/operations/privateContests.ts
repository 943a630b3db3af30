import { RuntimePermissionEnum } from '../../constants/RuntimePermissionEnum';
import type { PanDetails, PrivateContestForm } from '../../records/joins';
import type { HostTransaction, NestedTeams } from '../../records/offers';
import type { UserTeam } from '../../records/teams';
import { checksLocation, type Geo } from '../Departure';
import { defineOperation } from '../defineOperation';
import { JOURNEYS } from '../journeys';
import { hostTransaction, nestedTeams, privateContest, privateContestDefaults } from '../readers/offers';
import { userTeam } from '../readers/teams';
import { list, record } from '../readReply';

export type HostBalance = {
  balance?: number;
  tdsDeductedBalance?: number;
  /** Null for a user who has never hosted. */
  creationDate: string | number | null;
};
type Page = { offset: number; limit: number };

const { VPX_JOIN_PRIVATE_CONTEST } = RuntimePermissionEnum.ORIGIN_IDS;
const whenAsked = (geo?: Geo) => (checksLocation(geo) ? VPX_JOIN_PRIVATE_CONTEST : undefined);

export const privateContestOperations = {
  getPrivateContestPageData: defineOperation({
    path: 'api/lobbyApi/contests/private/v1/getDefaultsForCreate',
    reply: privateContestDefaults,
  }),
  createCustomPrivateContest: defineOperation({
    path: 'api/lobbyApi/contests/private/v1/createCustom',
    body: (contest: PrivateContestForm, _geo?: Geo) => contest,
    reply: privateContest,
    journey: JOURNEYS.PRIVATE_CONTEST,
    location: ([, geo]) => whenAsked(geo),
  }),
  createPrivateContestValidate: defineOperation({
    path: 'api/lobbyApi/contests/private/v1/createPrivateContestValidate',
    body: (
      matchId: number,
      entryFee: number,
      contestSize: number,
      isMultiTeamAllowed: boolean | 0 | 1,
      _geo?: Geo,
    ) => ({ matchId, entryFee, contestSize, isMultiTeamAllowed }),
    reply: record<{ matchId: number; userTeams: UserTeam[] }>({ userTeams: list(userTeam) }, {}, [
      'userTeams',
    ]),
    location: ([, , , , geo]) => whenAsked(geo),
  }),
  createPrivateContestConfirm: defineOperation({
    path: 'api/lobbyApi/contests/private/v1/createPrivateContestConfirm',
    body: (
      matchId: number,
      entryFee: number,
      totalWinnings: number,
      contestSize: number,
      isMultiTeamAllowed: boolean | 0 | 1,
      teamId: number,
      _geo?: Geo,
    ) => ({ matchId, entryFee, totalWinnings, contestSize, isMultiTeamAllowed, teamId }),
    reply: privateContest,
    journey: JOURNEYS.CONTEST,
    location: ([, , , , , , geo]) => whenAsked(geo),
  }),
  joinPrivateContestValidate: defineOperation({
    path: 'api/lobbyApi/contests/private/v1/joinPrivateContestValidate',
    body: (matchId: number, inviteCode: string, _geo?: Geo) => ({ matchId, inviteCode }),
    reply: record<{ matchId: number; userTeams: NestedTeams }>({ userTeams: nestedTeams }, {}, ['userTeams']),
    location: ([, , geo]) => whenAsked(geo),
  }),
  joinPrivateContestConfirm: defineOperation({
    path: 'api/lobbyApi/contests/private/v1/joinPrivateContestConfirm',
    body: (matchId: number, inviteCode: string, teamId: number, _geo?: Geo) => ({
      matchId,
      inviteCode,
      teamId,
    }),
    reply: privateContest,
    journey: JOURNEYS.CONTEST,
    location: ([, , , geo]) => whenAsked(geo),
  }),
  getHostBalance: defineOperation({
    path: '/api/myAccountApi/v1/getContestHostBalance',
    reply: record<HostBalance>({}, {}),
  }),
  getHostBalanceTransactions: defineOperation({
    path: '/api/myAccountApi/v1/getContestHostTransactions',
    body: (page: Page = { limit: 10, offset: 0 }) => page,
    reply: record<{ transactions: HostTransaction[] }>({ transactions: list(hostTransaction) }, {}, [
      'transactions',
    ]),
  }),
  savePanDetails: defineOperation({
    path: 'api/withdrawApi/v1/savePanDetails',
    body: (pan: PanDetails) => pan,
    reply: record<{ success: boolean }>({}, {}),
  }),
  getPanInfo: defineOperation({
    path: '/api/myAccountApi/v1/getPanInfo',
    reply: record<{ userPanInfo: number }>({}, {}),
  }),
};
