/** How far text grows with the system's font on a card that keeps its height. */
export const cardTextScale = 1.15;
