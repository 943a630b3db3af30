import { original } from '@reduxjs/toolkit';

/**
 * What the store holds behind a reducer's draft. Reading a draft wraps every record on the way:
 * too slow for long lists, and not wanted for records that carry views and callbacks.
 */
export const stored = <State extends object>(draft: State): State =>
  (original<object>(draft) as State | undefined) ?? draft;
