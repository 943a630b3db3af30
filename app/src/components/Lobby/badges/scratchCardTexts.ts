export type ScratchCardTexts = { body: string; expiry: string; button: string };

const text = (value: unknown) => (typeof value === 'string' ? value : '');

/** What the scratch card's message says; nothing when it cannot be read. */
export function scratchCardTexts(message: unknown): ScratchCardTexts | null {
  if (typeof message !== 'string' || !message) return null;
  try {
    const fields: unknown = JSON.parse(message);
    if (typeof fields !== 'object' || fields === null) return null;
    const { primaryText, secondaryText, ctaText } = fields as Record<string, unknown>;
    return { body: text(primaryText), expiry: text(secondaryText), button: text(ctaText) };
  } catch {
    return null;
  }
}
