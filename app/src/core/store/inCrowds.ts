import { SHOULD_AUTOBATCH } from '@reduxjs/toolkit';

const meta = { [SHOULD_AUTOBATCH]: true };

/** For an action that a push leads to. Pushes come in crowds: the store tells the screen of several at once. */
export const inCrowds = <Action extends object>(action: Action) => ({ ...action, meta });
