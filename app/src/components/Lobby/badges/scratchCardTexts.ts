import { parseRecord } from '@/core/helpers/parseRecord';

export type ScratchCardTexts = { body: string; expiry: string; button: string };

const text = (value: unknown) => (typeof value === 'string' ? value : '');

/** What the scratch card's message says; nothing when it cannot be read. */
export function scratchCardTexts(message: unknown): ScratchCardTexts | null {
  const fields = parseRecord(message);
  return (
    fields && {
      body: text(fields.primaryText),
      expiry: text(fields.secondaryText),
      button: text(fields.ctaText),
    }
  );
}
