/** A browser draws with the fonts of its own. */
export function applyFontFallback(_brand: string) {}
