import type {
  ContestFilterGroup,
  ContestListResponse,
  ContestRecord,
  ContestSection,
  LbDetails,
} from '../../records/contests';
import type { MatchRecord, Sport } from '../../records/matches';
import type { UserTeam } from '../../records/teams';
import { defineOperation } from '../defineOperation';
import {
  contest,
  contestFilterGroup,
  contestLbDetails,
  contestList,
  contestListParts,
  contestSection,
} from '../readers/contests';
import { match } from '../readers/matches';
import { list, record } from '../readReply';
import { contestKinds, nonCash } from './flavourFields';

type SectionedContests = ContestListResponse & {
  sections: ContestSection[];
  filters?: ContestFilterGroup[];
};

type ContestPage = {
  matchId: number;
  contests: ContestRecord[];
  userTeams: UserTeam[];
  /** Absent or null after the last page. */
  pagingToken?: string | null;
  totalConCnt: number;
  lbDetails?: LbDetails;
  usrVip?: boolean;
  rulesDisclaimer?: string;
};

type JoinedContests = Pick<
  ContestListResponse,
  'matchId' | 'contests' | 'joinedContests' | 'hostedContests' | 'usrVip' | 'shareCard'
>;

type MarqueeContest = { match?: MatchRecord; contest?: ContestRecord; completedContest?: ContestRecord };

export const contestOperations = {
  getContests: defineOperation({
    path: 'api/lobbyApi/v1/getContests',
    body: (matchId: number) => ({ matchId, ...contestKinds, ...nonCash }),
    reply: contestList,
    retries: true,
  }),
  getContestsSection: defineOperation({
    path: 'api/lobbyApi/v1/getContestsWithSections',
    body: (matchId: number, excludeSecType?: number[]) => ({ matchId, excludeSecType, ...nonCash }),
    reply: record<SectionedContests>(
      { ...contestListParts.always, sections: list(contestSection) },
      { ...contestListParts.sometimes, filters: list(contestFilterGroup) },
      ['contests'],
    ),
    retries: true,
  }),
  getContestsV2: defineOperation({
    path: 'api/lobbyApi/v2/getContests',
    body: (
      matchId: number,
      filters: { [groupType: string]: number[] },
      sortBy?: 0 | 1 | 2,
      sortDir?: 1 | -1,
      sectionId?: number | null,
      pagingToken?: string | null,
      excludeSecType?: number[],
      disableDSSecOrder?: boolean,
      disableDSConOrder?: boolean,
    ) => ({
      matchId,
      filters,
      sortBy,
      sortDir,
      sectionId,
      pagingToken,
      excludeSecType,
      disableDSSecOrder,
      disableDSConOrder,
      ...nonCash,
    }),
    reply: record<ContestPage>(contestListParts.always, { lbDetails: contestLbDetails }, ['contests']),
    retries: true,
  }),
  getJoinedContests: defineOperation({
    path: 'api/lobbyApi/v1/getMyContests',
    body: (matchId: number) => ({ matchId, ...contestKinds, ...nonCash }),
    reply: record<JoinedContests>({ contests: list(contest) }, { shareCard: record({}, {}) }, ['contests']),
    retries: true,
  }),
  getContestDetails: defineOperation({
    path: 'api/lobbyApi/contests/v1/getContestDetails',
    body: (matchId: number, contestId: number) => ({ matchId, contestId, isParentSupported: true as const }),
    reply: contest,
    retries: true,
  }),
  getMatchesMarqueeContest: defineOperation({
    path: 'api/lobbyApi/v1/getMatchesMarqueeContest',
    body: (matchId: number, sportsType: Sport) => ({ matchId, sportsType }),
    reply: record<MarqueeContest>({}, { match, contest, completedContest: contest }),
  }),
};
