import type { MatchGroupInfo, MatchRecord } from '@/core/records/matches';

/** The user's matches first. */
export const getMatchlistByJoinedFlag = <Entry extends { isJoined?: boolean }>(matches: readonly Entry[]) => [
  ...matches.filter(({ isJoined }) => isJoined),
  ...matches.filter(({ isJoined }) => !isJoined),
];

/** An entry is missing where the service names a match that is no longer in the list, as when it went live. */
type Members = (MatchRecord | undefined)[];

type MatchGroupEntry = {
  isGroup: true;
  groupId: number;
  groupName?: string;
  initialMatchData?: Members;
  moreMatchData?: Members;
  megaCardData?: MatchRecord[];
};

const INITIALLY_SHOWN = 2;

function groupEntry({ groupName, matchIdList }: MatchGroupInfo, members: ReadonlyMap<number, MatchRecord>) {
  const initialMatchData: Members = [];
  const moreMatchData: Members = [];
  const megaCardData: MatchRecord[] = [];
  matchIdList.forEach((matchId, position) => {
    const match = members.get(matchId);
    if (match?.isParent) megaCardData.push(match);
    else (position < INITIALLY_SHOWN ? initialMatchData : moreMatchData).push(match);
  });
  return { groupName, initialMatchData, moreMatchData, megaCardData };
}

/** Folds the matches of a group into one entry, at the place of the group's main match. */
export function getFinalMatchData(
  matches: readonly MatchRecord[],
  groups: readonly MatchGroupInfo[] | null | undefined,
): readonly (MatchRecord | MatchGroupEntry)[] {
  if (!groups?.length) return matches;
  const members = new Map(
    matches.filter(({ isParent, groupId }) => isParent || groupId).map((match) => [match.matchId, match]),
  );
  const entries = new Map(
    groups
      .map((group) => [group.groupId, groupEntry(group, members)] as const)
      .filter(([, { megaCardData }]) => megaCardData.length),
  );
  return matches.flatMap((match): (MatchRecord | MatchGroupEntry)[] => {
    if (match.isParent) return [{ isGroup: true, groupId: match.matchId, ...entries.get(match.matchId) }];
    return match.groupId ? [] : [match];
  });
}
