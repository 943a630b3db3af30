import type {
  ContestFilterGroup,
  ContestListResponse,
  ContestRecord,
  ContestSection,
} from '../records/contests';

/** Whatever list of contests the service last gave for a match: plain, sectioned or paged. */
export type ContestList = Partial<ContestListResponse> & {
  sections?: ContestSection[];
  filters?: ContestFilterGroup[];
  pagingToken?: string | null;
  totalConCnt?: number;
};

/** `contestId` is the contest that is now open for the template. */
export type JoinCountEntry = { contestTemplateId: number; contestId: number; joined: number };
type JoinCounts = { matchId: number; contests: JoinCountEntry[] };

/** No field is lost that only one record has, except the offer: once it is used, the newer record lacks it. */
export function layOver(older: ContestRecord | null, newer: ContestRecord): ContestRecord {
  const { discountedEntryFee, userPromoCodeId, discountEndTime } = newer;
  return { ...older, ...newer, discountedEntryFee, userPromoCodeId, discountEndTime };
}

const teamsIn = ({ userJoinedTeams }: Partial<ContestRecord>) => userJoinedTeams?.length ?? 0;

/** No team leaves a contest: an answer that knows fewer of the user's is older than their last join. */
export function withOwnTeams(contest: ContestRecord, known: ContestRecord | null | undefined): ContestRecord {
  if (!known || teamsIn(known) <= teamsIn(contest)) return contest;
  const joinedTeamCount = Math.max(known.joinedTeamCount, contest.joinedTeamCount);
  return { ...layOver(contest, known), joinedTeamCount };
}

export function keepTeams(list: ContestList, known: ContestList): ContestList {
  if (list.matchId !== known.matchId) return list;
  const knownById = new Map(known.contests?.map((contest) => [contest.contestId, contest]));
  const contests = list.contests?.map((contest) => withOwnTeams(contest, knownById.get(contest.contestId)));
  return { ...list, contests };
}

/**
 * Among the contests to join, a full one is replaced by the template's next one, which the user isn't in yet.
 */
export const moveToOpenContests = <List extends ContestList>(list: List, push: JoinCounts): List =>
  patchContests(list, push, 'contestTemplateId', (contest, { contestId, joined }) =>
    contest.contestId === contestId
      ? { joinedTeamCount: joined }
      : { contestId, joinedTeamCount: joined, userJoinedTeams: [] },
  );

/** A contest that the user has joined stays, even when its template has opened the next one. */
export const countJoinedTeams = <List extends ContestList>(list: List, push: JoinCounts): List =>
  patchContests(list, push, 'contestId', (_, { joined }) => ({ joinedTeamCount: joined }));

/** Walks the list once, however long the push. Of two contests with the same key the later one takes the entry. */
function patchContests<List extends ContestList>(
  list: List,
  push: JoinCounts,
  key: 'contestId' | 'contestTemplateId',
  changeOf: (contest: ContestRecord, entry: JoinCountEntry) => Partial<ContestRecord>,
): List {
  if (push.matchId !== list.matchId || !list.contests) return list;
  const entries = new Map(push.contests.map((entry) => [entry[key], entry]));
  const asked = entries.size;
  const contests = [...list.contests];
  for (let at = contests.length - 1; at >= 0 && entries.size; at -= 1) {
    const contest = contests[at] as ContestRecord;
    const entry = entries.get(contest[key]);
    if (!entry) continue;
    contests[at] = { ...contest, ...changeOf(contest, entry) };
    entries.delete(contest[key]);
  }
  return entries.size < asked ? { ...list, contests } : list;
}

/**
 * A further page: its contests replace those of the same template, the rest are added.
 * A page of another match than the stored one starts the list anew.
 */
export function mergePage(list: ContestList, page: ContestList): ContestList {
  if (page.matchId && page.matchId !== list.matchId) return { ...page, contests: page.contests ?? [] };
  const contests = [...(list.contests ?? [])];
  const places = new Map(contests.map(({ contestId }, at) => [contestId, at]));
  // The user's own full contest can be there beside the one that has followed it: neither gives way to the other.
  const staying = new Set(page.contests?.map(({ contestId }) => contestId));
  const positions = new Map<number, number>();
  contests.forEach(({ contestId, contestTemplateId }, at) => {
    if (!staying.has(contestId)) positions.set(contestTemplateId, at);
  });
  for (const contest of page.contests ?? []) {
    const at = places.get(contest.contestId) ?? positions.get(contest.contestTemplateId);
    const replaced = at === undefined ? undefined : contests[at];
    if (at === undefined || !replaced) contests.push(contest);
    else if (replaced.contestId === contest.contestId) contests[at] = contest;
    else contests[at] = { ...contest, oldContestId: replaced.oldContestId || replaced.contestId };
  }
  return { ...list, contests };
}

export function replaceContest<List extends ContestList>(list: List, detail: ContestRecord): List {
  if (!list.contests?.some((contest) => contest.contestId === detail.contestId)) return list;
  const contests = list.contests.map((contest) => {
    if (contest.contestId !== detail.contestId) return contest;
    const next = withOwnTeams(detail, contest);
    return contest.oldContestId ? { ...next, oldContestId: contest.oldContestId } : next;
  });
  return { ...list, contests };
}

type ExpertStanding = { contestId: number; expertRank: number; expertScore: number };

export function rankExpert<List extends ContestList>(list: List, standing: ExpertStanding): List {
  const contest = list.contests?.find(({ contestId }) => contestId === standing.contestId);
  return contest ? replaceContest(list, { ...contest, ...standing }) : list;
}
