/*
 * Tells in a FactRow which ticket the contest can be joined with; it passes no children, so the
 * row offers nothing to press.
 */
import { TicketIcon } from '@/components/Contests/entry/TicketIcon';
import type { ContestRecord } from '@/core/records/contests';
import { TestIds } from '@/ui/testIds/TestIds';
import { FactRow } from './FactRow';

export const TicketRow = ({ contest: { contestId, ticketName } }: { contest: ContestRecord }) => (
  <FactRow
    id={TestIds.Contests.newContestDescEntryFeeDesc(contestId)}
    mark={<TicketIcon height={13} />}
    text={`You can join this contest with "${ticketName}" ticket.`}
  />
);
