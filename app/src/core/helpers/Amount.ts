/** Rupees. What the service leaves out, or a page sends as text, is formatted too. */
export type Amount = number | string | null | undefined;
