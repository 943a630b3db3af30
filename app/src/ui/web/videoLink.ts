/** A value with broken escapes is taken as it stands. */
function decode(value: string) {
  // Plus signs go before the escapes are decoded, so an escaped plus survives: `a%2Bb+c` becomes
  // `a+b c`.
  const text = value.replaceAll('+', ' ');
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

function linkParams(link: string): Map<string, string> {
  const query = link.split('?')[1]?.replace(/^[?#]/, '');
  const params = new Map<string, string>();
  for (const part of query ? query.split('&') : []) {
    const [name = '', value = ''] = part.split('=');
    // A repeated name keeps its last value.
    params.set(name, decode(value));
  }
  return params;
}

export const videoId = (link: string) => linkParams(link).get('v') ?? '';
/**
 * Any text that isn't empty counts, even `0`.
 */
export const isPortrait = (link: string) => !!linkParams(link).get('portrait');
