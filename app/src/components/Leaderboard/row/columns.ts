/** Shares of the width, the same for the titles and the rows below them. */
export const COLUMNS = { rank: 1.2, team: 2, points: 1 };
/** A column for a button is as wide as that, with some room to the screen's edge. */
export const BUTTON_COLUMN = 88;
