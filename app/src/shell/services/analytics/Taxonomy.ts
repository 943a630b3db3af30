// TEMPORARY, until the analytics client lands in minutes: overwrite this file.
// biome-ignore lint/suspicious/noExplicitAny: temporary
const anything: any = new Proxy(
  {},
  { get: () => new Proxy({}, { get: (_t, key) => ({ label: String(key) }) }) },
);
export const TaxonomyEvents = anything;
export const Taxonomy = {
  queue(_event: unknown, _params?: unknown, _overrides?: unknown) {},
  initializeTaxonomy(_store: unknown, _device: unknown, _url: string) {},
  getJourneyDetails: (_journey: string) => ({}) as { initiation_point?: string; journeyId?: string },
  flushTaxonomyEvents() {},
};
