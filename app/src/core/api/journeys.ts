/** The analytics journeys that requests belong to, by the names that the analytics client knows. */
export const JOURNEYS = {
  CONTEST: 'CONTEST',
  TEAM: 'CREATE_TEAM',
  ADD_CASH: 'Add cash journey',
  TICKET_STORE: 'TICKET_STORE',
  PRIVATE_CONTEST: 'PRIVATE_CONTEST',
  CARROM: 'CARROM',
} as const;

export type Journey = (typeof JOURNEYS)[keyof typeof JOURNEYS];
