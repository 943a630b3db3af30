import type { PayloadAction } from '@reduxjs/toolkit';

/** What a reducer's case gets of an action that has no creator of its own to take the type from. */
export type CaseAction<Payload> = PayloadAction<Payload, never>;
