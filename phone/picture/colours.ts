/** A phone's colours are numbers, `0xAARRGGBB`. */
export function css(colour: unknown) {
  // Strings pass as CSS already; other values give undefined, so that callers can fall back with
  // ??.
  if (typeof colour !== 'number') return typeof colour === 'string' ? colour : undefined;
  const bits = colour >>> 0;
  const [alpha = 0, red, green, blue] = [24, 16, 8, 0].map((shift) => (bits >> shift) & 255);
  return `rgba(${red}, ${green}, ${blue}, ${(alpha / 255).toFixed(3)})`;
}

/**
 * Ampersands go first, or those of the other replacements would be escaped again.
 */
export const escaped = (text: unknown) =>
  String(text).replace(/&/g, '&amp;').replace(/</g, '&lt;').replace(/"/g, '&quot;');
