/** A browser sends its own, and complains in its console when a script tries to. */
export const FORBIDDEN_HEADERS: readonly string[] = ['User-Agent', 'Cookie'];
