/** Headers that the platform sets by itself and lets nobody change. */
export const FORBIDDEN_HEADERS: readonly string[] = [];
