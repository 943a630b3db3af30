import type { ContestRecord, ContestSection } from '@/core/records/contests';
import { hasPrice } from '../contestFacts';

/**
 * A contest as the service named it. When it fills up, the next one of its template takes its place under a
 * new id.
 */
export type Listed = { id: number; templateId?: number };

type Index = { byId: ReadonlyMap<number, ContestRecord>; byTemplate: ReadonlyMap<number, ContestRecord> };

const indexes = new WeakMap<readonly ContestRecord[], Index>();

function indexOf(contests: readonly ContestRecord[]): Index {
  const known = indexes.get(contests);
  if (known) return known;
  const byId = new Map<number, ContestRecord>();
  for (const contest of contests) byId.set(contest.contestId, contest);
  for (const contest of contests) if (contest.oldContestId) byId.set(contest.oldContestId, contest);
  // The user's own full contest can stand before the one that has followed it.
  const byTemplate = new Map(contests.map((contest) => [contest.contestTemplateId, contest]));
  const index = { byId, byTemplate };
  indexes.set(contests, index);
  return index;
}

export function listedIn(ids: readonly number[], contests: readonly ContestRecord[]): Listed[] {
  const { byId } = indexOf(contests);
  return ids.map((id) => ({ id, templateId: byId.get(id)?.contestTemplateId }));
}

export type ListedContest = { key: number; contest: ContestRecord };

/** Each contest once, under the id by which it was listed: its row outlives the change to the next one. */
export function findListed(listed: readonly Listed[], contests: readonly ContestRecord[]): ListedContest[] {
  const { byId, byTemplate } = indexOf(contests);
  const shown = new Set<ContestRecord>();
  return listed.flatMap(({ id, templateId }) => {
    const contest = byId.get(id) ?? (templateId === undefined ? undefined : byTemplate.get(templateId));
    if (!contest || shown.has(contest) || !hasPrice(contest)) return [];
    shown.add(contest);
    return { key: id, contest };
  });
}

export type ListedSection = ContestSection & { listed: Listed[] };

export const listedSections = (
  sections: readonly ContestSection[],
  contests: readonly ContestRecord[],
): ListedSection[] => sections.map((section) => ({ ...section, listed: listedIn(section.cIds, contests) }));
