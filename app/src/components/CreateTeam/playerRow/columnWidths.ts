/** Shared by the rows and the headings over them; the points take what is left. */
export const columnWidths = { player: 88, selectedBy: 50, credits: 60, button: 44 };
