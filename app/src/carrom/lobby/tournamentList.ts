import type { CarromTournament } from '@/core/records/carrom';

type Id = string | number | null | undefined;

/** Links have ids as text, the service as numbers. */
export const isSame = (one: Id, other: Id) => String(one) === String(other);

/** The place of the tournament that a link names; the first one without it. */
export const placeOf = (list: readonly CarromTournament[], trnId: Id) =>
  Math.max(
    0,
    list.findLastIndex(({ id }) => isSame(id, trnId)),
  );

/** What the change doesn't tell stays. */
export function changed(
  list: readonly CarromTournament[],
  id: Id,
  change: Partial<CarromTournament>,
): readonly CarromTournament[] {
  const told = Object.fromEntries(Object.entries(change).filter(([, value]) => value !== undefined));
  return list.map((item) => (isSame(item.id, id) ? { ...item, ...told } : item));
}

type Count = { id: number; joined: number; waitlisted: number; isWaitlistFull: boolean };

/** What a push says of the seats. */
export const withCounts = (list: readonly CarromTournament[], counts: unknown) =>
  (Array.isArray(counts) ? (counts as Partial<Count>[]) : []).reduce(
    (all, count) =>
      changed(all, count?.id, {
        joinCnt: count?.joined,
        waitlistNo: count?.waitlisted,
        isWaitlistFull: count?.isWaitlistFull,
      }),
    list,
  );
