/** How far text grows with the system's font where its box keeps its height. */
export const boxedTextScale = 1.3;
