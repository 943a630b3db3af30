const channel = (value: number, amount: number) => Math.trunc(Math.min(255, Math.max(0, value + amount)));

/** Adds the amount to red, green and blue of a hexadecimal colour. */
export function LightenDarkenColor(colour: string, amount: number): string {
  const hasHash = colour.startsWith('#');
  const number = Number.parseInt(hasHash ? colour.slice(1) : colour, 16);
  const shifted = [number >> 16, (number >> 8) & 255, number & 255].map((part) => channel(part, amount));
  const text = shifted.map((part) => part.toString(16).padStart(2, '0')).join('');
  return hasHash ? `#${text}` : text;
}
