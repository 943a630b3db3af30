/** Breaks a text at the space nearest to its middle, unless it has lines already. */
export function inTwoLines(text: string): string {
  if (text.includes('\n')) return text;
  const middle = (text.length - 1) / 2;
  let best = -1;
  for (let at = text.indexOf(' '); at >= 0; at = text.indexOf(' ', at + 1)) {
    if (best < 0 || Math.abs(at - middle) < Math.abs(best - middle)) best = at;
  }
  return best < 0 ? text : `${text.slice(0, best)}\n${text.slice(best + 1)}`;
}
