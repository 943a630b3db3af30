import { getRandomBytes } from 'expo-crypto';

/** A UUID of version 4, made by hand: browsers offer theirs to secure pages only. */
export function newJourneyId(): string {
  const bytes = getRandomBytes(16);
  const hex = Array.from(bytes, (byte, index) => {
    if (index === 6) return (byte & 0x0f) | 0x40;
    return index === 8 ? (byte & 0x3f) | 0x80 : byte;
  })
    .map((byte) => byte.toString(16).padStart(2, '0'))
    .join('');
  return hex.replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-');
}
