import { SHOULD_AUTOBATCH } from '@reduxjs/toolkit';

const meta = { [SHOULD_AUTOBATCH]: true };

/**
 * For actions that follow from a push. Pushes come in crowds, so the screen redraws once for several of them.
 */
export const inCrowds = <Action extends object>(action: Action) => ({ ...action, meta });
