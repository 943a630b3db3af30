import type { PayloadAction } from '@reduxjs/toolkit';

/** For a reducer's case that names its action type itself, because the action has no creator. */
export type CaseAction<Payload> = PayloadAction<Payload, never>;
