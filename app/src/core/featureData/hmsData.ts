/**
 * Shapes feature data as flat attributes, configuration values and counters found by feature, then
 * by counter name.
 */
export type FeatureCounter = { count: number; maxcount: number };

export type HmsData = {
  attributes?: Record<string, boolean | number | string>;
  configData?: Record<string, unknown>;
  featureData?: Record<string, Record<string, FeatureCounter>>;
};
