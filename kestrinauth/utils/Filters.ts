const keep = (allowed: RegExp) => (text: string) => text.replace(allowed, '');

const tenDigits = /^\d{10}$/;
const filterNumeric = keep(/[^0-9]/g);

/** A number as people and phone books write it; the country code or a leading zero goes. */
function withoutPrefix(text: string): string {
  if (text.includes('+91-') && text.length === 14) return text.slice(4);
  if (text.includes('+91') && text.length === 13) return text.slice(3);
  if (text.startsWith('0') && !text.includes('00') && text.length === 11) return text.slice(1);
  if (text.startsWith('91') && text.length === 12) return text.slice(2);
  return text;
}

export const Filters = {
  filterNumeric,
  filterLoginUser: keep(/[^a-zA-Z0-9@._+-]/g),
  filterOnlyNumber: (text: string) => /^\d+$/.test(text),
  filterOnlyChar: (text: string) => /^[-/#$%^&_+=()]+$/.test(text),
  filterMobileNumber(text: string) {
    const candidate = withoutPrefix(text);
    return tenDigits.test(candidate) ? candidate : '';
  },
  /** The account that was typed: a number loses the signs that people write into it, a name or an address keeps its own. */
  loginIdOf: (text: string) => Filters.filterMobileNumber(text.replace(/[+-]/g, '')) || text,
  /** What a number's field holds of what was typed or pasted: cleaned first, cut to its length after that. */
  typedMobileNumber(text: string) {
    const digits = filterNumeric(text);
    return Filters.filterMobileNumber(digits) || digits.slice(0, 10);
  },
};
