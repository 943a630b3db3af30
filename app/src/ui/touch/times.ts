/** Milliseconds that a user needs to notice what has come up under their finger. */
export const NOTICING = 400;
/** Milliseconds that a user needs to read a price that has changed by itself. */
export const READING = 1000;
/** Milliseconds between two presses of one burst, at most. */
export const BURST = 800;
/** Milliseconds that the phone has for its answer to a press. It may never come: then the next press asks again. */
export const ANSWERING = 1000;
