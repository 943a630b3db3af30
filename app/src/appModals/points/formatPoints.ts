/** Drops a fraction that is a single nought: "12.0" reads "12", "3.00" stays. */
export function formatPoints(points: string | number | null | undefined): string {
  const text = String(points ?? '');
  const [whole = '', fraction] = text.split('.');
  return fraction === '0' ? whole : text;
}
