import { track } from '@/core/ports';

/** Reports text that does not parse, with the text. Secrets go through `parseSecretJSON`. */
export function JSONParse<Value = unknown>(text: string | null | undefined): Value | null {
  try {
    return JSON.parse(text as string);
  } catch {
    track('GENERIC', 'JSON_PARSE_ERROR', text);
    return null;
  }
}
