/** A nought is a figure; what is missing leaves a dash. */
export const getMissingValueText = (value: string | number | null | undefined) =>
  value === undefined || value === null || value === '' ? ' - ' : String(value);
