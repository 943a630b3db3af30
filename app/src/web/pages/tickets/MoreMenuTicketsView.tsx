/*
 * Shows the tickets page, with a tab for passes beside it if the split test has the ticket store
 * on. The test is read once per opening, so the tabs cannot come or go meanwhile. Each switch of
 * tab is queued for analytics before the selection changes.
 */
import { useState } from 'react';
import { SplitTest } from '@/core/featureData/SplitTest';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { PageTabs } from '../PageTabs';
import { TicketPassList } from './TicketPassList';
import { TicketsPage } from './TicketsPage';

const { T_TICKET_STORE_PASS_TAB_IN_MORE_MENU_CLICKED, T_TICKET_STORE_TICKETS_TAB_IN_MORE_MENU_CLICKED } =
  TaxonomyEvents.TICKET_STORE;

const tabs = [
  { key: 'ticket', title: 'Ticket', render: () => <TicketsPage /> },
  { key: 'pass', title: 'Pass', render: () => <TicketPassList /> },
] as const;
/**
 * Its keys must match those of the tabs: they type the selection and find the event for a tap.
 */
const events = {
  ticket: T_TICKET_STORE_TICKETS_TAB_IN_MORE_MENU_CLICKED,
  pass: T_TICKET_STORE_PASS_TAB_IN_MORE_MENU_CLICKED,
};

function TicketTabs() {
  const [selected, setSelected] = useState<keyof typeof events>('ticket');
  return (
    <PageTabs
      tabs={tabs}
      selected={selected}
      onSelect={(key) => {
        Taxonomy.queue(events[key]);
        setSelected(key);
      }}
    />
  );
}

/** Tickets, and for whoever may buy some the passes beside them. */
export function MoreMenuTicketsView() {
  const [hasPasses] = useState(() => !!SplitTest.getTicketStoreAB());
  return hasPasses ? <TicketTabs /> : <TicketsPage />;
}
