/**
 * Holds the measures that a card, its picture and its texts share, for three sizes. bodyHeight has
 * to stay bodyLines times the text's line height of 12.
 */
const LargeTemplate = {
  height: 141,
  picture: { width: 134, height: 140 },
  logo: { width: 88, height: 17, top: 5 },
  bodyLines: 2,
  bodyHeight: 24,
  padding: { paddingHorizontal: 10, paddingVertical: 10 },
  isInOneRow: false,
};

/**
 * Taken from the large size, with its values widened to number and boolean, so the other sizes
 * must fill in the same fields.
 */
export type Template = typeof LargeTemplate;

/**
 * The logo and the stacked layout are kept from the large size.
 */
const MediumTemplate: Template = {
  ...LargeTemplate,
  height: 90,
  picture: { width: 134, height: 90 },
  bodyLines: 1,
  bodyHeight: 12,
  padding: { paddingHorizontal: 10, paddingVertical: 5 },
};

const SmallTemplate: Template = {
  height: 60,
  picture: { width: 69, height: 59 },
  logo: { width: 68, height: 14, top: 0 },
  bodyLines: 1,
  bodyHeight: 12,
  padding: { paddingHorizontal: 6, paddingVertical: 5 },
  isInOneRow: true,
};

/** The three sizes of a promotional card, by the number that its message carries. */
export const ZoneTemplatesIndex: Record<number, Template | undefined> = {
  1: LargeTemplate,
  2: MediumTemplate,
  3: SmallTemplate,
};
